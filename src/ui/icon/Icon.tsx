import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from '@/ui/svg';
import { type ColorToken, useTheme } from '@/ui/theme';
import { drawings } from './drawings';

export type IconName = keyof typeof drawings;

/** Whether the icon set has an icon with this name, which may come from the server. */
export const isIconName = (name: unknown): name is IconName =>
  typeof name === 'string' && Object.hasOwn(drawings, name);

export interface IconProps {
  name: IconName;
  size?: number;
  color?: ColorToken;
  style?: StyleProp<ViewStyle>;
  /** Only for icons that aren't explained by a text. Without a label the icon is hidden from screen readers. */
  'aria-label'?: string;
}

/** An icon of the app's icon set. Unknown names render an empty box. */
export function Icon({ name, size = 24, color = 'secondary-17', style, 'aria-label': label }: IconProps) {
  const fill = useTheme().textColors[color];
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
