import { useRef, useState } from 'react';
import type { GestureResponderEvent, PressableProps } from 'react-native';
import { useDelayedCall } from '@/ui/useDelayedCall';

/** What is done sooner doesn't make the button flicker. */
const BUSY_AFTER = 150;

/** A handler that returns a promise keeps its button busy until that is settled: further presses count for nothing. */
export function usePress(onPress: PressableProps['onPress'], once = false) {
  const isTaken = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const delayed = useDelayedCall(BUSY_AFTER);

  const press = (event: GestureResponderEvent) => {
    if (isTaken.current) return;
    isTaken.current = once;
    const work: unknown = onPress?.(event);
    if (!(work instanceof Promise)) return;
    isTaken.current = true;
    delayed.call(() => setBusy(true));
    work.finally(() => {
      isTaken.current = once;
      delayed.cancel();
      setBusy(false);
    });
  };
  return { isBusy, onPress: onPress && press };
}
