import { useEffect, useState } from 'react';

/** Calls what it was given last once nothing new has come for a while; never after the element has gone. */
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
