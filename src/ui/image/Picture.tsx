import { Image } from 'expo-image';
import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';

export interface PictureProps {
  uri: string;
  fit: 'cover' | 'contain';
  label?: string;
  onLoad?: () => void;
  onError?: () => void;
  style?: StyleProp<ImageStyle>;
}

/** A picture from an address, raster or vector, kept on the phone once it was loaded. */
export function Picture({ uri, fit, label, onLoad, style, ...rest }: PictureProps) {
  // As in a browser, one that is given only its height is as wide as its shape wants.
  const [aspectRatio, setAspectRatio] = useState(1);
  const { width, height } = StyleSheet.flatten(style) ?? {};
  const takesShape = width === undefined && typeof height === 'number';
  return (
    <Image
      source={uri}
      contentFit={fit}
      // A picture that the player has picked, such as a passport, leaves no other copy on the phone.
      cachePolicy={uri.startsWith('file:') ? 'memory' : 'memory-disk'}
      recyclingKey={uri}
      accessible={Boolean(label)}
      accessibilityLabel={label}
      onLoad={({ source }) => {
        if (takesShape && source.height > 0) setAspectRatio(source.width / source.height);
        onLoad?.();
      }}
      style={[takesShape && { aspectRatio }, style]}
      {...rest}
    />
  );
}
