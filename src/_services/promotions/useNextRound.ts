import type { Action } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { unseen } from '@/core/questions/unseen';

/** The server needs a moment to begin the next round. */
const GRACE = 1000;
const PAUSE = 10_000;

export interface Timed {
  currentState?: string;
  /** The moment of the next change of state. */
  nextStateCounter?: number;
}

/** Asks what runs just after a competition has changed, and again until the answer knows of it. */
export function useNextRound({ nextStateCounter, currentState }: Timed = {}, request: Action) {
  const dispatch = useDispatch();
  const ask = useEffectEvent(() => void dispatch(unseen(request)));

  useEffect(() => {
    if (currentState === 'finished' || !nextStateCounter) return;
    let timer: ReturnType<typeof setTimeout>;
    const askIn = (time: number) => {
      // Timers can't count much more than three weeks.
      timer = setTimeout(
        () => {
          if (Date.now() >= nextStateCounter) ask();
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
