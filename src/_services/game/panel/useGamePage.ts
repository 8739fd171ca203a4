import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getContestsByGameSlugs } from '@/_services/contests/actions';
import { gameLeft } from '@/_services/games/actions';
import { getTournamentsByGamesSlugs } from '@/_services/tournaments/actions';
import { getReader } from '@/_services/user/selectors';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useRouteParams } from '@/core/routing/params';
import { useOnChange } from '@/core/useOnChange';
import { setGameAllowedCurrenciesAction } from '../actions';

/** Asks what runs on the games on screen. */
export function useGamePage(activeGames: string[]) {
  const dispatch = useDispatch();
  const hasTournaments = useSelector(getIsServiceEnabledSelector(EInitDataServices.TOURNAMENTS));
  const hasContests = useSelector(getIsServiceEnabledSelector(EInitDataServices.CONTESTS));
  const reader = useSelector(getReader);

  const ask = () => {
    if (!activeGames.length) return;
    if (hasTournaments) dispatch(getTournamentsByGamesSlugs(activeGames));
    if (hasContests) dispatch(getContestsByGameSlugs(activeGames));
  };
  // They go with whom they were for.
  useOnChange(ask, activeGames, hasTournaments, hasContests, reader);

  // The next game accepts currencies of its own.
  useOnChange(() => () => dispatch(setGameAllowedCurrenciesAction()), useRouteParams().gid);
  useEffect(() => () => void dispatch(gameLeft()), [dispatch]);
}
