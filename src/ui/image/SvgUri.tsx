import type { ImageStyle, StyleProp } from 'react-native';
import { ServerPicture } from './ServerPicture';

export interface SvgUriProps {
  uri: string;
  width?: number;
  height?: number;
  accessibilityLabel?: string;
  onLoad?: () => void;
  style?: StyleProp<ImageStyle>;
}

/** An SVG from a URL, in its own colours. */
export function SvgUri({ uri, width, height, accessibilityLabel, onLoad, style }: SvgUriProps) {
  return (
    <ServerPicture
      uri={uri}
      fit="contain"
      label={accessibilityLabel}
      onLoad={onLoad}
      style={[{ width, height }, style]}
    />
  );
}
