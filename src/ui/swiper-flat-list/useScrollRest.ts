import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useDelayedCall } from '@/ui/useDelayedCall';

/** Browsers don't tell when a scroll comes to rest: it has when no event followed for so long. */
const REST_TIME = 100;

/** A scroll listener that reports only where each scroll came to rest. */
export function useScrollRest(onRest: (event: NativeScrollEvent) => void) {
  const delayed = useDelayedCall(REST_TIME);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => delayed.call(() => onRest(nativeEvent));
}
