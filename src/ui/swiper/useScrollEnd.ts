import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useDelayedCall } from '@/ui/useDelayedCall';

/** Time without a scroll event after which a scroll counts as ended, in ms. Browsers have no reliable event for it. */
const SCROLL_END_DELAY = 100;

/** Returns a scroll listener that calls `onScrollEnd` only at the end of each scroll. */
export function useScrollEnd(onScrollEnd: (event: NativeScrollEvent) => void) {
  const delayed = useDelayedCall(SCROLL_END_DELAY);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => delayed.call(() => onScrollEnd(nativeEvent));
}
