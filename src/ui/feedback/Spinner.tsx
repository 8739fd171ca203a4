import type { Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface SpinnerProps {
  ref?: Ref<View>;
  size?: 's' | 'm';
  style?: StyleProp<ViewStyle>;
}

export function Spinner({ ref, style }: SpinnerProps) {
  return <View ref={ref} style={style} />;
}
