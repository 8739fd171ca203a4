import { useContext, useDeferredValue, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getUserStatusesAction } from '@/_services/user/actions';
import { getUserStatusesSelector, getUserStatusesStatusSelector } from '@/_services/user/selectors';
import { EInitDataServices } from '@/core/init-data/enums';
import { getInitDataMediaUrlSelector, getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { usePickByLang } from '@/core/language/usePickByLang';
import { parseImage } from '@/core/media/mediaParseHelpers';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useHistoryState } from '@/core/routing/useHistoryState';
import { AsyncContent } from '@/ui/feedback';
import { HorizontalScroll } from '@/ui/scroll/HorizontalScroll';
import { ScrollContext } from '@/ui/scroll/ScrollContext';
import { TabPane, Tabs } from '@/ui/tabs';
import { Link, Typography } from '@/ui/typography';
import { getAllAchievements } from '../actions';
import { useAchievementsMessages } from '../messages';
import { getAchievementsStatusSelector, getGameNames, getGamesAchievements, getMonthLifetimeCount } from '../selectors';
import { AchievementElement } from './AchievementElement';
import { AchievementGames, type AchievementPeriod } from './AchievementGames';
import { AchievementGeneral } from './AchievementGeneral';

export function AchievementsPage() {
  const page = useRef<View>(null);
  const { scrollToElement } = useContext(ScrollContext);
  const messages = useAchievementsMessages();
  const { isVipProgramEnabled, acquiredAchievement, totalAchievements, status, retry, isBlank, showsGames } =
    useAchievements();
  const [period, setPeriod] = useHistoryState<AchievementPeriod>('period', 'monthly');

  const renderTab = (index: number, id: AchievementPeriod, title: string, count: number) => (
    <TabPane
      index={index}
      text={`${title} (${count}/${totalAchievements})`}
      active={period === id}
      onChange={() => setPeriod(id)}
    />
  );
  return (
    <AsyncContent status={status} retry={retry} isBlank={isBlank}>
      <View ref={page}>
        {isVipProgramEnabled && <AchievementStatuses />}
        <Heading text={messages.generalAchievements} />
        <AchievementGeneral />
        <Tabs style={stylesBase.tabs}>
          {renderTab(0, 'monthly', messages.monthlyAchievements, acquiredAchievement.month)}
          {/* "general" is the lifetime period. */}
          {renderTab(1, 'general', messages.lifetimeAchievements, acquiredAchievement.lifetime)}
        </Tabs>
        {showsGames && <AchievementGames type={period} />}
        <Link align="center" kind="brand-color-3-500" onPress={() => scrollToElement(page.current)}>
          {messages.topOfPage}
        </Link>
      </View>
    </AsyncContent>
  );
}

/** If the VIP statuses fail to load, the page is shown without them. */
function useAchievements() {
  const isVipProgramEnabled = useSelector(getIsServiceEnabledSelector(EInitDataServices.VIP));
  const achievements = useFetch(useSelector(getAchievementsStatusSelector), getAllAchievements());
  const statuses = useFetch(
    useSelector(getUserStatusesStatusSelector),
    isVipProgramEnabled ? getUserStatusesAction() : undefined,
  );
  const acquiredAchievement = useSelector(useMemo(getMonthLifetimeCount, []));
  const totalAchievements = useSelector(useMemo(getGamesAchievements, [])).length;

  // Without the VIP programme nothing is fetched, and `useFetch` returns "fulfilled".
  const areStatusesPending = [ERequestStatus.INIT, ERequestStatus.PENDING].includes(statuses.status);
  const status =
    achievements.status === ERequestStatus.FULFILLED && areStatusesPending
      ? ERequestStatus.PENDING
      : achievements.status;

  // A refetch keeps a loaded page visible, and with it the scroll position.
  const hasGames = useSelector(getGameNames).length > 0;
  const hasStatuses = !!useSelector(getUserStatusesSelector) || !isVipProgramEnabled;
  return {
    isVipProgramEnabled,
    acquiredAchievement,
    totalAchievements,
    status,
    isBlank: status !== ERequestStatus.FULFILLED && !(hasGames && hasStatuses),
    retry: achievements.retry,
    // The first screenful shows before the games below it are rendered.
    showsGames: useDeferredValue(hasGames),
  };
}

function AchievementStatuses() {
  const statuses = useSelector(getUserStatusesSelector);
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const pick = usePickByLang();
  const { statuses: title } = useAchievementsMessages();
  if (!statuses?.length) return null;
  return (
    <>
      <Heading text={title} />
      <HorizontalScroll>
        {statuses.map(({ slug, name, active_icon_id }) => (
          <View key={slug} style={stylesBase.slot}>
            <AchievementElement
              image={parseImage(active_icon_id, '200x200', mediaUrl).original}
              description={pick(name)}
            />
          </View>
        ))}
      </HorizontalScroll>
    </>
  );
}

const Heading = ({ text }: { text: string }) => (
  <Typography role="heading" size="xl" kind="primary-1-600" style={stylesBase.heading}>
    {text}
  </Typography>
);

const stylesBase = StyleSheet.create({
  heading: { marginTop: 26, marginBottom: 16, marginHorizontal: 8 },
  tabs: { marginTop: 32 },
  slot: { marginHorizontal: 8 },
});
