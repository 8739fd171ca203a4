import { View } from 'react-native';
import { EFilterModalNames, useFilterModal } from '@/_services/games/filters/modals';
import { type FiltersLogic, useFiltersLogic, useFiltersSearchGroupMobile } from '@/_services/games/hooks';
import { useGamesTranslationMessages } from '@/_services/games/messages';
import type { EGameSections } from '@/_services/games/types';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { LoadingFailed, Preloader } from '@/ui/feedback';
import { drawCard } from './drawCard';
import { FiltersSearchGroupMobile } from './FiltersSearchGroupMobile';
import { InfinityGamesList } from './InfinityGamesList';
import { SearchNotFound } from './SearchNotFound';
import { useCardGrid } from './useCardGrid';

/** A category's page: all of its games, or what a word or the chosen filters find. */
export function FilterBlock({ section }: { section: EGameSections }) {
  const logic = useFiltersLogic(section);
  const { isBack, ...field } = useFiltersSearchGroupMobile(logic);
  const openMenu = useFilterModal(EFilterModalNames.FILTERS_MENU);
  const hasFilters = logic.filtersUrlManager.getUrl() !== '';
  return (
    <View>
      <FiltersSearchGroupMobile
        {...field}
        hasFilters={hasFilters}
        onSideButtonClick={() => openMenu({ FiltersUrlManagerContext: logic, filter: logic.category })}
      />
      <Results logic={logic} isSearch={logic.isSearch || isBack} />
    </View>
  );
}

interface ResultsProps {
  logic: FiltersLogic;
  /** The category's own games never stand for what is looked for. */
  isSearch: boolean;
}

function Results({ logic, isSearch }: ResultsProps) {
  const { SECTION, list, gamesFromSearch, countFromSearch, error, searchWord, hasSearchFailed, retrySearch } = logic;
  const { filters } = useGamesTranslationMessages();
  const grid = useCardGrid(SECTION);

  if (error || (list.count === 0 && !isSearch)) return <SearchNotFound search={searchWord || filters} />;

  // The category stays until the player pauses in typing.
  const hasFound = gamesFromSearch.length > 0;
  const games = hasFound || isSearch ? gamesFromSearch : list.games;
  const hasFailed = hasSearchFailed || (!hasFound && !isSearch && list.status === ERequestStatus.REJECTED);
  const onRetry = hasFailed ? (hasSearchFailed ? retrySearch : logic.fetchMoreGames) : undefined;

  if (games.length === 0) return onRetry ? <LoadingFailed retry={onRetry} /> : <Preloader />;
  return (
    <InfinityGamesList
      filteredGames={games}
      grid={grid}
      remoteCount={hasFound ? countFromSearch : list.count}
      fetchMoreGames={hasFound ? logic.fetchMoreGamesForSearch : logic.fetchMoreGames}
      onRetry={onRetry}
    >
      {drawCard}
    </InfinityGamesList>
  );
}
