import { useEffect, useRef, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/ui/theme';
import { Typography, Untranslated } from '@/ui/typography';
import { ServerPicture } from './ServerPicture';

export interface ImageLazyLoaderProps {
  src: { uri?: string };
  style?: StyleProp<ViewStyle>;
  imgStyle?: StyleProp<ImageStyle>;
  fullSize?: boolean;
  fit?: 'cover' | 'contain';
  /** "none" is for pictures that get their size from `imgStyle`. */
  size?: 'm' | 's' | 'none';
  isSvg?: boolean;
  svgWidth?: number;
  svgHeight?: number;
  /** Needed only if no text describes the picture. */
  accessibilityLabel?: string;
  /** Name of what the picture shows. Visible below the placeholder. */
  name?: string;
}

/** In ms. Most pictures load faster. */
const PLACEHOLDER_DELAY = 150;

/** A picture from the server, with a placeholder while it loads slowly or if it can't be loaded. */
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
  name,
}: ImageLazyLoaderProps) {
  const { Placeholder } = useTheme();
  const loadedUri = useRef<string>(undefined);
  /** The URL of a picture that is still loading after the delay, or has failed. */
  const [slowUri, setSlowUri] = useState<string>();

  useEffect(() => {
    const timer = setTimeout(() => {
      if (loadedUri.current !== uri) setSlowUri(uri);
    }, PLACEHOLDER_DELAY);
    return () => clearTimeout(timer);
  }, [uri]);

  const onLoad = () => {
    loadedUri.current = uri;
    setSlowUri(undefined);
  };

  return (
    <View style={[stylesBase.wrapper, fullSize && stylesBase.fullSize, style]}>
      {!isSvg && (!uri || slowUri === uri) && (
        <View style={stylesBase.placeholderWrapper}>
          <View style={stylesBase.placeholder}>
            <Placeholder width="100%" height="100%" />
          </View>
          {name && (
            <Typography size="sm" align="center" numberOfLines={2} style={stylesBase.name}>
              <Untranslated>{name}</Untranslated>
            </Typography>
          )}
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
  name: { paddingHorizontal: 8 },
});

const sizes = { m: stylesBase.img_size_m, s: stylesBase.img_size_s, none: stylesBase.img_none };
