import { useEffectEvent, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useFetch, useFetchOnce } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go } from '@/core/routing/history';
import { useRouteParams } from '@/core/routing/params';
import { useEffectOn } from '@/core/useEffectOn';
import { getGamesBySection } from '../actions';
import { FiltersUrlManager } from '../filters/FiltersUrlManager';
import { getDataLanguage, getFilterGamesBySectionSelector } from '../selectors';
import { EGameSections, ESearchGroupNames } from '../types';
import { type LazyGamesRequest, useLazyGamesSearch } from './useLazyGamesSearch';

const GAMES_CHUNK_COUNT = 60;
const LAST_PLAYED = 'last-played';

const { CASINO, LIVEDEALERS } = EGameSections;
const searchGroups = {
  [CASINO]: ESearchGroupNames.GAMES_SEARCH_CASINO,
  [LIVEDEALERS]: ESearchGroupNames.GAMES_SEARCH_LIVEDEALERS,
};

const categoryPaths = { [CASINO]: '/casino', [LIVEDEALERS]: '/live-casino' };

/** State of a category's page: its games, the search in both sections, and the filters. */
export function useFiltersLogic(section: EGameSections) {
  const dispatch = useDispatch();
  const lang = useSelector(getDataLanguage);
  const { filter: category = '', '*': filtersPath = '' } = useRouteParams();
  const filtersUrlManager = useMemo(() => new FiltersUrlManager(filtersPath), [filtersPath]);
  const hasFilters = filtersUrlManager.getUrl() !== '';

  const otherSection = section === CASINO ? LIVEDEALERS : CASINO;
  const ownSearch = useLazyGamesSearch(section, searchGroups[section]);
  const otherSearch = useLazyGamesSearch(otherSection, searchGroups[otherSection]);
  /** Searches both sections after a delay. */
  const changeHandler = (request: LazyGamesRequest) => {
    if (request.value === '' && hasFilters) applyFilters();
    else ownSearch.changeHandler(request);
    otherSearch.changeHandler(request);
  };
  const search = (request: LazyGamesRequest) => {
    ownSearch.search(request);
    otherSearch.search(request);
  };
  const applyFilters = () =>
    ownSearch.changeHandler({
      category,
      filters: filtersUrlManager.getDataAsObjectFromMap(),
      limit: GAMES_CHUNK_COUNT,
    });

  const list = useSelector(useMemo(() => getFilterGamesBySectionSelector({ section, category }), [section, category]));
  const getPage = (offset?: number) =>
    getGamesBySection({ section, category: [category], limit: GAMES_CHUNK_COUNT, offset });
  // Last played games are loaded on each visit, other categories only once.
  const isLastPlayed = category === LAST_PLAYED;
  useFetch(list.status, isLastPlayed ? getPage() : undefined);
  useFetchOnce(list.games.length ? list.status : ERequestStatus.INIT, isLastPlayed ? undefined : getPage());

  const clearSearches = useEffectEvent(() => {
    ownSearch.clearSearch();
    otherSearch.clearSearch();
  });
  useEffectOn(() => {
    clearSearches();
    return () => clearSearches();
  }, category);

  const searchByFilters = () => {
    if (hasFilters) applyFilters();
    else if (!ownSearch.searchWord) clearSearches();
  };
  // A change of language removes all games from the store, so the search by filters is repeated.
  useEffectOn(searchByFilters, category, filtersPath, lang);

  // A search by word ignores the filters, so it removes them from the URL.
  const removeFilters = () => {
    if (ownSearch.searchWord && hasFilters) go(`${categoryPaths[section]}/${category}`);
  };
  useEffectOn(removeFilters, ownSearch.searchWord);

  const fetchMoreGames = () => {
    const offset = list.games.length;
    const hasMore = list.count === undefined || offset < list.count;
    if (list.status !== ERequestStatus.PENDING && hasMore) dispatch(getPage(offset));
  };

  const fetchMoreGamesForSearch = () =>
    ownSearch.fetchMore({
      // A search by word covers all categories.
      category: ownSearch.searchWord ? undefined : category,
      filters: filtersUrlManager.getDataAsObjectFromMap(),
      limit: GAMES_CHUNK_COUNT,
      value: ownSearch.searchWord || undefined,
    });

  return {
    SECTION: section,
    SEARCH_GROUP_NAME: searchGroups[section],
    GAMES_CHUNK_COUNT,
    filtersUrlManager,
    category,
    list,
    searchWord: ownSearch.searchWord,
    gamesFromSearch: ownSearch.games,
    countFromSearch: ownSearch.count,
    error: ownSearch.error,
    /** Whether to show the games found by word or by filters instead of `list`. */
    isSearch: hasFilters || ownSearch.isSearch,
    hasSearchFailed: ownSearch.hasFailed,
    retrySearch: ownSearch.retry,
    changeHandler,
    /** Like `changeHandler`, but without a delay. */
    search,
    fetchMoreGames,
    fetchMoreGamesForSearch,
  };
}

export type FiltersLogic = ReturnType<typeof useFiltersLogic>;
