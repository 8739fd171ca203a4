/*
 * Tells other modules of presses in the app, whatever they hit. The provider's root sees the start
 * of a touch before its children do, remembers it, and then notifies the listeners that onAnyPress
 * has added to the module's shared list.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet } from 'react-native';
import { GestureRoot } from './gestureRoot';
import { createListeners } from './listeners';
import { RepeatedPressGuard, rememberPress } from './repeatedPress';

const listeners = createListeners();

/** Wraps the app and observes every press without handling it. */
export function AnyPressProvider({ children }: { children?: ReactNode }) {
  const observe = (event: GestureResponderEvent) => {
    rememberPress(event.nativeEvent);
    listeners.notify();
    // True would make this root the responder and keep the press from the children.
    return false;
  };
  return (
    <GestureRoot style={stylesBase.app} onStartShouldSetResponderCapture={observe}>
      {children}
      <RepeatedPressGuard />
    </GestureRoot>
  );
}

export const onAnyPress = (listener: () => void) => listeners.add(listener);

const stylesBase = StyleSheet.create({ app: { flex: 1 } });
