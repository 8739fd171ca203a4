import { ETabBarType } from '@/core/init-data/enums';
import type { ColorToken } from '@/ui/theme';
import { openItem } from './menu';
import { TabBarButton, type TabBarVariant } from './TabBarButton';
import type { TabBarEntry } from './types';

const inactiveColors: Record<TabBarVariant, ColorToken> = {
  round: 'secondary-17',
  animate: 'brand-color-1-500',
  plain: 'secondary-9',
};

/** Item that calls `onClick` and opens `href`. */
export function TabBarItem({ type, isActive = false, href, onClick, ...rest }: TabBarEntry) {
  const variant = getVariant(type, isActive);
  return (
    <TabBarButton
      {...rest}
      variant={variant}
      isActive={isActive}
      color={isActive ? rest.activeColor : inactiveColors[variant]}
      onPress={() => openItem({ href, onClick })}
    />
  );
}

function getVariant(type: string | undefined, isActive: boolean): TabBarVariant {
  if (type === ETabBarType.ROUND) return 'round';
  return type === ETabBarType.ANIMATE && !isActive ? 'animate' : 'plain';
}
