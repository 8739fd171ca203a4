import { type ReactNode, type RefObject, useEffect, useEffectEvent } from 'react';
import { type GestureResponderEvent, StyleSheet, type View } from 'react-native';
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

/** Calls the handler when a press begins anywhere but on the view. */
export function useOutsidePress(view: RefObject<View | null>, handler: () => void) {
  const onOutsidePress = useEffectEvent(handler);
  useEffect(() => {
    const listener = ({ nativeEvent }: GestureResponderEvent) => {
      view.current?.measure((_x, _y, width, height, left, top) => {
        const x = nativeEvent.pageX - left;
        const y = nativeEvent.pageY - top;
        if (x < 0 || y < 0 || x > width || y > height) onOutsidePress();
      });
    };
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  }, [view]);
}

const stylesBase = StyleSheet.create({ app: { flex: 1 } });
