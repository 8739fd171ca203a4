import { TabBarBody } from './TabBarBody';
import { useMobileCardBonusState } from './useMobileCardBonusState';
import { useTabBarConfig } from './useTabBarConfig';

export function TabBar() {
  const { config } = useTabBarConfig();
  const { setMobileCardBonus } = useMobileCardBonusState();
  return <TabBarBody config={config} isSubmenuOpen={(isOpen) => setMobileCardBonus(!isOpen)} />;
}
