import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getCasinoTopGames, getLiveDealersTopGames } from '@/_services/games/actions';
import { getTopGamesSelector, getTopGamesStatus } from '@/_services/games/selectors';
import { EGameSections } from '@/_services/games/types';
import { useAskAnew } from '@/core/redux/useAsk';

/** What is played most in a section; each visit asks anew. */
export function useTopGames(section: EGameSections) {
  const dispatch = useDispatch();
  const topGames = useSelector(useMemo(() => getTopGamesSelector(section), [section]));
  const load = () => dispatch(section === EGameSections.CASINO ? getCasinoTopGames() : getLiveDealersTopGames());
  return { topGames, request: useAskAnew(useSelector(getTopGamesStatus(section)), load) };
}
