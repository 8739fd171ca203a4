import { useEffect, useState } from 'react';

/** Debounces calls: runs the last one after a delay. A pending call is cancelled on unmount. */
export function useDelayedCall(delay: number) {
  const [delayed] = useState(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const cancel = () => clearTimeout(timer);
    return {
      cancel,
      call: (run: () => void) => {
        cancel();
        timer = setTimeout(run, delay);
      },
    };
  });
  useEffect(() => delayed.cancel, [delayed]);
  return delayed;
}
