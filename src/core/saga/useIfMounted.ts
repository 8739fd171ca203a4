import { useEffect, useRef } from 'react';

/** Returns a function that checks whether the component is still mounted. */
export function useIsMounted() {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return () => isMounted.current;
}

/** Wraps a callback so that it does nothing after the component has unmounted. */
export function useIfMounted() {
  const isMounted = useIsMounted();
  return <Args extends unknown[]>(callback: (...args: Args) => void) =>
    (...args: Args) => {
      if (isMounted()) callback(...args);
    };
}
