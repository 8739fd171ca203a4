import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getGamesBySearch, removeGamesBySearch } from '@/_services/games/actions';
import { searchSelector } from '@/_services/games/selectors';
import type { EGameSections, GamesSearchRequest } from '@/_services/games/types';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDelayedCall } from '@/ui/useDelayedCall';

export type LazyGamesRequest = Omit<GamesSearchRequest, 'section'>;

const SEARCH_DELAY = 500;

/** A group's results in a section, and the search that begins when the player pauses. An empty word ends it at once. */
export function useLazyGamesSearch(section: EGameSections, group = 'default') {
  const dispatch = useDispatch();
  const { request: lastRequest, ...held } = useSelector(
    useMemo(() => searchSelector(group, section), [group, section]),
  );
  const delayed = useDelayedCall(SEARCH_DELAY);
  // Until the first page is there, the group still holds what was found before it.
  const isOutdated = lastRequest && !lastRequest.offset;
  const found = isOutdated ? { ...held, games: [], count: undefined } : held;

  const search = (request: LazyGamesRequest) => dispatch(getGamesBySearch({ ...request, section }, group));

  const clearSearch = () => {
    delayed.cancel();
    // A search without a word has an empty one, also while it waits for its answer.
    const isUsed = held.searchWord !== undefined || held.count || held.error || held.games.length > 0;
    if (isUsed) dispatch(removeGamesBySearch(group));
  };

  const changeHandler = ({ value, category, filters, limit, offset = 0 }: LazyGamesRequest) => {
    if (value === '') return clearSearch();
    delayed.call(() => search({ value, category, filters, limit, offset }));
  };

  /** Asks for the page after those that are there, unless it is on its way. */
  const fetchMore = (request: LazyGamesRequest) => {
    const offset = found.games.length;
    if (found.status === ERequestStatus.FULFILLED && offset < (found.count ?? 0)) search({ ...request, offset });
  };

  return {
    ...found,
    /** Something is looked for, by a word or by filters: nothing else may stand for its results. */
    isSearch: found.status !== undefined,
    /** The first results are on their way. */
    isPending: Boolean(isOutdated) && found.status === ERequestStatus.PENDING,
    hasFailed: found.status === ERequestStatus.REJECTED,
    changeHandler,
    clearSearch,
    fetchMore,
    /** Begins without a pause. */
    search,
    retry: () => lastRequest && search(lastRequest),
  };
}
