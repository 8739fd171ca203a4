import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { useEffect, useEffectEvent, useState } from 'react';
import { SCREEN_SPREAD, spread } from '@/core/spread';
import { onAppState } from '@/platform/appState';
import { parseTimeDifference } from './parseTimeDifference';

dayjs.extend(utc);

/** In ms. */
const DEBOUNCE = 60_000;

/** `CountdownProps` explains the parameters. */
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
  /** Stays true if `totalTime` changes later. Callers reset it by another `key`. */
  const [completed, setCompleted] = useState(false);
  // An invalid date is NaN, which `!==` would take for a new end on every render.
  if (!Object.is(count.end, end)) setCount(startCount(end));

  const frozenSeconds = freezed && ttl ? ttl * 3600 : undefined;
  const handleComplete = useEffectEvent(() => onComplete?.());
  const handleEnd = useEffectEvent(() => {
    setCompleted(true);
    // Not cancelled on unmount, since the callback may refetch data that other pages show as well.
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

  // Timers are paused in the background.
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

/** Returns 0 for invalid times. */
const getSecondsUntil = (end: number) => Math.max(Math.floor((end - Date.now()) / 1000), 0) || 0;

const startCount = (end: number): Count => ({ end, secondsLeft: getSecondsUntil(end) });

/** Sets the remaining time by the clock, but never raises it, even if the clock is set back. */
function lowerCount(count: Count, maxSeconds = count.secondsLeft): Count {
  const secondsLeft = Math.min(maxSeconds, getSecondsUntil(count.end));
  return secondsLeft === count.secondsLeft ? count : { ...count, secondsLeft };
}

const normalizeDate = (time: number | Date) => dayjs.utc(time).format('DD.MM.YYYY');
