import { Suspense } from 'react';
import { useSelector } from 'react-redux';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { lazyBarB2B2 } from '@/shell/layout/loadBarsB2B2';
import { TabBarBody } from './TabBarBody';
import { useMobileCardBonusState } from './useMobileCardBonusState';
import { useTabBarConfig } from './useTabBarConfig';

const TabBar2Body = lazyBarB2B2('TabBar2Body');

/** Tab bar of the brand's layout version. Calls `onSubmenu` on mount, and when a submenu opens or closes. */
export function TabBar({ onSubmenu }: { onSubmenu: (isOpen: boolean) => void }) {
  const { config } = useTabBarConfig();
  const { setMobileCardBonus } = useMobileCardBonusState();
  const version = useSelector(getLayoutVersionSelector);

  /** Passed as `isSubmenuOpen`, which is a callback. */
  const handleSubmenuChange = (isOpen: boolean) => {
    // Shows the floating bonus card only while no submenu is open, since it would cover the submenu.
    setMobileCardBonus(!isOpen);
    onSubmenu(isOpen);
  };
  const Body = version === ELayoutVersion.B2B2 ? TabBar2Body : TabBarBody;
  return (
    <Suspense>
      <Body config={config} isSubmenuOpen={handleSubmenuChange} />
    </Suspense>
  );
}
