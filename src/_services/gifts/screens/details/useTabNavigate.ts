/*
 * Offers a tab for each enabled service and decides which one is open: the player's own choice,
 * else the tab whose URL equals the last visited section, else the first.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getInitDataServicesSelector } from '@/core/init-data/selectors';
import { getRawLocationSectionUrl } from '@/core/routing/lastLocation';

const TABS = ['casino', 'livedealers', 'sport'] as const;
type DetailsTab = (typeof TABS)[number];

/** Tabs for the enabled products. Initially selects the one that the player visited last. */
export function useTabNavigate() {
  const services = useSelector(getInitDataServicesSelector);
  const [lastSection, setLastSection] = useState<string>();
  const [selected, onSelectTab] = useState<DetailsTab>();

  useEffect(() => {
    // Until this resolves, or if it fails, `lastSection` stays undefined and the first enabled tab
    // is open.
    getRawLocationSectionUrl().then(setLastSection, () => {});
  }, []);

  const tabs = TABS.filter((tab) => services?.[tab]);
  const visited = tabs.find((tab) => lastSection && services?.[tab]?.url === lastSection);
  return { tabs, tab: selected ?? visited ?? tabs[0], onSelectTab };
}
