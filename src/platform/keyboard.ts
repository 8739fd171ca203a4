import { useSyncExternalStore } from 'react';
import { Keyboard, Platform, type View } from 'react-native';

const isAndroid = Platform.OS === 'android';

/**
 * Returns how much of the app the keyboard covers, from the bottom. Always 0 on iOS, where scroll areas use
 * `automaticallyAdjustKeyboardInsets`.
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

// React Native reports a negative height for a floating keyboard.
const getHeight = () => (isAndroid ? Math.max(Keyboard.metrics()?.height ?? 0, 0) : 0);

/** Always 0: phones keep the app in place while the keyboard is open. */
export const useVisibleTop = () => 0;

/** Does nothing: only in browsers, a modal can lose its position when the keyboard opens. */
export const revealField = (_area: View | null) => {};

/** Does nothing: on phones, fields reveal their own errors above the keyboard. */
export const revealError = (_id: string) => {};

/** Phones keep React Native's default, which closes the keyboard. */
export const blurOnSubmit: boolean | undefined = undefined;
