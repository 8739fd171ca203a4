import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';

export interface VisibleWrapperProps {
  /** Called whenever the box comes into view. One that has changed is called at once if the box still shows. */
  onVisible: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const LOOK_EVERY = 200;

/** Tells that its place on the screen has been reached, as by scrolling to a list's end. */
export function VisibleWrapper({ onVisible, style, children }: VisibleWrapperProps) {
  const box = useRef<View>(null);
  const window = useWindowDimensions();

  // A phone doesn't tell what a scroll has uncovered.
  useEffect(() => {
    let wasVisible = false;
    const timer = setInterval(() => {
      box.current?.measureInWindow((_x, y, _width, height) => {
        const isVisible = y < window.height && y + height >= 0;
        if (isVisible && !wasVisible) onVisible();
        wasVisible = isVisible;
      });
    }, LOOK_EVERY);
    return () => clearInterval(timer);
  }, [onVisible, window.height]);

  return (
    <View ref={box} collapsable={false} style={style}>
      {children}
    </View>
  );
}
