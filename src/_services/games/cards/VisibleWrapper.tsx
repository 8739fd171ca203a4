import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useWhenNear } from '@/ui/scroll/useWhenNear';

interface VisibleWrapperProps {
  /** Called whenever the page is scrolled to the box. One that has changed is called at once if the box still shows. */
  onVisible: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Stands below a list, and tells that the player has reached its end. */
export function VisibleWrapper({ onVisible, style, children }: VisibleWrapperProps) {
  return (
    <View ref={useWhenNear(onVisible)} style={style}>
      {children}
    </View>
  );
}
