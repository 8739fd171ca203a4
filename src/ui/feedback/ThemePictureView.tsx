import { Image, type ImageStyle } from 'react-native';
import type { Theme } from '@/ui/theme';

/** A picture of the theme. Themes define it as a URL or as a component. */
export function ThemePictureView({ picture: Drawing, style }: { picture: Theme['spinner']; style: ImageStyle }) {
  if (typeof Drawing !== 'string') return <Drawing />;
  return <Image source={{ uri: Drawing }} resizeMode="contain" style={style} />;
}
