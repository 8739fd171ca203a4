export { Circle, Defs, default as Svg, LinearGradient, Path, Rect, Stop, type SvgProps, Text } from 'react-native-svg';
