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

/** An image from a URL, bitmap or SVG, cached on the phone. */
export function Picture({ uri, fit, label, onLoad, style, ...rest }: PictureProps) {
  // If the style has only a height, the picture's proportions give the width. It is square until it has loaded.
  const [aspectRatio, setAspectRatio] = useState(1);
  const { width, height } = StyleSheet.flatten(style) ?? {};
  const isWidthMissing = width === undefined && typeof height === 'number';
  return (
    <Image
      source={uri}
      contentFit={fit}
      // A file that the player has picked may be a passport, so it isn't cached on disk.
      cachePolicy={uri.startsWith('file:') ? 'memory' : 'memory-disk'}
      recyclingKey={uri}
      accessible={Boolean(label)}
      accessibilityLabel={label}
      onLoad={({ source }) => {
        if (isWidthMissing && source.height > 0) setAspectRatio(source.width / source.height);
        onLoad?.();
      }}
      style={[isWidthMissing && { aspectRatio }, style]}
      {...rest}
    />
  );
}
