import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgCss } from 'react-native-svg/css';

export interface SvgTextProps {
  /** SVG source. Undefined renders an empty box. */
  svg: string | undefined;
  style?: StyleProp<ViewStyle>;
}

export function SvgText({ svg, style }: SvgTextProps) {
  return <View style={style}>{svg && <SvgCss xml={svg} width="100%" height="100%" />}</View>;
}
