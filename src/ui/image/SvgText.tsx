import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgCss } from 'react-native-svg/css';

export interface SvgTextProps {
  /** SVG source. Undefined renders an empty box. */
  svg: string | undefined;
  style?: StyleProp<ViewStyle>;
}

export function SvgText({ svg, style }: SvgTextProps) {
  // The library can't read a document type that defines entities, as Illustrator writes it.
  const drawing = svg?.replace(/^[\s\S]*?(?=<svg)/, '');
  return <View style={style}>{drawing && <SvgCss xml={drawing} width="100%" height="100%" />}</View>;
}
