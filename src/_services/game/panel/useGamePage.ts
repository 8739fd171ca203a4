/*
 * Ties the loading of data to the games on screen. The first fetches depend on which services are
 * enabled and on whether a game is open. After that, selectors read the time of the next change
 * from the store and hand it to the refetch hooks, whose responses update the store in turn.
 * Clean-up actions are dispatched when the route's game changes and when the page unmounts.
 */
import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getContestsByGameSlugs } from '@/_services/contests/actions';
import { getNotificationStrip } from '@/_services/event-stream/actions';
import { gameLeft } from '@/_services/games/actions';
import { useRefetchOnRoundChange } from '@/_services/promotions/useRefetchOnRoundChange';
import { getTournamentsByGamesSlugs } from '@/_services/tournaments/actions';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useSilentFetch } from '@/core/queries/useFetch';
import { useRouteParams } from '@/core/routing/params';
import { useEffectOn } from '@/core/useEffectOn';
import { setGameAllowedCurrenciesAction } from '../actions';
import { getNextContestChange, getNextTournamentChange } from '../selectors';

/** Loads what the sidebar shows, and loads tournaments and contests again when one starts or ends. */
export function useGamePage(activeGames: string[]) {
  const dispatch = useDispatch();
  const hasTournaments = useSelector(getIsServiceEnabledSelector(EInitDataServices.TOURNAMENTS));
  const hasContests = useSelector(getIsServiceEnabledSelector(EInitDataServices.CONTESTS));
  const hasEvents = useSelector(getIsServiceEnabledSelector(EInitDataServices.EVENT_STREAM));
  const hasGames = activeGames.length > 0;
  // Hooks can't be called conditionally, so a disabled service or an empty list of games is
  // expressed by passing `undefined` instead of an action.
  useSilentFetch(hasEvents ? getNotificationStrip() : undefined);
  useSilentFetch(hasGames && hasTournaments ? getTournamentsByGamesSlugs(activeGames) : undefined);
  useSilentFetch(hasGames && hasContests ? getContestsByGameSlugs(activeGames) : undefined);

  // `getNextTournamentChange` builds a selector for the given games, and `useMemo` keeps that
  // selector until the array changes. Callers should therefore pass a memoized array, as
  // `useMultiGamesIds` returns.
  const nextTournamentChange = useSelector(useMemo(() => getNextTournamentChange(activeGames), [activeGames]));
  const nextContestChange = useSelector(useMemo(() => getNextContestChange(activeGames), [activeGames]));
  useRefetchOnRoundChange({ nextStateCounter: nextTournamentChange }, getTournamentsByGamesSlugs(activeGames));
  useRefetchOnRoundChange({ nextStateCounter: nextContestChange }, getContestsByGameSlugs(activeGames));

  // Both effects below do nothing when they start and only return a clean-up. The first is tied to
  // `gid`, the second to the whole life of the page.
  const { gid } = useRouteParams();
  // The next game may allow other currencies.
  useEffectOn(() => () => dispatch(setGameAllowedCurrenciesAction()), gid);
  // Refetches the last played games.
  useEffect(() => () => void dispatch(gameLeft()), [dispatch]);
}
