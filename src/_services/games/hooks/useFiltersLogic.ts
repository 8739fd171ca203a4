import { useEffect, useEffectEvent, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useLang } from '@/core/language/hooks';
import { useFetch, useFetchOnce } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go } from '@/core/routing/history';
import { useRouteParams } from '@/core/routing/params';
import { useOnChange } from '@/core/useOnChange';
import { getGamesBySection } from '../actions';
import { FiltersUrlManager } from '../filters/FiltersUrlManager';
import { getFilterGamesBySectionSelector } from '../selectors';
import { EGameSections, ESearchGroupNames } from '../types';
import { type LazyGamesRequest, useLazyGamesSearch } from './useLazyGamesSearch';

const GAMES_CHUNK_COUNT = 60;
const LAST_PLAYED = 'last-played';

const { CASINO, LIVEDEALERS } = EGameSections;
const GROUPS = {
  [CASINO]: ESearchGroupNames.GAMES_SEARCH_CASINO,
  [LIVEDEALERS]: ESearchGroupNames.GAMES_SEARCH_LIVEDEALERS,
};

const categoryPaths = { [CASINO]: '/casino', [LIVEDEALERS]: '/live-casino' };

/** State of a category's page: its games, the search in both sections, and the filters, which are stored in the URL. */
export function useFiltersLogic(SECTION: EGameSections) {
  const dispatch = useDispatch();
  const lang = useLang();
  const { filter: category = '', '*': tail = '' } = useRouteParams();
  const filtersUrlManager = useMemo(() => new FiltersUrlManager(tail), [tail]);
  const hasFilters = filtersUrlManager.getUrl() !== '';

  const otherSection = SECTION === CASINO ? LIVEDEALERS : CASINO;
  const own = useLazyGamesSearch(SECTION, GROUPS[SECTION]);
  const other = useLazyGamesSearch(otherSection, GROUPS[otherSection]);
  const changeHandler = (request: LazyGamesRequest) => {
    if (request.value === '' && hasFilters) applyFilters();
    else own.changeHandler(request);
    other.changeHandler(request);
  };
  const search = (request: LazyGamesRequest) => {
    own.search(request);
    other.search(request);
  };
  const applyFilters = () =>
    own.changeHandler({
      category,
      filters: filtersUrlManager.getDataAsObjectFromMap(),
      limit: GAMES_CHUNK_COUNT,
    });

  const list = useSelector(
    useMemo(() => getFilterGamesBySectionSelector({ section: SECTION, category }), [SECTION, category]),
  );
  const getPage = (offset?: number) =>
    getGamesBySection({ section: SECTION, category: [category], limit: GAMES_CHUNK_COUNT, offset });
  // The last played games are loaded on each visit, all others once.
  const isLastPlayed = category === LAST_PLAYED;
  useFetch(list.status, isLastPlayed ? getPage() : undefined);
  useFetchOnce(list.status, isLastPlayed ? undefined : getPage());

  const clearSearches = useEffectEvent(() => {
    own.clearSearch();
    other.clearSearch();
  });
  useOnChange(() => {
    clearSearches();
    return () => clearSearches();
  }, category);

  const searchByFilters = () => {
    if (hasFilters) applyFilters();
    else if (!own.searchWord) clearSearches();
  };
  // A change of language removes the results.
  useOnChange(searchByFilters, category, tail, lang);

  const removeFilters = useEffectEvent(() => {
    if (hasFilters) go(`${categoryPaths[SECTION]}/${category}`);
  });
  useEffect(() => {
    if (own.searchWord) removeFilters();
  }, [own.searchWord]);

  const fetchMoreGames = () => {
    const offset = list.games.length;
    if (list.status !== ERequestStatus.PENDING && offset < (list.count ?? 1)) dispatch(getPage(offset));
  };

  const fetchMoreGamesForSearch = () =>
    own.fetchMore({
      category: own.searchWord ? undefined : category,
      filters: filtersUrlManager.getDataAsObjectFromMap(),
      limit: GAMES_CHUNK_COUNT,
      value: own.searchWord || undefined,
    });

  return {
    SECTION,
    SEARCH_GROUP_NAME: GROUPS[SECTION],
    GAMES_CHUNK_COUNT,
    filtersUrlManager,
    category,
    /** Games of the category, shown while there is no search. */
    list,
    searchWord: own.searchWord,
    gamesFromSearch: own.games,
    countFromSearch: own.count,
    error: own.error,
    isSearch: hasFilters || own.isSearch,
    hasSearchFailed: own.hasFailed,
    retrySearch: own.retry,
    changeHandler,
    /** Like `changeHandler`, but without a delay. */
    search,
    fetchMoreGames,
    fetchMoreGamesForSearch,
  };
}

export type FiltersLogic = ReturnType<typeof useFiltersLogic>;
