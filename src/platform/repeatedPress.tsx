import { useEffect, useLayoutEffect, useState } from 'react';
import { Platform, Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { createListeners } from './listeners';

/** How long repeated presses are ignored, in ms. */
const DURATION = 500;
const SIZE = 80;

interface Guard {
  area: ViewStyle;
  /**
   * Whether each ignored tap starts the time again. Even a long series of taps must not reach the buttons of a new
   * modal, which may confirm a payment.
   */
  isRenewed: boolean;
}

const guardListeners = createListeners<[guard: Guard]>();
let lastPress: ViewStyle = {};

export function rememberPress({ pageX, pageY }: { pageX: number; pageY: number }) {
  lastPress = { left: pageX - SIZE / 2, top: pageY - SIZE / 2, width: SIZE, height: SIZE };
}

/**
 * Briefly ignores presses at the place of the last press, so that a double tap on a panel's close button doesn't also
 * press what was behind the panel.
 */
export const ignoreRepeatedPress = () => guardListeners.notify({ area: lastPress, isRenewed: false });

/** Ignores repeated presses when a modal or panel opens or closes. */
export function useIgnoreRepeatedPress(isOpen: boolean) {
  useLayoutEffect(() => {
    if (!isOpen) return;
    // Browsers don't report where an embedded page, such as the cashier, was pressed.
    const isPlaceUnknown = Platform.OS === 'web' && document.activeElement instanceof HTMLIFrameElement;
    guardListeners.notify({ area: isPlaceUnknown ? { inset: 0 } : lastPress, isRenewed: true });
    return ignoreRepeatedPress;
  }, [isOpen]);
}

export function RepeatedPressGuard() {
  const [guard, setGuard] = useState<Guard>();

  useEffect(() => guardListeners.add(setGuard), []);
  useEffect(() => {
    if (!guard) return;
    const timer = setTimeout(() => setGuard(undefined), DURATION);
    return () => clearTimeout(timer);
  }, [guard]);

  if (!guard) return null;
  return (
    <Pressable
      accessible={false}
      focusable={false}
      // `onPress` instead of `onPressIn`, since a swipe isn't another tap.
      onPress={() => guard.isRenewed && setGuard({ ...guard })}
      style={[stylesBase.guard, guard.area]}
    />
  );
}

const stylesBase = StyleSheet.create({
  // Above all modals.
  guard: { position: 'absolute', zIndex: 10 },
});
