import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import type { ColorToken } from '@/ui/theme';

export type IconName = string;

export interface IconProps {
  name: IconName;
  size?: number;
  color?: ColorToken;
  style?: StyleProp<ViewStyle>;
}

export function Icon({ size = 24, style }: IconProps) {
  return <View style={[{ width: size, height: size }, style]} />;
}
