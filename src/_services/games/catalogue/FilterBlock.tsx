import { View } from 'react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { LoadingFailed, Preloader } from '@/ui/feedback';
import { EFilterModalNames, useFilterModal } from '../filters/modals';
import { type FiltersLogic, useFiltersLogic, useFiltersSearchGroupMobile } from '../hooks';
import { useGamesTranslationMessages } from '../messages';
import type { EGameSections } from '../types';
import { FiltersSearchGroupMobile } from './FiltersSearchGroupMobile';
import { InfinityGamesList } from './InfinityGamesList';
import { renderCard } from './renderCard';
import { SearchNotFound } from './SearchNotFound';
import { useCardGrid } from './useCardGrid';

/** A category's page: all of its games, or the results of a search or filters. */
export function FilterBlock({ section }: { section: EGameSections }) {
  const logic = useFiltersLogic(section);
  // `isRestored`: the player has returned to a search, whose results are loading again.
  const { isRestored, ...field } = useFiltersSearchGroupMobile(logic);
  const openMenu = useFilterModal(EFilterModalNames.FILTERS_MENU);
  const hasFilters = logic.filtersUrlManager.getUrl() !== '';
  return (
    <View>
      <FiltersSearchGroupMobile
        {...field}
        hasFilters={hasFilters}
        onSideButtonClick={() => openMenu({ FiltersUrlManagerContext: logic, filter: logic.category })}
      />
      <Results logic={logic} isSearch={logic.isSearch || isRestored} />
    </View>
  );
}

interface ResultsProps {
  logic: FiltersLogic;
  /** During a search the category's own games are not shown. */
  isSearch: boolean;
}

function Results({ logic, isSearch }: ResultsProps) {
  const { SECTION, list, gamesFromSearch, countFromSearch, error, searchWord, hasSearchFailed, retrySearch } = logic;
  const { filters: filtersLabel } = useGamesTranslationMessages();
  const grid = useCardGrid(SECTION);

  // `error` means that nothing was found. A search by filters has no search word.
  if (error || (list.count === 0 && !isSearch)) return <SearchNotFound search={searchWord || filtersLabel} />;

  // The category's games are shown until the search starts.
  const showsSearch = isSearch || gamesFromSearch.length > 0;
  const games = showsSearch ? gamesFromSearch : list.games;
  const hasListFailed = !showsSearch && list.status === ERequestStatus.REJECTED;
  const retryList = hasListFailed ? logic.fetchMoreGames : undefined;
  const onRetry = hasSearchFailed ? retrySearch : retryList;

  if (games.length === 0) return onRetry ? <LoadingFailed retry={onRetry} /> : <Preloader />;
  return (
    <InfinityGamesList
      filteredGames={games}
      grid={grid}
      remoteCount={showsSearch ? countFromSearch : list.count}
      fetchMoreGames={showsSearch ? logic.fetchMoreGamesForSearch : logic.fetchMoreGames}
      onRetry={onRetry}
    >
      {renderCard}
    </InfinityGamesList>
  );
}
