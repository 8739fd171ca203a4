import { useEffect, useState } from 'react';
import { twoDigits } from '@/core/date/twoDigits';

/** Counts down to 0 in seconds. 0 is also shown for a second. */
export function useDescendTimer(seconds = 60) {
  const [left, setLeft] = useState(seconds);

  useEffect(() => {
    if (left < 0) return;
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left]);

  return {
    descendTimer: Math.max(left, 0),
    resetDescendTimer: () => setLeft(seconds),
    /** Minutes and seconds; empty when the countdown is over. */
    timerStringValue: left < 0 ? '' : [Math.floor(left / 60), left % 60].map(twoDigits).join(':'),
  };
}
