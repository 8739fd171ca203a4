import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isFocusInEmbeddedPage } from './embeddedFocus';
import { createListeners } from './listeners';

/** How long repeated presses are ignored, in ms. Nobody can read a new modal and react to it sooner. */
const DURATION = 500;
/** Size of the area around the last press. */
const SIZE = 80;

const guardListeners = createListeners<[area: ViewStyle]>();
let lastPress: ViewStyle = {};

export function rememberPress({ pageX, pageY }: { pageX: number; pageY: number }) {
  lastPress = { left: pageX - SIZE / 2, top: pageY - SIZE / 2, width: SIZE, height: SIZE };
}

/**
 * Briefly ignores presses at the place of the last press. Called when something disappears, for example: the second tap
 * of a double tap could otherwise press what was behind it. The area is a copy, so that another call for the same press
 * starts the time again.
 */
export const ignoreRepeatedPress = () => guardListeners.notify({ ...lastPress });

/**
 * Does the same when a modal or panel opens, whose buttons may confirm a payment. If the last press was in an embedded
 * page, its place is unknown, so all presses are ignored.
 */
export const ignorePressOnOpening = () =>
  isFocusInEmbeddedPage() ? guardListeners.notify({ inset: 0 }) : ignoreRepeatedPress();

/** Covers the area in which presses are ignored, until there was none for a moment. */
export function RepeatedPressGuard() {
  const [area, setArea] = useState<ViewStyle>();

  useEffect(() => guardListeners.add(setArea), []);
  useEffect(() => {
    if (!area) return;
    const timer = setTimeout(() => setArea(undefined), DURATION);
    return () => clearTimeout(timer);
  }, [area]);

  if (!area) return null;
  // An ignored press starts the time again: the player may go on tapping.
  const restart = () => {
    setArea({ ...area });
    return false;
  };
  return <View onStartShouldSetResponder={restart} style={[stylesBase.guard, area]} />;
}

const stylesBase = StyleSheet.create({
  // Above all modals.
  guard: { position: 'absolute', zIndex: 10 },
});
