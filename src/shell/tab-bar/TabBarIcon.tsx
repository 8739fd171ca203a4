import { Icon, isIconName } from '@/ui/icon';
import { SvgUri } from '@/ui/image';
import { type ColorToken, SvgWithTheme } from '@/ui/theme';
import type { IconSvg } from './types';

interface TabBarIconProps {
  icon?: string;
  iconSvg?: IconSvg;
  color: ColorToken;
  isBig?: boolean;
  /** Shows a close icon, while the item's submenu is open. */
  isClose?: boolean;
}

export function TabBarIcon({ icon, iconSvg, color, isBig, isClose }: TabBarIconProps) {
  const size = isBig ? 32 : 24;
  const { name, url, hasOwnColors } = iconSvg ?? {};
  if (isClose) return <Icon name="close" size={size} color={color} />;
  if (name && url) {
    if (hasOwnColors) return <SvgUri uri={`${url}/svg/${name}`} width={size} height={size} />;
    // Replaces both colours of the server's icon by the same.
    return <SvgWithTheme name={name} url={url} colors={[color, color]} style={{ width: size, height: size }} />;
  }
  return isIconName(icon) ? <Icon name={icon} size={size} color={color} /> : null;
}
