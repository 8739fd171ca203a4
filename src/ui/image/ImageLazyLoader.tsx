import { useEffect, useRef, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/ui/theme';
import { ServerPicture } from './ServerPicture';

export interface ImageLazyLoaderProps {
  src: { uri?: string };
  /** Of the wrapper. */
  style?: StyleProp<ViewStyle>;
  imgStyle?: StyleProp<ImageStyle>;
  /** The picture fills the wrapper. */
  fullSize?: boolean;
  /** By default the picture covers its place, and loses what has no room; a vector drawing shows whole. */
  fit?: 'cover' | 'contain';
  /** One of the fixed sizes, instead of a square of 72. */
  size?: 'm' | 's' | 'none';
  /** The picture is a vector drawing, drawn at `svgWidth` by `svgHeight`. */
  isSvg?: boolean;
  svgWidth?: number;
  svgHeight?: number;
  /** What the picture shows, where no text beside it says so. */
  accessibilityLabel?: string;
}

/** Most pictures come sooner than this, and a placeholder would only flicker. */
const PATIENCE = 150;

/** A picture of the server. While it keeps the player waiting, or when it can't be loaded, a placeholder shows. */
export function ImageLazyLoader({
  src: { uri },
  style,
  imgStyle,
  fullSize,
  size,
  isSvg,
  fit = isSvg ? 'contain' : 'cover',
  svgWidth,
  svgHeight,
  accessibilityLabel,
}: ImageLazyLoaderProps) {
  const { Placeholder } = useTheme();
  const loaded = useRef<string>(undefined);
  const [late, setLate] = useState<string>();

  useEffect(() => {
    const timer = setTimeout(() => {
      if (loaded.current !== uri) setLate(uri);
    }, PATIENCE);
    return () => clearTimeout(timer);
  }, [uri]);

  const onLoad = () => {
    loaded.current = uri;
    setLate(undefined);
  };

  return (
    <View style={[stylesBase.wrapper, fullSize && stylesBase.fullSize, style]}>
      {!isSvg && (!uri || late === uri) && (
        <View style={stylesBase.placeholderWrapper}>
          <View style={stylesBase.placeholder}>
            <Placeholder width="100%" height="100%" />
          </View>
        </View>
      )}
      {uri && (
        <ServerPicture
          uri={uri}
          fit={fit}
          label={accessibilityLabel}
          onLoad={onLoad}
          style={[
            stylesBase.img,
            size && sizes[size],
            fullSize && stylesBase.fullSize,
            isSvg && { width: svgWidth, height: svgHeight },
            imgStyle,
          ]}
        />
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  wrapper: { alignItems: 'center', justifyContent: 'center' },
  fullSize: { width: '100%', height: '100%' },
  img: { width: 72, height: 72 },
  img_size_m: { width: 336, height: 110 },
  img_size_s: { width: 270, height: 88 },
  img_none: { width: 0, height: 0 },
  placeholderWrapper: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  placeholder: { width: '50%', maxWidth: 72, aspectRatio: 1 },
});

const sizes = { m: stylesBase.img_size_m, s: stylesBase.img_size_s, none: stylesBase.img_none };
