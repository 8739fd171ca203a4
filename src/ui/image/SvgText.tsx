import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgCss } from 'react-native-svg/css';

export interface SvgTextProps {
  /** The drawing as text; without it its place is empty. */
  svg: string | undefined;
  style?: StyleProp<ViewStyle>;
}

export function SvgText({ svg, style }: SvgTextProps) {
  return <View style={style}>{svg && <SvgCss xml={svg} width="100%" height="100%" />}</View>;
}
