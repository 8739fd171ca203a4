import { useEffect, useEffectEvent } from 'react';

/** The server needs a moment to begin the next round. */
const GRACE = 1000;
const PAUSE = 10_000;

interface Competition {
  currentState?: string;
  /** The moment of the next change. */
  nextStateCounter?: number;
}

/** Asks what runs just after a competition has changed, and again until the answer knows of it. */
export function useNextRound({ nextStateCounter, currentState }: Competition, ask: () => void) {
  const askNow = useEffectEvent(ask);

  useEffect(() => {
    if (currentState === 'finished' || !nextStateCounter) return;
    let timer: ReturnType<typeof setTimeout>;
    const askIn = (time: number) => {
      // Timers can't count much more than three weeks.
      timer = setTimeout(
        () => {
          if (Date.now() >= nextStateCounter) askNow();
          askIn(Math.max(nextStateCounter - Date.now() + GRACE, PAUSE));
        },
        Math.min(time, 2 ** 31 - 1),
      );
    };
    const left = nextStateCounter - Date.now();
    askIn(left > 0 ? left + GRACE : PAUSE);
    return () => clearTimeout(timer);
  }, [nextStateCounter, currentState]);
}
