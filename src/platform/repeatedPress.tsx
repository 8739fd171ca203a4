import { useEffect, useLayoutEffect, useState } from 'react';
import { Platform, Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { createListeners } from './listeners';

/** How long repeated presses are ignored, in ms. Nobody can read a new modal and react to it sooner. */
const DURATION = 500;
/** Size of the area around the last press. */
const SIZE = 80;

interface Guard {
  area: ViewStyle;
  /**
   * Whether each ignored tap starts the time again. True when a modal or panel has opened: even a long series of taps
   * must not reach its buttons, which may confirm a payment.
   */
  isRenewed: boolean;
}

const guardListeners = createListeners<[guard: Guard]>();
let lastPress: ViewStyle = {};

export function rememberPress({ pageX, pageY }: { pageX: number; pageY: number }) {
  lastPress = { left: pageX - SIZE / 2, top: pageY - SIZE / 2, width: SIZE, height: SIZE };
}

/**
 * Briefly ignores presses at the place of the last press. For example, when a press has closed a panel, the second tap
 * of a double tap would otherwise press what was behind it.
 */
export const ignoreRepeatedPress = () => guardListeners.notify({ area: lastPress, isRenewed: false });

/** Ignores repeated presses when a modal or panel opens or closes. */
export function useIgnoreRepeatedPress(isOpen: boolean) {
  useLayoutEffect(() => {
    if (!isOpen) return;
    // Browsers don't report where an embedded page, such as the cashier, was pressed. So the whole screen is covered.
    const isPlaceUnknown = Platform.OS === 'web' && document.activeElement instanceof HTMLIFrameElement;
    guardListeners.notify({ area: isPlaceUnknown ? { inset: 0 } : lastPress, isRenewed: true });
    return ignoreRepeatedPress;
  }, [isOpen]);
}

/** Covers the area in which presses are ignored. */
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
