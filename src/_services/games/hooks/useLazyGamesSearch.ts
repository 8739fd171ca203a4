/*
 * Runs a search for one section and keeps its results in the store under `group`. `changeHandler`
 * waits for the delay, while `search`, `fetchMore` and `retry` dispatch at once. All of them end
 * in the same action, and the results come back through the selector, from which the count and the
 * flags are derived.
 */
import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDelayedCall } from '@/ui/useDelayedCall';
import { getGamesBySearch, removeGamesBySearch } from '../actions';
import { searchSelector } from '../selectors';
import type { EGameSections, GamesSearchRequest } from '../types';

export type LazyGamesRequest = Omit<GamesSearchRequest, 'section'>;

/** In ms. */
const SEARCH_DELAY = 500;

/** Debounced search by a word or by filters. Each `group` has its own results. */
export function useLazyGamesSearch(section: EGameSections, group = 'default') {
  const dispatch = useDispatch();
  const { request: unfinishedRequest, ...stored } = useSelector(
    useMemo(() => searchSelector(group, section), [group, section]),
  );
  const delayed = useDelayedCall(SEARCH_DELAY);
  // Until the first page has loaded, the store still contains the results of the previous search.
  const isFirstPageMissing = unfinishedRequest !== undefined && !unfinishedRequest.offset;
  const current = isFirstPageMissing ? { ...stored, games: [], count: undefined } : stored;
  // Games loaded for the other section. With a `count` of 100, a `loadedCount` of 60 and 45 games
  // here, it is 15, and this section's count becomes 85.
  const countOfOtherSection = current.loadedCount - current.games.length;
  // The server's `count` includes both sections.
  const count = current.count && current.count - countOfOtherSection;

  const isSearch = stored.status !== undefined;

  const search = (request: LazyGamesRequest) => dispatch(getGamesBySearch({ ...request, section }, group));

  const clearSearch = () => {
    // The waiting call goes first, or it would start a search after the results were removed.
    delayed.cancel();
    if (isSearch) dispatch(removeGamesBySearch(group));
  };

  const changeHandler = ({ value, category, filters, limit, offset = 0 }: LazyGamesRequest) => {
    if (value === '') return clearSearch();
    delayed.call(() => search({ value, category, filters, limit, offset }));
  };

  const fetchMore = (request: LazyGamesRequest) => {
    // Both numbers cover both sections, so they can be compared. An unknown count gives 0 and
    // stops further loading.
    const hasMore = current.loadedCount < (current.count ?? 0);
    // The next offset is the number of games loaded for both sections, not the length of this
    // section's list.
    if (current.status === ERequestStatus.FULFILLED && hasMore) search({ ...request, offset: current.loadedCount });
  };

  return {
    ...current,
    count,
    /** Whether nothing was found. */
    error: current.status === ERequestStatus.FULFILLED && current.games.length === 0,
    isSearch,
    isPending: isFirstPageMissing && current.status === ERequestStatus.PENDING,
    hasFailed: current.status === ERequestStatus.REJECTED,
    changeHandler,
    clearSearch,
    fetchMore,
    /** Searches without a delay. */
    search,
    // Repeats the unfinished request with its own offset, so a failed later page doesn't restart
    // the search.
    retry: () => unfinishedRequest && search(unfinishedRequest),
  };
}
