import type { StyleProp, ViewStyle } from 'react-native';
import { SvgText } from '@/ui/image/SvgText';
import { useTextFile } from '@/ui/image/useTextFile';
import { paintSvg } from './paintSvg';
import type { ColorToken } from './types';
import { useTheme } from './useTheme';

export interface SvgWithThemeProps {
  /** Base URL of the server's media files. */
  url: string;
  /** File name in the `svg` folder. */
  name: string;
  /** Replace the first and second colour of the icon. */
  colors: readonly [ColorToken, ColorToken];
  style?: StyleProp<ViewStyle>;
}

export function SvgWithTheme({ url, name, colors: [primary, secondary], style }: SvgWithThemeProps) {
  const { textColors } = useTheme();
  const svg = useTextFile(`${url}/svg/${name}`);
  return <SvgText svg={svg && paintSvg(svg, textColors[primary], textColors[secondary])} style={style} />;
}
