import { Image, type ImageStyle } from 'react-native';
import type { Theme } from '@/ui/theme';

/** A picture of the theme, or the element that the theme has in its place. */
export function ThemePictureView({ picture: Drawing, style }: { picture: Theme['spinner']; style: ImageStyle }) {
  if (typeof Drawing !== 'string') return <Drawing />;
  return <Image source={{ uri: Drawing }} resizeMode="contain" style={style} />;
}
