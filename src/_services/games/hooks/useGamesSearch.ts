import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { cancelSearchCall } from '@/_services/games/actions';
import { EGameSections, ESearchGroupNames } from '@/_services/games/types';
import { getIsMobileSelector } from '@/core/init-data/selectors';
import { useDelayedCall } from '@/ui/useDelayedCall';
import { useLazyGamesSearch } from './useLazyGamesSearch';

const PAGE = 60;
const MOBILE_PAGE = 40;
const CANCEL_DELAY = 300;

/** Drops the searches that still wait for their answers, once the player has typed on and paused. */
export function useCancelSearch() {
  const dispatch = useDispatch();
  const delayed = useDelayedCall(CANCEL_DELAY);
  return { cancelSearch: () => delayed.call(() => dispatch(cancelSearchCall())) };
}

/** What one word finds in both sections, and the ways to ask for more of each. */
export function useGamesSearch() {
  const casino = useLazyGamesSearch(EGameSections.CASINO, ESearchGroupNames.GAMES_SEARCH_CASINO);
  const livedealers = useLazyGamesSearch(EGameSections.LIVEDEALERS, ESearchGroupNames.GAMES_SEARCH_LIVEDEALERS);
  const casinoPage = useSelector(getIsMobileSelector) ? MOBILE_PAGE : PAGE;
  const value = casino.searchWord;

  // A list that is scrolled to its end tells so many times.
  const askedFor = useRef({ casino: '', livedealers: '' });
  const fetchMore = (section: EGameSections, limit: number) => {
    const { games, count = 0, changeHandler } = section === EGameSections.CASINO ? casino : livedealers;
    const place = `${value} ${games.length}`;
    if (games.length >= count || askedFor.current[section] === place) return;
    askedFor.current[section] = place;
    changeHandler({ limit, offset: games.length, value });
  };

  return {
    casinoGamesFromSearch: casino.games,
    casinoCountFromSearch: casino.count,
    casinoSearchWord: casino.searchWord,
    casinoError: casino.error,
    livedealersGamesFromSearch: livedealers.games,
    livedealersCountFromSearch: livedealers.count,
    livedealersError: livedealers.error,
    fetchMoreCasinoGames: () => fetchMore(EGameSections.CASINO, casinoPage),
    fetchMoreLivedealersGames: () => fetchMore(EGameSections.LIVEDEALERS, PAGE),
  };
}
