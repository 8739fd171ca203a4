import { useSelector } from 'react-redux';
import type { GameCategory } from '@/core/init-data/records';
import { getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { Icon, isIconName } from '@/ui/icon';
import { SvgWithTheme } from '@/ui/theme';

interface GamesSectionIconProps {
  config: GameCategory;
  size: number;
}

/** Icon of a category: an SVG from the server, or one of the app's icons. */
export function GamesSectionIcon({ config, size }: GamesSectionIconProps) {
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);

  if (config.iconSvg) {
    return (
      <SvgWithTheme
        url={mediaUrl}
        name={config.iconSvg}
        // Icons with two colours are drawn in one.
        colors={['primary-1-400', 'primary-1-400']}
        style={{ width: size, height: size }}
      />
    );
  }
  return isIconName(config.icon) ? <Icon name={config.icon} size={size} color="primary-1-400" /> : null;
}
