/*
 * Renders one category of games as a collapsible section with a header, optional description and
 * card grid. The parent owns the state: it passes `isOpen`, the loaded games and the search
 * results, and gets control back through `onToggle` and `fetchNext`. While the section is open and
 * shows fewer games than `count`, the end of the list holds a spinner that asks for the next page
 * once it becomes visible. After a rejected request, a retry takes the spinner's place.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { CARD_MEDIA_INFO_HEIGHT } from '@/ui/card';
import { LoadingFailed, Spinner } from '@/ui/feedback';
import { Typography } from '@/ui/typography';
import { VisibleWrapper } from '../../cards/VisibleWrapper';
import { InfinityGamesList } from '../../catalogue/InfinityGamesList';
import { SearchNotFound } from '../../catalogue/SearchNotFound';
import { useCardGrid } from '../../catalogue/useCardGrid';
import { type CasinoGame, EGameSections, type LiveDealersGame } from '../../types';
import type { ContributionCategory } from '../categories';
import { AnimatedArrow } from './AnimatedArrow';
import { ContributionCard } from './ContributionCard';

type Game = CasinoGame | LiveDealersGame;

interface ContributionSectionProps extends ContributionCategory {
  /**
   * May be missing before the first page has arrived; the section then shows its header without a
   * list.
   */
  loaded?: Game[];
  /** Number of games on the server. */
  count?: number;
  /**
   * Called by the spinner when it becomes visible and by the retry after a failure.
   */
  fetchNext: () => void;
  nextStatus?: ERequestStatus;
  /**
   * Replaces `loaded` while `searchWord` isn't empty.
   */
  found?: Game[];
  searchWord: string;
  isOpen: boolean;
  onToggle: () => void;
}

export function ContributionSection({
  type,
  title,
  categoryInfo,
  loaded = [],
  count = 0,
  fetchNext,
  nextStatus,
  found = [],
  searchWord,
  isOpen,
  onToggle,
}: ContributionSectionProps) {
  const isCasino = type === EGameSections.CASINO;
  // Casino games have two columns even on the narrowest phone.
  const cards = useCardGrid(type, isCasino ? 2 : 1);
  // Casino cards show the percentages below the picture, live tables inside it.
  const grid = isCasino ? { ...cards, height: cards.height + CARD_MEDIA_INFO_HEIGHT } : cards;
  // A search without results must not fall back to `loaded`, or `SearchNotFound` would never
  // appear. With 40 games shown and a `count` of 95, the spinner stays below the list; at 95 it
  // disappears.
  const games = searchWord ? found : loaded;
  return (
    <View style={stylesBase.section}>
      <Pressable accessibilityRole="button" aria-expanded={isOpen} onPress={onToggle} style={stylesBase.header}>
        <Typography size="lg" strong>
          {title}
        </Typography>
        <AnimatedArrow isOpen={isOpen} />
      </Pressable>
      {isOpen && categoryInfo && (
        <Typography size="sm" kind="primary-1-400" align="center">
          {categoryInfo}
        </Typography>
      )}
      {isOpen && searchWord && games.length === 0 && <SearchNotFound search={searchWord} />}
      {isOpen && games.length > 0 && (
        <InfinityGamesList filteredGames={games} grid={grid}>
          {renderCard}
        </InfinityGamesList>
      )}
      {isOpen &&
        games.length > 0 &&
        games.length < count &&
        (nextStatus === ERequestStatus.REJECTED ? (
          <LoadingFailed retry={fetchNext} />
        ) : (
          <VisibleWrapper onVisible={fetchNext} style={stylesBase.more}>
            <Spinner />
          </VisibleWrapper>
        ))}
    </View>
  );
}

/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const renderCard = (game: Game) => <ContributionCard game={game} />;

const stylesBase = StyleSheet.create({
  section: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44 },
  more: { height: 40 },
});
