import { useEffect, useLayoutEffect, useState } from 'react';
import { Platform, Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { onAppState } from './appState';
import { createListeners } from './listeners';

/** How long presses are ignored, in ms. */
const DURATION = 500;
const SIZE = 80;

interface PressGuardProps {
  /** Default: the whole parent. */
  area?: ViewStyle;
  /**
   * Whether an ignored tap starts the 500 ms again at its place. Even a long series of taps must not reach the buttons
   * of a new modal, which may confirm a payment.
   */
  restartsOnTap?: boolean;
  /** In ms. */
  duration?: number;
}

interface Guard extends PressGuardProps {
  /** A new key for each guard starts the 500 ms again. */
  key: number;
}

const guardListeners = createListeners<[guard: Guard]>();
let guardCount = 0;
const addGuard = (guard: PressGuardProps) => guardListeners.notify({ ...guard, key: ++guardCount });

let lastPlace: ViewStyle = {};
let lastPressTime = -DURATION;
let allIgnoredSince = -DURATION;
const isRecent = (time: number) => performance.now() - time < DURATION;

/** For presses without a place: the back button and the Enter key. */
export function rememberPressTime() {
  lastPressTime = performance.now();
}

export function rememberPress({ pageX, pageY }: { pageX: number; pageY: number }) {
  rememberPressTime();
  lastPlace = { left: pageX - SIZE / 2, top: pageY - SIZE / 2, width: SIZE, height: SIZE };
}

/**
 * Briefly ignores presses at the place of the last press, so that a double tap on a panel's close button doesn't also
 * press what was behind the panel.
 */
export const ignoreRepeatedPress = (restartsOnTap = false) => addGuard({ area: lastPlace, restartsOnTap });

/**
 * Ignores the rest of a series of taps that has begun before the screen changed. Other taps don't prolong the 500 ms,
 * so that the second tap on a button of a new modal counts.
 */
function ignoreSeries() {
  // Browsers don't report where an embedded page, such as the cashier, was pressed, only that the player has pressed
  // something in the last few seconds (`isActive`).
  const wasFramePressed =
    Platform.OS === 'web' &&
    document.activeElement instanceof HTMLIFrameElement &&
    navigator.userActivation?.isActive !== false;
  if (wasFramePressed) {
    rememberPressTime();
    lastPlace = StyleSheet.absoluteFill;
  }
  ignoreRepeatedPress(performance.now() - lastPressTime < 2 * DURATION);
}

/** Briefly ignores presses on the whole screen. Call when it has changed by itself: the player may be about to tap. */
export function ignoreAllPresses() {
  allIgnoredSince = performance.now();
  addGuard({ restartsOnTap: false });
  ignoreSeries();
}

/** For keys, which no view can intercept. */
export const areAllPressesIgnored = () => isRecent(allIgnoredSince);

/** Ignores repeated presses when a modal or panel opens or closes. */
export function useIgnoreRepeatedPress(isOpen: boolean) {
  useLayoutEffect(() => {
    if (!isOpen) return;
    ignoreSeries();
    return ignoreRepeatedPress;
  }, [isOpen]);
}

/**
 * Ignores all presses when a modal opens, since it may open by itself while the player is about to press something
 * else, and when it closes without a press. Also when the player returns to the app, where it may have opened meanwhile.
 */
export function useIgnoreAllPresses(isModalShown: boolean) {
  useLayoutEffect(() => {
    if (!isModalShown) return;
    ignoreAllPresses();
    const stop = onAppState((state) => state === 'active' && ignoreAllPresses());
    return () => {
      stop();
      if (!isRecent(lastPressTime)) ignoreAllPresses();
    };
  }, [isModalShown]);
}

/** Covers the whole app. */
export function RepeatedPressGuard() {
  // Two guards, so that one at a place doesn't replace that of the whole screen.
  const [screenGuard, setScreenGuard] = useState<Guard>();
  const [placeGuard, setPlaceGuard] = useState<Guard>();
  useEffect(() => guardListeners.add((guard) => (guard.area ? setPlaceGuard : setScreenGuard)(guard)), []);
  return [screenGuard, placeGuard].map((guard) => guard && <PressGuard {...guard} key={guard.key} />);
}

/** For browsers: otherwise an ignored tap would blur the focused field, which closes the keyboard. */
const keepFocus = { onMouseDown: (event: Event) => event.preventDefault() } as object;

/** Ignores presses on its parent after mounting, by default for half a second. */
export function PressGuard({ area, restartsOnTap = true, duration = DURATION }: PressGuardProps) {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), duration);
    return () => clearTimeout(timer);
  }, [duration]);

  if (isOver) return null;
  return (
    <Pressable
      accessible={false}
      focusable={false}
      {...keepFocus}
      // `onPress` instead of `onPressIn`, since a swipe isn't another tap.
      onPress={() => restartsOnTap && addGuard({ area: lastPlace })}
      style={[stylesBase.guard, area ?? StyleSheet.absoluteFill]}
    />
  );
}

/** Ignores presses on its parent after each change of `ids`: something else may have moved under the finger. */
export function MovedItemsGuard({ ids, ...guard }: PressGuardProps & { ids: unknown[] }) {
  const key = ids.join();
  const [shown, setShown] = useState({ key, changes: 0 });
  if (shown.key !== key) setShown({ key, changes: shown.changes + 1 });
  return shown.changes > 0 && <PressGuard key={shown.changes} {...guard} />;
}

const stylesBase = StyleSheet.create({
  // Above all modals.
  guard: { position: 'absolute', zIndex: 10 },
});
