import type { StyleProp, ViewStyle } from 'react-native';
import { SvgText } from '@/ui/image/SvgText';
import { useTextFile } from '@/ui/image/useTextFile';
import { paintSvg } from './paintSvg';
import type { ColorToken } from './types';
import { useTheme } from './useTheme';

export interface SvgWithThemeProps {
  /** The server's media address. */
  url: string;
  /** The icon's file among its vector pictures. */
  name: string;
  /** For the icon's first and second colour. */
  colors: readonly [ColorToken, ColorToken];
  style?: StyleProp<ViewStyle>;
}

/** A vector icon of the server, painted in two colours of the theme. Its place is empty until it is there. */
export function SvgWithTheme({ url, name, colors: [primary, secondary], style }: SvgWithThemeProps) {
  const { letters } = useTheme();
  const drawing = useTextFile(`${url}/svg/${name}`);
  return <SvgText svg={drawing && paintSvg(drawing, letters[primary], letters[secondary])} style={style} />;
}
