import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import type { ColorToken } from './types';

export interface SvgWithThemeProps {
  /** The server's media address. */
  url: string;
  /** The icon's file under it. */
  name: string;
  /** For the icon's first and second colour. */
  colors: readonly [ColorToken, ColorToken];
  style?: StyleProp<ViewStyle>;
}

export function SvgWithTheme({ style }: SvgWithThemeProps) {
  return <View style={style} />;
}
