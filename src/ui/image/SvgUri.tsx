import type { ImageStyle, StyleProp } from 'react-native';
import { ServerPicture } from './ServerPicture';

export interface SvgUriProps {
  uri: string;
  width?: number;
  height?: number;
  accessibilityLabel?: string;
  style?: StyleProp<ImageStyle>;
}

/** An SVG from a URL, in its own colours. */
export function SvgUri({ uri, width, height, accessibilityLabel, style }: SvgUriProps) {
  return <ServerPicture uri={uri} fit="contain" label={accessibilityLabel} style={[{ width, height }, style]} />;
}
