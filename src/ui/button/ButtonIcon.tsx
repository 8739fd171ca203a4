/*
 * Draws an icon in the button's content colour and icon size, unless the caller's props override
 * them.
 */
import { Icon, type IconProps } from '@/ui/icon';
import { useButtonContent } from './ButtonContext';

export type ButtonIconProps = IconProps;

export function ButtonIcon(props: ButtonIconProps) {
  const { color, iconSize } = useButtonContent();
  return <Icon color={color} size={iconSize} {...props} />;
}
