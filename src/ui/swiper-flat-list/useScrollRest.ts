import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Browsers don't tell when a scroll comes to rest: it has when no event followed for so long. */
const REST_TIME = 100;

/** A scroll listener that reports only where each scroll came to rest. */
export function useScrollRest(onRest: (event: NativeScrollEvent) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onRest(nativeEvent), REST_TIME);
  };
}
