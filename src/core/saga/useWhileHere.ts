import { useEffect, useRef } from 'react';

/** For what follows an answer: nothing does once the player has left the screen or window that asked. */
export function useWhileHere() {
  const isHere = useRef(false);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  return <Args extends unknown[]>(follow: (...args: Args) => void) =>
    (...args: Args) => {
      if (isHere.current) follow(...args);
    };
}
