import { useSyncExternalStore } from 'react';
import { Keyboard, Platform } from 'react-native';

const isAndroid = Platform.OS === 'android';

/**
 * How much of the app's lower end the keyboard covers. Android draws it over the app, which has to give way by itself; a
 * scroll area that shrinks then shows the focused field. On iOS scroll areas do both, by `automaticallyAdjustKeyboardInsets`.
 */
export function useKeyboardHeight() {
  return useSyncExternalStore(subscribe, getHeight);
}

function subscribe(changed: () => void) {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', changed),
    Keyboard.addListener('keyboardDidHide', changed),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

/** Counted from the bar at the screen's end, as the app is. One that floats covers less than nothing. */
const getHeight = () => (isAndroid ? Math.max(Keyboard.metrics()?.height ?? 0, 0) : 0);

/** Whether a text field gives up the focus as it is submitted; undefined leaves it to the field, which does. */
export const blurOnSubmit: boolean | undefined = undefined;
