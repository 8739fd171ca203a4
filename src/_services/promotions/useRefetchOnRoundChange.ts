import type { Action } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { verifySessionAction } from '@/_services/user/actions';
import { createBackoff } from '@/core/backoff';
import { hasRecentRequest, refetchLater } from '@/core/queries/activeQueries';
import { SCREEN_SPREAD } from '@/core/spread';

/** Time that the server needs to start the next round, in ms. */
const START_DELAY = 1000;
/** Delay before the first retry, in ms. */
const RETRY_DELAY = 10_000;
const MAX_RETRY_DELAY = 300_000;
/** Longest delay that `setTimeout` supports, in ms. */
const MAX_TIMEOUT = 2 ** 31 - 1;

export interface RoundTiming {
  currentState?: string;
  /** Time of the next change of state, in ms since the epoch. */
  nextStateCounter?: number;
}

/** Returns when the next of the rounds starts or ends. */
export const getNextRoundChange = (rounds: Iterable<Required<RoundTiming>> = []) =>
  Math.min(
    ...[...rounds].flatMap(({ currentState, nextStateCounter }) =>
      currentState === 'finished' ? [] : nextStateCounter,
    ),
  );

/** Refetches a competition soon after its state was due to change, and retries until it has the new state. */
export function useRefetchOnRoundChange({ nextStateCounter, currentState }: RoundTiming = {}, action: Action) {
  const dispatch = useDispatch();
  const isRefetching = useRef(false);
  const refetch = useEffectEvent(() => {
    // Another component may have just sent the same request.
    if (hasRecentRequest(action)) return;
    isRefetching.current = true;
    dispatch(refetchLater(action));
  });

  useEffect(() => {
    // The new amounts are in the player's currency, which may have changed on another device. All phones have refetched
    // before the first one checks that, so that the server doesn't get both requests at the same time.
    if (isRefetching.current) dispatch(refetchLater(verifySessionAction(), SCREEN_SPREAD));
    isRefetching.current = false;
    if (currentState === 'finished' || !nextStateCounter) return;
    let timer: ReturnType<typeof setTimeout>;
    const nextRetryDelay = createBackoff(RETRY_DELAY, MAX_RETRY_DELAY);

    // Refetches until a response with a new `nextStateCounter` restarts this effect.
    const schedule = () => {
      const timeLeft = nextStateCounter - Date.now();
      const delay = timeLeft > 0 ? timeLeft + START_DELAY : nextRetryDelay();
      timer = setTimeout(refetchIfDue, Math.min(delay, MAX_TIMEOUT));
    };
    const refetchIfDue = () => {
      // The change isn't due yet if the timeout was limited to `MAX_TIMEOUT`.
      if (nextStateCounter <= Date.now()) refetch();
      schedule();
    };
    schedule();
    return () => clearTimeout(timer);
  }, [dispatch, nextStateCounter, currentState]);
}
