import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useWhenNear } from '@/ui/scroll/useWhenNear';

interface VisibleWrapperProps {
  /** Called when the component is scrolled into view, and again when the callback changes while it is visible. */
  onVisible: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Calls `onVisible` when it is scrolled into view. Placed below a list, to load more items. */
export function VisibleWrapper({ onVisible, style, children }: VisibleWrapperProps) {
  return (
    <View ref={useWhenNear(onVisible)} style={style}>
      {children}
    </View>
  );
}
