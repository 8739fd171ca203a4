import type { Action } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { isFresh } from '@/core/queries/activeQueries';
import { inBackground } from '@/core/queries/backgroundFetch';

/** The server needs a moment to begin the next round. */
const GRACE = 1000;
/** The pauses between further questions double: on a phone whose clock is fast, the round may go on for hours. */
const PAUSE = 10_000;
const LONGEST_PAUSE = 300_000;

export interface Timed {
  currentState?: string;
  /** The moment of the next change of state. */
  nextStateCounter?: number;
}

/** Asks what runs just after a competition has changed, and again until the answer knows of it. */
export function useNextRound({ nextStateCounter, currentState }: Timed = {}, request: Action) {
  const dispatch = useDispatch();
  // Parts of a page that show the same ask once.
  const ask = useEffectEvent(() => void (isFresh(request) || dispatch(inBackground(request))));

  useEffect(() => {
    if (currentState === 'finished' || !nextStateCounter) return;
    let timer: ReturnType<typeof setTimeout>;
    let pause = PAUSE;
    const askIn = (time: number) => {
      // Timers can't count much more than three weeks.
      timer = setTimeout(
        () => {
          const left = nextStateCounter - Date.now();
          if (left > 0) return askIn(left + GRACE);
          ask();
          askIn(pause);
          pause = Math.min(2 * pause, LONGEST_PAUSE);
        },
        Math.min(time, 2 ** 31 - 1),
      );
    };
    const left = nextStateCounter - Date.now();
    askIn(left > 0 ? left + GRACE : PAUSE);
    return () => clearTimeout(timer);
  }, [nextStateCounter, currentState]);
}
