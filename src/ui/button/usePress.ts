import { useLayoutEffect, useRef, useState } from 'react';
import type { GestureResponderEvent, PressableProps } from 'react-native';
import { ignoreRepeatedPress } from '@/platform/repeatedPress';
import { useDelayedCall } from '@/ui/useDelayedCall';

/** Delay before the busy state shows, in ms, so that the button doesn't flicker for fast responses. */
const BUSY_DELAY = 150;

/** While the promise returned by `onPress` is pending, the button is busy and ignores presses. */
export function usePress(onPress: PressableProps['onPress'], once = false) {
  const isLocked = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const showBusy = useDelayedCall(BUSY_DELAY);

  // If the press has removed this button, the second tap of a double tap could press what moves into its place.
  useLayoutEffect(
    () => () => {
      if (isLocked.current) ignoreRepeatedPress(true);
    },
    [],
  );

  const handlePress = (event: GestureResponderEvent) => {
    if (isLocked.current) return;
    isLocked.current = once;
    const result: unknown = onPress?.(event);
    if (!(result instanceof Promise)) return;
    isLocked.current = true;
    showBusy.call(() => setBusy(true));
    result.finally(() => {
      isLocked.current = once;
      showBusy.cancel();
      setBusy(false);
      // The layout may have changed, so the next taps of an impatient player could press another button.
      ignoreRepeatedPress(true);
    });
  };
  return { isBusy, onPress: onPress && handlePress };
}
