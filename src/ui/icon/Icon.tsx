import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from '@/ui/svg';
import { type ColorToken, useTheme } from '@/ui/theme';
import { drawings } from './drawings';

export type IconName = keyof typeof drawings;

export const isIconName = (name: unknown): name is IconName =>
  typeof name === 'string' && Object.hasOwn(drawings, name);

export interface IconProps {
  name: IconName;
  size?: number;
  color?: ColorToken;
  style?: StyleProp<ViewStyle>;
  /** Needed only if no text explains the icon. */
  'aria-label'?: string;
}

export function Icon({ name, size = 24, color = 'secondary-17', style, 'aria-label': label }: IconProps) {
  const fill = useTheme().textColors[color];
  // Names from the server may be unknown.
  const [path, fadedPath] = isIconName(name) ? drawings[name] : [];
  return (
    // The style is set on the box, since transforms of an SVG differ between platforms.
    <View
      {...(label ? { accessible: true, role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
      style={[{ width: size, height: size }, style]}
    >
      <Svg width={size} height={size} viewBox="0 0 256 256" fill={fill}>
        {path && <Path d={path} />}
        {fadedPath && <Path d={fadedPath} opacity={0.25} />}
      </Svg>
    </View>
  );
}
