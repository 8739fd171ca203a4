import { useEffect, useState } from 'react';
import { twoDigits } from '@/core/date/twoDigits';

/** Counts down in seconds. The last second shows 0. Once it has passed, `secondsLeft` is negative. */
export function useDescendTimer(seconds = 60) {
  const [secondsLeft, setSecondsLeft] = useState(seconds);

  useEffect(() => {
    if (secondsLeft < 0) return;
    const startedAt = Date.now();
    const timer = setTimeout(() => {
      // Longer than a second if the app was in the background, where timers are paused.
      const passed = Math.floor((Date.now() - startedAt) / 1000);
      setSecondsLeft(secondsLeft - Math.max(passed, 1));
    }, 1000);
    return () => clearTimeout(timer);
  }, [secondsLeft]);

  return {
    descendTimer: Math.max(secondsLeft, 0),
    resetDescendTimer: () => setSecondsLeft(seconds),
    /** Minutes and seconds; empty when the countdown is over. */
    timerStringValue: secondsLeft < 0 ? '' : [Math.floor(secondsLeft / 60), secondsLeft % 60].map(twoDigits).join(':'),
  };
}
