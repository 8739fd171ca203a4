import { ETabBarType } from '@/core/init-data/enums';
import { TabBarButton } from './TabBarButton';
import type { TabBarEntry } from './types';

export interface TabBarContentProps extends Pick<TabBarEntry, 'type' | 'title' | 'icon' | 'iconSvg' | 'activeColor'> {
  /** Whether the submenu is open, which also highlights the item. */
  isActive: boolean;
  /** Opens or closes the submenu. */
  setSubmenu: () => void;
}

/** Tab bar item that toggles a submenu. */
export function TabBarContent({ type, title, icon, iconSvg, activeColor, isActive, setSubmenu }: TabBarContentProps) {
  const isRound = type === ETabBarType.ROUND;
  const openIconColor = isRound ? 'secondary-9' : activeColor;
  const closedIconColor = isRound ? 'secondary-17' : 'secondary-9';
  return (
    <TabBarButton
      variant={isRound ? 'round' : 'plain'}
      title={title}
      icon={icon}
      iconSvg={iconSvg}
      activeColor={activeColor}
      isActive={isActive}
      isOpen={isActive}
      color={isActive ? openIconColor : closedIconColor}
      onPress={setSubmenu}
    />
  );
}
