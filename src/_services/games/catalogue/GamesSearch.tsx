/*
 * Shows the casino and live results of one search as two lists in a column. States that concern
 * both come first: nothing found, then a shared preloader or failure while neither section has
 * games. After that each section is handled separately, so one can show its grid while the other
 * is loading or offers a retry.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { LoadingFailed, Preloader } from '@/ui/feedback';
import { useGamesSearch } from '../hooks';
import { useGamesTranslationMessages } from '../messages';
import { EGameSections } from '../types';
import { InfinityGamesList } from './InfinityGamesList';
import { renderCard } from './renderCard';
import { SearchNotFound } from './SearchNotFound';
import { useCardGrid } from './useCardGrid';

const { CASINO, LIVEDEALERS } = EGameSections;

/** Search results of both sections. */
export function GamesSearch({ reversed = false }: { reversed?: boolean }) {
  const search = useGamesSearch();
  const { filters } = useGamesTranslationMessages();
  // Both hooks have to run before the early returns below, so that their order is the same in
  // every render.
  const grids = { [CASINO]: useCardGrid(CASINO), [LIVEDEALERS]: useCardGrid(LIVEDEALERS) };

  // `error` means that nothing was found, not that the request has failed.
  if (search.casinoError && search.livedealersError) {
    return <SearchNotFound search={search.casinoSearchWord || filters} />;
  }

  const lists = [
    {
      section: CASINO,
      filteredGames: search.casinoGamesFromSearch,
      remoteCount: search.casinoCountFromSearch,
      fetchMoreGames: search.fetchMoreCasinoGames,
      isPending: search.isCasinoPending,
      onRetry: search.hasCasinoFailed ? search.retryCasino : undefined,
    },
    {
      section: LIVEDEALERS,
      filteredGames: search.livedealersGamesFromSearch,
      remoteCount: search.livedealersCountFromSearch,
      fetchMoreGames: search.fetchMoreLivedealersGames,
      isPending: search.isLivedealersPending,
      onRetry: search.hasLivedealersFailed ? search.retryLivedealers : undefined,
    },
  ];
  if (lists.every(({ filteredGames }) => filteredGames.length === 0)) {
    // Sections without a failure add nothing. If casino failed and live found nothing, this holds
    // one retry, and only casino is requested again.
    const retries = lists.flatMap(({ onRetry }) => onRetry ?? []);
    // If nothing has failed, the search is running or about to start.
    if (retries.length === 0 || lists.some(({ isPending }) => isPending)) return <Preloader />;
    return <LoadingFailed retry={() => retries.forEach((retry) => void retry())} />;
  }

  return (
    <View style={[stylesBase.lists, reversed && stylesBase.reversed]}>
      {lists.map(({ section, isPending, ...list }) => {
        // Games that are already loaded stay visible during a further load or after a failure. The
        // grid then gets `onRetry` with the other props and shows the retry below them.
        if (list.filteredGames.length > 0) {
          return (
            <InfinityGamesList key={section} {...list} grid={grids[section]}>
              {renderCard}
            </InfinityGamesList>
          );
        }
        if (isPending) return <Preloader key={section} />;
        // A section that found nothing while the other has games renders nothing.
        return list.onRetry && <LoadingFailed key={section} retry={list.onRetry} />;
      })}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  // Lets the first list push the second one down. Otherwise the browser would scroll to keep the second one in place.
  lists: { overflowAnchor: 'none' } as ViewStyle,
  reversed: { flexDirection: 'column-reverse' },
});
