import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getCasinoTopGames, getLiveDealersTopGames } from '@/_services/games/actions';
import { getTopGamesSelector, getTopGamesStatus } from '@/_services/games/selectors';
import { EGameSections } from '@/_services/games/types';
import { useFetch } from '@/core/queries/useFetch';

/** What is played most in a section; each visit asks anew. */
export function useTopGames(section: EGameSections) {
  const topGames = useSelector(useMemo(() => getTopGamesSelector(section), [section]));
  const question = section === EGameSections.CASINO ? getCasinoTopGames() : getLiveDealersTopGames();
  return { topGames, request: useFetch(useSelector(getTopGamesStatus(section)), question) };
}
