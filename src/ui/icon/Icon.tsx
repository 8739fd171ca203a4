import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from '@/ui/svg';
import { type ColorToken, useTheme } from '@/ui/theme';
import { drawings } from './drawings';

export type IconName = keyof typeof drawings;

/** For names that the server sends. */
export const isIconName = (name: unknown): name is IconName =>
  typeof name === 'string' && Object.hasOwn(drawings, name);

export interface IconProps {
  name: IconName;
  size?: number;
  color?: ColorToken;
  style?: StyleProp<ViewStyle>;
  /** For an icon that says something by itself; the others stay unheard. */
  'aria-label'?: string;
}

/** An icon of the app's own set; a name that the set lacks leaves its place empty. */
export function Icon({ name, size = 24, color = 'secondary-17', style, 'aria-label': label }: IconProps) {
  const fill = useTheme().letters[color];
  const [path, tone] = isIconName(name) ? drawings[name] : [];
  return (
    // The box takes the caller's style, since a vector drawing does not turn alike on every platform.
    <View
      {...(label ? { accessible: true, role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
      style={[{ width: size, height: size }, style]}
    >
      <Svg width={size} height={size} viewBox="0 0 256 256" fill={fill}>
        {path && <Path d={path} />}
        {tone && <Path d={tone} opacity={0.25} />}
      </Svg>
    </View>
  );
}
