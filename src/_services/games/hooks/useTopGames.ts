/*
 * Selects a section's top games and hands their load status, together with the matching request,
 * to `useFetch`.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useFetch } from '@/core/queries/useFetch';
import { getCasinoTopGames, getLiveDealersTopGames } from '../actions';
import { getTopGamesSelector, getTopGamesStatus } from '../selectors';
import { EGameSections } from '../types';

/** Loads and returns the most played games of a section. */
export function useTopGames(section: EGameSections) {
  const topGames = useSelector(useMemo(() => getTopGamesSelector(section), [section]));
  // Every section other than `CASINO` gets the request for live dealers.
  const query = section === EGameSections.CASINO ? getCasinoTopGames() : getLiveDealersTopGames();
  return { topGames, request: useFetch(useSelector(getTopGamesStatus(section)), query) };
}
