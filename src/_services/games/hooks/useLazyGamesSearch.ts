import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getGamesBySearch, removeGamesBySearch } from '@/_services/games/actions';
import { searchSelector } from '@/_services/games/selectors';
import type { EGameSections, GamesSearchRequest } from '@/_services/games/types';
import { useDelayedCall } from '@/ui/useDelayedCall';

export type LazyGamesRequest = Omit<GamesSearchRequest, 'section'>;

const SEARCH_DELAY = 500;

/** A group's results in a section, and the search that begins when the player pauses. An empty word ends it at once. */
export function useLazyGamesSearch(section: EGameSections, group = 'default') {
  const dispatch = useDispatch();
  const found = useSelector(useMemo(() => searchSelector(group, section), [group, section]));
  const delayed = useDelayedCall(SEARCH_DELAY);

  const clearSearch = () => {
    delayed.cancel();
    // A search without a word has an empty one, also while it waits for its answer.
    const isUsed = found.searchWord !== undefined || found.count || found.error || found.games.length > 0;
    if (isUsed) dispatch(removeGamesBySearch(group));
  };

  const changeHandler = ({ value, category, filters, limit, offset = 0 }: LazyGamesRequest) => {
    if (value === '') return clearSearch();
    const request = { value, category, filters, limit, offset, section };
    delayed.call(() => dispatch(getGamesBySearch(request, group)));
  };

  return { ...found, changeHandler, clearSearch };
}
