import { createBackoff } from '@/core/backoff';
import { onNetworkBack } from '@/platform/reachability';

// In ms.
const FIRST_DELAY = 5_000;
const LONGEST_DELAY = 600_000;

/** Schedules retries of a failed load: `const retryLater = createRetry(); const cancel = retryLater(load);` */
export function createRetry() {
  const nextDelay = createBackoff(FIRST_DELAY, LONGEST_DELAY);
  return (load: () => void) => {
    const retry = () => {
      cancel();
      load();
    };
    // Phones often miss short outages, so a retry also runs after a delay.
    const timer = setTimeout(retry, nextDelay());
    const stopListening = onNetworkBack(retry);
    const cancel = () => {
      clearTimeout(timer);
      stopListening();
    };
    return cancel;
  };
}
