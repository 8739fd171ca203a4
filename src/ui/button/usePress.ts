import { useRef, useState } from 'react';
import type { GestureResponderEvent, PressableProps } from 'react-native';
import { useDelayedCall } from '@/ui/useDelayedCall';

/** Delay before the busy state shows, in ms. Faster work shows none. */
const BUSY_DELAY = 150;

/** Wraps a press handler. While the promise that it returns is pending, the button is busy and ignores presses. */
export function usePress(onPress: PressableProps['onPress'], once = false) {
  const isLocked = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const delayed = useDelayedCall(BUSY_DELAY);

  const press = (event: GestureResponderEvent) => {
    if (isLocked.current) return;
    isLocked.current = once;
    const work: unknown = onPress?.(event);
    if (!(work instanceof Promise)) return;
    isLocked.current = true;
    delayed.call(() => setBusy(true));
    work.finally(() => {
      isLocked.current = once;
      delayed.cancel();
      setBusy(false);
    });
  };
  return { isBusy, onPress: onPress && press };
}
