import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

export interface PictureProps {
  uri: string;
  fit: 'cover' | 'contain';
  label?: string;
  onLoad?: () => void;
  onError?: () => void;
  style?: StyleProp<ImageStyle>;
}

/** A picture from an address, raster or vector, kept on the phone once it was loaded. */
export function Picture({ uri, fit, label, ...rest }: PictureProps) {
  return (
    <Image
      source={uri}
      contentFit={fit}
      cachePolicy="memory-disk"
      recyclingKey={uri}
      accessible={Boolean(label)}
      accessibilityLabel={label}
      {...rest}
    />
  );
}
