import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isFocusInEmbeddedPage } from './embeddedFocus';
import { createListeners } from './listeners';

/** How long repeated presses are ignored, in ms. Nobody can read a new modal and react to it sooner. */
const DURATION = 500;
/** Size of the area around the last press. */
const SIZE = 80;

const guardListeners = createListeners();
let lastPress: ViewStyle = {};

export function rememberPress({ pageX, pageY }: { pageX: number; pageY: number }) {
  lastPress = { left: pageX - SIZE / 2, top: pageY - SIZE / 2, width: SIZE, height: SIZE };
}

/**
 * Briefly ignores presses at the place of the last press. Called when a modal opens, for example: the second tap of a
 * double tap could otherwise press a button of the modal, and confirm a purchase.
 */
export const ignoreRepeatedPress = () => guardListeners.notify();

/** Covers the area of the last press while presses there are ignored, or the whole screen if the area is unknown. */
export function RepeatedPressGuard() {
  const [area, setArea] = useState<ViewStyle>();

  // A copy, so that another call for the same press starts the time again.
  useEffect(() => guardListeners.add(() => setArea(isFocusInEmbeddedPage() ? { inset: 0 } : { ...lastPress })), []);
  useEffect(() => {
    if (!area) return;
    const timer = setTimeout(() => setArea(undefined), DURATION);
    return () => clearTimeout(timer);
  }, [area]);

  return area && <View style={[stylesBase.guard, area]} />;
}

const stylesBase = StyleSheet.create({
  // Above all modals.
  guard: { position: 'absolute', zIndex: 10 },
});
