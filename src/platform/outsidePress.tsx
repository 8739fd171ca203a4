import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet } from 'react-native';
import { GestureRoot } from './gestureRoot';

const listeners = new Set<(event: GestureResponderEvent) => void>();

/** Around the whole app: notices every press, and leaves it to whom it is meant for. */
export function OutsidePressProvider({ children }: { children?: ReactNode }) {
  const notice = (event: GestureResponderEvent) => {
    for (const listener of listeners) listener(event);
    return false;
  };
  return (
    <GestureRoot style={stylesBase.app} onStartShouldSetResponderCapture={notice}>
      {children}
    </GestureRoot>
  );
}

/** Tells of every press as it begins. */
export function onPress(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

const stylesBase = StyleSheet.create({ app: { flex: 1 } });
