import { useEffect, useRef } from 'react';

/** Says at any later moment whether the screen or window that asks is still there. */
export function useIsHere() {
  const isHere = useRef(false);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);
  return () => isHere.current;
}

/** For what follows an answer: nothing does once the player has left the screen or window that asked. */
export function useWhileHere() {
  const isHere = useIsHere();
  return <Args extends unknown[]>(follow: (...args: Args) => void) =>
    (...args: Args) => {
      if (isHere()) follow(...args);
    };
}
