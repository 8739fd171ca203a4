import { useDispatch, useSelector } from 'react-redux';
import { getIsMobileSelector } from '@/core/init-data/selectors';
import { useDelayedCall } from '@/ui/useDelayedCall';
import { cancelSearchCall } from '../actions';
import { EGameSections, ESearchGroupNames } from '../types';
import { useLazyGamesSearch } from './useLazyGamesSearch';

const PAGE_SIZE = 60;
const MOBILE_CASINO_PAGE_SIZE = 40;
/** In ms. Must be shorter than `SEARCH_DELAY` in `useLazyGamesSearch.ts`, so that the new search isn't cancelled. */
const CANCEL_DELAY = 300;

/** Call `cancelSearch` on each change of the text. It cancels the old searches shortly before the new ones start. */
export function useCancelSearch() {
  const dispatch = useDispatch();
  const delayed = useDelayedCall(CANCEL_DELAY);
  return { cancelSearch: () => delayed.call(() => dispatch(cancelSearchCall())) };
}

export function useGamesSearch() {
  const casino = useLazyGamesSearch(EGameSections.CASINO, ESearchGroupNames.GAMES_SEARCH_CASINO);
  const livedealers = useLazyGamesSearch(EGameSections.LIVEDEALERS, ESearchGroupNames.GAMES_SEARCH_LIVEDEALERS);
  const casinoPageSize = useSelector(getIsMobileSelector) ? MOBILE_CASINO_PAGE_SIZE : PAGE_SIZE;
  // Both sections have the same search word.
  const value = casino.searchWord;

  return {
    casinoGamesFromSearch: casino.games,
    casinoCountFromSearch: casino.count,
    casinoSearchWord: casino.searchWord,
    casinoError: casino.error,
    isCasinoPending: casino.isPending,
    hasCasinoFailed: casino.hasFailed,
    livedealersGamesFromSearch: livedealers.games,
    livedealersCountFromSearch: livedealers.count,
    livedealersError: livedealers.error,
    isLivedealersPending: livedealers.isPending,
    hasLivedealersFailed: livedealers.hasFailed,
    fetchMoreCasinoGames: () => casino.fetchMore({ limit: casinoPageSize, value }),
    fetchMoreLivedealersGames: () => livedealers.fetchMore({ limit: PAGE_SIZE, value }),
    retryCasino: casino.retry,
    retryLivedealers: livedealers.retry,
  };
}
