import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { Image, View } from 'react-native';

export interface ImageLazyLoaderProps {
  src: { uri: string };
  /** Of the wrapper. */
  style?: StyleProp<ViewStyle>;
  imgStyle?: StyleProp<ImageStyle>;
  /** The picture fills the wrapper. */
  fullSize?: boolean;
  /** The picture is a vector drawing, drawn at `svgWidth` by `svgHeight`. */
  isSvg?: boolean;
  svgWidth?: number;
  svgHeight?: number;
  accessibilityLabel?: string;
}

export function ImageLazyLoader({ src, style, imgStyle }: ImageLazyLoaderProps) {
  return (
    <View style={style}>
      <Image source={src} style={imgStyle} />
    </View>
  );
}
