import { ETabBarType } from '@/core/init-data/enums';
import type { ColorToken } from '@/ui/theme';
import { openItem } from './menu';
import { TabBarButton, type TabBarLook } from './TabBarButton';
import type { TabBarEntry } from './types';

const inactiveColors: Record<TabBarLook, ColorToken> = {
  round: 'secondary-17',
  animate: 'brand-color-1-500',
  plain: 'secondary-9',
};

/** Item that opens a page or runs the action of its spec. */
export function TabBarItem({ type, isActive = false, activeColor, href, onClick, ...rest }: TabBarEntry) {
  const look = getLook(type, isActive);
  return (
    <TabBarButton
      {...rest}
      look={look}
      isActive={isActive}
      activeColor={activeColor}
      color={isActive ? activeColor : inactiveColors[look]}
      onPress={() => openItem({ href, onClick })}
    />
  );
}

function getLook(type: string | undefined, isActive: boolean): TabBarLook {
  if (type === ETabBarType.ROUND) return 'round';
  return type === ETabBarType.ANIMATE && !isActive ? 'animate' : 'plain';
}
