/*
 * Puts a search field and filter button above one section's games. A single `useFiltersLogic`
 * result drives it all: the field's hook, the filter menu and the results below read the same
 * object. The results come either from the category's list or from the search, and are shown as a
 * "not found" message, a failure with a retry, a preloader or the grid.
 */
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
  // `isRestored`: the player has returned to the page, and its previous search is repeated.
  const { isRestored, ...field } = useFiltersSearchGroupMobile(logic);
  const openMenu = useFilterModal(EFilterModalNames.FILTERS_MENU);
  const isFiltered = logic.filtersUrlManager.getUrl() !== '';
  return (
    <View>
      <FiltersSearchGroupMobile
        {...field}
        isFiltered={isFiltered}
        onSideButtonClick={() => openMenu({ FiltersUrlManagerContext: logic, filter: logic.category })}
      />
      <Results logic={logic} isSearch={logic.isSearch || isRestored} />
    </View>
  );
}

interface ResultsProps {
  logic: FiltersLogic;
  /**
   * Also true for a restored search, so the player sees the preloader and not the category's games
   * until its results arrive.
   */
  isSearch: boolean;
}

function Results({ logic, isSearch }: ResultsProps) {
  const { SECTION, list, gamesFromSearch, countFromSearch, searchWord, hasSearchFailed, retrySearch } = logic;
  const { filters: filtersLabel } = useGamesTranslationMessages();
  const grid = useCardGrid(SECTION);

  // `error` is only set if the search finds nothing, not if it fails.
  const isNothingFound = isSearch ? logic.error : list.count === 0;
  // A search by filters alone has no word, so the label of the filters is shown. An undefined
  // `list.count` does not count as empty, because nothing has been loaded yet.
  if (isNothingFound) return <SearchNotFound search={searchWord || filtersLabel} />;

  // `onRetry` is only set after a failure. In the grid it also stops the automatic loading of
  // further pages until the player retries.
  const shown = isSearch
    ? {
        games: gamesFromSearch,
        count: countFromSearch,
        fetchMore: logic.fetchMoreGamesForSearch,
        onRetry: hasSearchFailed ? retrySearch : undefined,
      }
    : {
        games: list.games,
        count: list.count,
        fetchMore: logic.fetchMoreGames,
        onRetry: list.status === ERequestStatus.REJECTED ? logic.fetchMoreGames : undefined,
      };

  // An empty result has already returned above, so no games means a failure or a load that has not
  // finished.
  if (shown.games.length === 0) return shown.onRetry ? <LoadingFailed retry={shown.onRetry} /> : <Preloader />;
  return (
    <InfinityGamesList
      filteredGames={shown.games}
      grid={grid}
      remoteCount={shown.count}
      fetchMoreGames={shown.fetchMore}
      onRetry={shown.onRetry}
    >
      {renderCard}
    </InfinityGamesList>
  );
}
