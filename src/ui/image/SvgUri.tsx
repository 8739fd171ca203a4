import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

export interface SvgUriProps {
  uri: string;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A vector drawing from an address. */
export function SvgUri({ style }: SvgUriProps) {
  return <View style={style} />;
}
