import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { useEffect, useEffectEvent, useState } from 'react';
import { SCREEN_SPREAD, spread } from '@/core/spread';
import { onAppState } from '@/platform/appState';
import { parseTimeDifference } from './parseTimeDifference';

dayjs.extend(utc);

/** Delay of `onComplete` with `debounce`, in ms. */
const DEBOUNCE = 60_000;

/**
 * Counts down to a point in time.
 * @param totalTime The end of the countdown, as a timestamp in ms or a date.
 * @param isExpired Remaining time from which `isCountdownExpired` is true, in ms.
 * @param freezed Returns `ttl` as the remaining time instead of counting down.
 * @param ttl In hours. Without it, `freezed` has no effect.
 * @param debounce Calls `onComplete` a minute late, so that the server has the next event ready.
 */
export function useCountdown(
  totalTime: number | Date,
  isExpired = 0,
  freezed?: boolean,
  ttl?: number,
  onComplete?: () => void,
  debounce?: boolean,
) {
  const end = Number(totalTime);
  const [count, setCount] = useState(() => startCount(end));
  /** Stays true if `totalTime` changes later, although `count` starts again. Callers reset it by another `key`. */
  const [completed, setCompleted] = useState(false);
  // An invalid date is NaN, which `!==` would take for a new end on every render.
  if (!Object.is(count.end, end)) setCount(startCount(end));

  const frozenSeconds = freezed && ttl ? ttl * 3600 : undefined;
  const handleComplete = useEffectEvent(() => onComplete?.());
  const handleEnd = useEffectEvent(() => {
    setCompleted(true);
    // Not cancelled on unmount, since the callback may refetch data that other pages show as well. `spread` adds a
    // random time, because the countdown ends on all phones at once.
    setTimeout(() => handleComplete(), debounce ? DEBOUNCE + spread(SCREEN_SPREAD) : 0);
  });

  const isCounting = frozenSeconds === undefined;
  const { secondsLeft } = count;
  useEffect(() => {
    if (!isCounting) return;
    if (secondsLeft === 0) return handleEnd();
    const timer = setTimeout(() => setCount((current) => lowerCount(current, secondsLeft - 1)), 1000);
    return () => clearTimeout(timer);
  }, [secondsLeft, isCounting]);

  // Timers are paused in the background, so the countdown is corrected when the app returns.
  useEffect(() => onAppState((state) => state === 'active' && setCount((current) => lowerCount(current))), []);

  const shownSeconds = frozenSeconds ?? secondsLeft;
  return {
    completed,
    isCountdownExpired: shownSeconds <= isExpired / 1000,
    parseTime: parseTimeDifference(shownSeconds),
    normalizeDate,
  };
}

interface Count {
  /** Timestamp in ms. */
  end: number;
  secondsLeft: number;
}

/** Returns 0 for past and for invalid times. */
const getSecondsUntil = (end: number) => Math.max(Math.floor((end - Date.now()) / 1000), 0) || 0;

const startCount = (end: number): Count => ({ end, secondsLeft: getSecondsUntil(end) });

/** Sets the remaining time by the clock, to at most `maxSeconds`, so that it falls even if the clock is set back. */
function lowerCount(count: Count, maxSeconds = count.secondsLeft): Count {
  const secondsLeft = Math.min(maxSeconds, getSecondsUntil(count.end));
  return secondsLeft === count.secondsLeft ? count : { ...count, secondsLeft };
}

/** Formats the date in UTC, such as 14.11.2023. */
const normalizeDate = (time: number | Date) => dayjs.utc(time).format('DD.MM.YYYY');
