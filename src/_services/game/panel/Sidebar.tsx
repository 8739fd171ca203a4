/*
 * Shows the sidebar of a running game. The parent owns `showTab`, while the selected tab comes
 * from `ActiveTabContext`. A change of that tab opens the panel, and a change of page or a restart
 * closes it. The panel is mounted only while `showTab` is true, so its content and its back
 * handler start anew each time it opens.
 */
import { useContext, useMemo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CashierTab } from '@/_services/cashier/screens/CashierTab';
import { getIsEventStreamEnabledSelector } from '@/_services/event-stream/selectors';
import { useGifts } from '@/_services/gifts/hooks';
import type { Gift } from '@/_services/gifts/types';
import { useTournamentsSubscribe } from '@/_services/tournaments/hooks';
import { verifySessionAction } from '@/_services/user/actions';
import { useUserIsLogged } from '@/_services/user/hooks';
import { useLocation } from '@/core/routing/Router';
import { useEffectOn } from '@/core/useEffectOn';
import { Motion } from '@/ui/motion';
import { BackHandler } from '@/ui/useBackHandler';
import { getTournamentsIdsByGameSlugs } from '../selectors';
import { ActiveTabContext, EIframeGamePageSearchParams as tabs } from './activeTab';
import { EventStream } from './event-stream/EventStream';
import { SideBarItemsList } from './rail/SideBarItemsList';
import { replaceQuery } from './replaceQuery';
import { AchievementTab } from './tabs/AchievementTab';
import { ContestTab } from './tabs/ContestTab';
import { GiftsSlider } from './tabs/GiftsSlider';
import { HomeTab } from './tabs/HomeTab';
import { TabCard } from './tabs/TabCard';
import { UserDemoTab } from './tabs/UserDemoTab';
import { UserTab } from './tabs/UserTab';
import { TournamentTab } from './tournament/TournamentTab';
import { useIsDemo } from './useIsDemo';
import { useMultiGamesIds } from './useMultiGamesIds';
import { useOnChange } from './useOnChange';
import { useOrientation } from './useOrientation';

interface SidebarProps {
  showTab: boolean;
  setShowTab: (showTab: boolean) => void;
}

/** The tab icons, and the open tab in front of the game. */
export function Sidebar({ showTab, setShowTab }: SidebarProps) {
  const { isLandscape } = useOrientation();
  const isDemo = useIsDemo();
  const { activeGames } = useMultiGamesIds();
  // The factory is called only when `activeGames` changes, so the selector stays the same between
  // other renders.
  const tournamentIds = useSelector(useMemo(() => getTournamentsIdsByGameSlugs(activeGames), [activeGames]));
  // `true` includes leaderboards and the player's progress.
  useTournamentsSubscribe(tournamentIds, true);
  const { gifts } = useGifts();
  const { activeTab } = useContext(ActiveTabContext);
  useTabVisibility(setShowTab);

  return (
    <>
      <SideBarItemsList showTab={showTab} toggleTab={() => setShowTab(!showTab)} />
      {showTab && (
        <Motion
          from={{ opacity: 0 }}
          to={{ opacity: 1 }}
          duration={300}
          style={[stylesBase.area, isLandscape ? stylesBase.beside : stylesBase.below]}
        >
          <BackHandler onPress={() => setShowTab(false)} />
          <ScrollView
            // Resets the scroll position when the tab changes.
            key={activeTab}
            contentContainerStyle={[stylesBase.content, isLandscape && isDemo && stylesBase.centred]}
            keyboardShouldPersistTaps="handled"
          >
            <Tab gifts={gifts} />
          </ScrollView>
        </Motion>
      )}
    </>
  );
}

/** Opens a selected tab, and closes it when the page changes or the game restarts. */
function useTabVisibility(setShowTab: SidebarProps['setShowTab']) {
  // Outside `WithActiveTabContext` both fields are undefined, hence the optional call below.
  const { activeTab, setActiveTab } = useContext(ActiveTabContext);
  const { pathname, state } = useLocation();
  const isDemo = useIsDemo();

  useEffectOn(() => isDemo && setActiveTab?.(tabs.PERSONAL));

  useOnChange(pathname, () => setShowTab(false));
  // Selecting the tab that is already active is no change, so it doesn't open a closed panel;
  // `toggleTab` can.
  useOnChange(activeTab, () => setShowTab(true));
  // The location's state has no fixed type and may be null, hence the cast and the optional
  // access. Without `needRefresh` the result is false, and the panel stays as it is.
  const isRestarted = Boolean((state as { needRefresh?: string } | null)?.needRefresh);
  useEffectOn(() => isRestarted && setShowTab(false), isRestarted);
}

/**
 * The `key` of the surrounding scroll view also remounts this component when the tab changes, so a
 * tab loses its local state and the effect below runs again.
 */
function Tab({ gifts }: { gifts: Gift[] }) {
  const { activeTab, setActiveTab } = useContext(ActiveTabContext);
  const isLogged = useUserIsLogged();
  const hasEvents = useSelector(getIsEventStreamEnabledSelector);
  const writeTabToUrl = useRedirect();
  const dispatch = useDispatch();
  // Reloads the player's record, in which another device may have changed the currency.
  useEffectOn(() => void dispatch(verifySessionAction()), activeTab);

  switch (activeTab) {
    case tabs.PERSONAL:
      return isLogged ? (
        <>
          <UserTab />
          <GiftsSlider gifts={gifts} />
        </>
      ) : (
        <UserDemoTab />
      );
    case tabs.TOURNAMENT:
      return <TournamentTab />;
    case tabs.CONTEST:
      return <ContestTab />;
    case tabs.EVENT_STREAM:
      // Renders nothing while the event stream is disabled, even if this tab is still selected.
      return hasEvents && <EventStream />;
    case tabs.ACHIEVEMENT:
      return (
        <AchievementTab
          onAchievementsNotExists={() => {
            // Without achievements, the player lands on the personal tab. What is shown depends on
            // the context and not on the query, so both get the new value.
            writeTabToUrl(tabs.PERSONAL);
            setActiveTab?.(tabs.PERSONAL);
          }}
        />
      );
    case tabs.CASHIER:
      return (
        <TabCard style={stylesBase.cashier}>
          <CashierTab />
        </TabCard>
      );
    case tabs.MOBILE_HOME:
      return <HomeTab />;
  }
}

/**
 * The callback sets one parameter and leaves the others in the query as they are.
 */
export function useRedirect() {
  return (tab: string) => replaceQuery((query) => query.set('activeTab', tab));
}

/**
 * Both positions leave 56 pixels free, at the top in portrait and at the left in landscape. In
 * landscape the panel ends at 56 + 328 = 384 pixels, so it doesn't cover what lies further right.
 */
const stylesBase = StyleSheet.create({
  area: { position: 'absolute', zIndex: 2, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  below: { top: 56, left: 0, right: 0, bottom: 0 },
  beside: { top: 0, left: 56, bottom: 0, width: 328 },
  centred: { justifyContent: 'center' },
  cashier: { width: 338, padding: 8 },
  content: { flexGrow: 1, alignItems: 'center', gap: 8, paddingVertical: 16 },
});
