import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { getCasinoTopGames, getLiveDealersTopGames } from '@/_services/games/actions';
import { getTopGamesSelector, getTopGamesStatus } from '@/_services/games/selectors';
import { EGameSections } from '@/_services/games/types';
import { useFetch } from '@/core/queries/useFetch';

/** Loads and returns the most played games of a section. */
export function useTopGames(section: EGameSections) {
  const topGames = useSelector(useMemo(() => getTopGamesSelector(section), [section]));
  const query = section === EGameSections.CASINO ? getCasinoTopGames() : getLiveDealersTopGames();
  return { topGames, request: useFetch(useSelector(getTopGamesStatus(section)), query) };
}
