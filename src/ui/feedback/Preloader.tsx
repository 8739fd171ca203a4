import type { Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface PreloaderProps {
  ref?: Ref<View>;

  style?: StyleProp<ViewStyle>;
}

export function Preloader({ ref, style }: PreloaderProps) {
  return <View ref={ref} style={style} />;
}
