import { createBackoff } from '@/core/backoff';
import { onNetworkBack } from '@/platform/reachability';

// In ms. The delay grows, because the file may be missing on the server.
const FIRST_DELAY = 5_000;
const LONGEST_DELAY = 600_000;

/**
 * Returns a function that schedules a retry for a file that couldn't be loaded. Its return value cancels the retry. The
 * retry runs when the network is back, or after a delay, since phones often miss short outages.
 */
export function createRetry() {
  const nextDelay = createBackoff(FIRST_DELAY, LONGEST_DELAY);
  return (load: () => void) => {
    const retry = () => {
      cancel();
      load();
    };
    const timer = setTimeout(retry, nextDelay());
    const stopListening = onNetworkBack(retry);
    const cancel = () => {
      clearTimeout(timer);
      stopListening();
    };
    return cancel;
  };
}
