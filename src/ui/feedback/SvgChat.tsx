import Svg, { type SvgProps } from 'react-native-svg';

export function SvgChat(props: SvgProps) {
  return <Svg viewBox="0 0 60 60" {...props} />;
}
