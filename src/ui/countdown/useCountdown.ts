import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { useEffect, useEffectEvent, useState } from 'react';
import { onAppState } from '@/platform/appState';
import { parseTimeDifference } from './parseTimeDifference';

dayjs.extend(utc);

const DEBOUNCE = 60_000;

/**
 * Counts down to a point in time.
 * @param isExpired Remaining time from which `isCountdownExpired` is true, in ms.
 * @param freezed Stops the countdown at `ttl` hours.
 * @param debounce Calls `onComplete` a minute late, when the server has prepared the next event.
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
  const [completed, setCompleted] = useState(false);
  if (!Object.is(count.end, end)) setCount(startCount(end));

  const frozen = freezed && ttl ? ttl * 3600 : undefined;
  const complete = useEffectEvent(() => onComplete?.());
  const finish = useEffectEvent(() => {
    setCompleted(true);
    // Not cancelled on unmount: the callback refetches data that other pages show, too.
    setTimeout(() => complete(), debounce ? DEBOUNCE : 0);
  });

  const isCounting = frozen === undefined;
  const { left } = count;
  useEffect(() => {
    if (!isCounting) return;
    if (left === 0) return finish();
    const tick = setTimeout(() => setCount((current) => lower(current, left - 1)), 1000);
    return () => clearTimeout(tick);
  }, [left, isCounting]);

  // Timers are paused while the app is in the background.
  useEffect(() => onAppState((state) => state === 'active' && setCount((current) => lower(current))), []);

  const shown = frozen ?? left;
  return {
    completed,
    isCountdownExpired: shown <= isExpired / 1000,
    parseTime: parseTimeDifference(shown),
    normalizeDate,
  };
}

interface Count {
  end: number;
  /** Remaining time in seconds. */
  left: number;
}

const secondsUntil = (end: number) => Math.max(Math.floor((end - Date.now()) / 1000), 0) || 0;

const startCount = (end: number): Count => ({ end, left: secondsUntil(end) });

/** Lowers the remaining time. It never rises, even if the phone's clock is changed. */
function lower(count: Count, atMost = count.left): Count {
  const left = Math.min(atMost, secondsUntil(count.end));
  return left === count.left ? count : { ...count, left };
}

/** Formats the date in UTC, such as 14.11.2023. */
const normalizeDate = (time: number | Date) => dayjs.utc(time).format('DD.MM.YYYY');
