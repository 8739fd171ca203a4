import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { gameLeft } from '@/_services/games/actions';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { getContestsByGameSlugs, getTournamentsByGamesSlugs, setGameAllowedCurrenciesAction } from '../actions';

/** Asks what runs on the games on screen. */
export function useGamePage(activeGames: string[]) {
  const dispatch = useDispatch();
  const hasTournaments = useSelector(getIsServiceEnabledSelector(EInitDataServices.TOURNAMENTS));
  const hasContests = useSelector(getIsServiceEnabledSelector(EInitDataServices.CONTESTS));
  const currency = useSelector(getUserGameCurrencySelector);

  // biome-ignore lint/correctness/useExhaustiveDependencies: their amounts come in the game's currency
  useEffect(() => {
    if (!activeGames.length) return;
    if (hasTournaments) dispatch(getTournamentsByGamesSlugs(activeGames));
    if (hasContests) dispatch(getContestsByGameSlugs(activeGames));
  }, [activeGames, hasTournaments, hasContests, currency, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the next game accepts currencies of its own
  useEffect(() => () => void dispatch(setGameAllowedCurrenciesAction()), [activeGames, dispatch]);
  useEffect(() => () => void dispatch(gameLeft()), [dispatch]);
}
