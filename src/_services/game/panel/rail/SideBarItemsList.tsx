/*
 * Lays out the rail of tab icons, as a row in portrait and as a narrow column in landscape.
 * `useAvailableTabs` works out from the login, the enabled services and the data of the active
 * games which icons appear, while the user icon and the back button have no condition. The icons
 * share one `clickHandler`, which either toggles the active tab's content or changes the tab in
 * `ActiveTabContext`.
 */
import { useContext, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { useAchievementsCountByGames } from '../../achievements/hooks';
import { getContestsByGameSlugsSelect, getTournamentsByGameSlugs } from '../../selectors';
import { ActiveTabContext, EIframeGamePageSearchParams } from '../activeTab';
import { TournamentTabIcon } from '../tournament/icon/TournamentTabIcon';
import { useMultiGamesIds } from '../useMultiGamesIds';
import { useOrientation } from '../useOrientation';
import { AchievementTabIcon } from './AchievementTabIcon';
import { BackBtn } from './BackBtn';
import { ContestTabIcon } from './ContestTabIcon';
import { DepositTabIcon } from './DepositTabIcon';
import { useRailMessages } from './messages';
import { TabIcon } from './TabIcon';
import { UserTabIcon } from './UserTabIcon';

interface SideBarItemsListProps {
  /** Whether the active tab's content is open. */
  showTab: boolean;
  toggleTab: () => void;
}

export function SideBarItemsList({ showTab, toggleTab }: SideBarItemsListProps) {
  const themed = useStylesTheme(getStylesTheme);
  const { activeTab, setActiveTab } = useContext(ActiveTabContext);
  const { isLandscape } = useOrientation();
  const { eventStream } = useRailMessages();
  const available = useAvailableTabs();

  // A press on the icon of the tab that is already active goes to `toggleTab`, and any other icon
  // makes its own tab active. If the context has no setter, that second kind of press does
  // nothing.
  const clickHandler = (tab: EIframeGamePageSearchParams) => (tab === activeTab ? toggleTab() : setActiveTab?.(tab));
  const iconProps = { showTab, clickHandler };
  // Stands first in landscape and last in portrait. A turn of the device moves it to another child
  // slot, so React mounts it anew, already in the right flip position.
  const back = <BackBtn {...iconProps} toggleTab={toggleTab} />;
  return (
    <View testID="rail" style={[stylesBase.rail, themed.rail, isLandscape && stylesBase.landscape]}>
      {isLandscape && back}
      <UserTabIcon {...iconProps} />
      {available.tournaments && <TournamentTabIcon {...iconProps} />}
      {available.contests && <ContestTabIcon {...iconProps} />}
      {available.achievements && <AchievementTabIcon {...iconProps} {...available.counts} />}
      {available.isLogged && <DepositTabIcon {...iconProps} />}
      {available.events && (
        // The lock is only this tab's icon: the tab isn't locked.
        <TabIcon {...iconProps} tab={EIframeGamePageSearchParams.EVENT_STREAM} icon="lock" label={eventStream} />
      )}
      {!isLandscape && back}
    </View>
  );
}

/**
 * Every flag requires a login, so a guest sees just the user icon and the back button.
 */
function useAvailableTabs() {
  const { activeGames } = useMultiGamesIds();
  const isLogged = useUserIsLogged();
  // The selector is memoised so that `useSelector` gets the same function until `activeGames`
  // changes.
  const tournaments = useSelector(useMemo(() => getTournamentsByGameSlugs(activeGames), [activeGames]));
  const contests = useSelector(useMemo(() => getContestsByGameSlugsSelect(activeGames), [activeGames]));
  const hasAchievements = useSelector(getIsServiceEnabledSelector(EInitDataServices.ACHIEVEMENTS));
  const hasEvents = useSelector(getIsServiceEnabledSelector(EInitDataServices.EVENT_STREAM));
  const counts = useAchievementsCountByGames(activeGames);
  // The flags must be real booleans: a bare `size` of 0 would pass through `&&` in the rail and be
  // rendered as text, which React Native doesn't allow outside a text element. Achievements need
  // only exist, so 0 achieved and 3 not achieved still show the icon.
  return {
    isLogged,
    tournaments: isLogged && tournaments.size > 0,
    contests: isLogged && Boolean(contests?.size),
    achievements: isLogged && hasAchievements && counts.achieved + counts.notAchieved > 0,
    events: isLogged && hasEvents,
    counts,
  };
}

/**
 * `landscape` comes last in the style array and overrides `rail`. It must drop the horizontal
 * padding, as 56 less twice 18 would leave 20 for icons that are 24 wide.
 */
const stylesBase = StyleSheet.create({
  rail: {
    width: '100%',
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 16,
    paddingHorizontal: 18,
    zIndex: 3,
  },
  landscape: { width: 56, height: '100%', flexDirection: 'column', paddingHorizontal: 0 },
});

const getStylesTheme = ({ colors }: Theme) => ({ rail: { backgroundColor: colors['secondary-18'] } });
