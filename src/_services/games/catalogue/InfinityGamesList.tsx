import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingFailed, Spinner } from '@/ui/feedback';
import { CARD_MARGIN, type CardGrid } from './useCardGrid';
import { useRowsInView } from './useRowsInView';

interface InfinityGamesListProps<Game> {
  filteredGames: Game[];
  grid: CardGrid;
  children: (game: Game) => ReactNode;
  fetchMoreGames?: () => void;
  /** Total number of games, if known. */
  remoteCount?: number;
  /** Set if loading the next page failed. */
  onRetry?: () => void;
}

/** Number of rows that are added at once while scrolling. More would block slow phones. */
const ROWS_PER_BATCH = 2;

/** Virtualized grid in the page's scroll view. */
export function InfinityGamesList<Game>({
  filteredGames,
  grid: { columns, width, height },
  children,
  fetchMoreGames,
  remoteCount,
  onRetry,
}: InfinityGamesListProps<Game>) {
  const [cellWidth, cellHeight] = [width + 2 * CARD_MARGIN, height + 2 * CARD_MARGIN];
  const rows = Math.ceil(filteredGames.length / columns);
  // Only the batches from `first` up to `end` are rendered.
  const { listRef, first, end, slots } = useRowsInView({
    count: Math.ceil(rows / ROWS_PER_BATCH),
    height: ROWS_PER_BATCH * cellHeight,
    onEndNear: onRetry ? undefined : fetchMoreGames,
  });
  const cardsPerBatch = ROWS_PER_BATCH * columns;
  const firstCard = first * cardsPerBatch;

  return (
    <>
      <View ref={listRef} style={[stylesBase.list, { height: rows * cellHeight }]}>
        {filteredGames.slice(firstCard, end * cardsPerBatch).map((game, index) => (
          <Cell
            // biome-ignore lint/suspicious/noArrayIndexKey: recycles the views of cards that have left the visible area
            key={(firstCard + index) % (slots * cardsPerBatch)}
            game={game}
            left={((firstCard + index) % columns) * cellWidth}
            top={Math.floor((firstCard + index) / columns) * cellHeight}
            width={cellWidth}
            height={cellHeight}
            render={children}
          />
        ))}
      </View>
      {onRetry ? (
        <LoadingFailed retry={onRetry} />
      ) : (
        fetchMoreGames &&
        (remoteCount === undefined || filteredGames.length < remoteCount) && (
          <View style={stylesBase.more}>
            <Spinner size="m" />
          </View>
        )
      )}
    </>
  );
}

interface CellProps<Game> {
  game: Game;
  left: number;
  top: number;
  width: number;
  height: number;
  render: (game: Game) => ReactNode;
}

/** A separate component, so that React Compiler caches each card while the page scrolls. */
function Cell<Game>({ game, render, left, top, width, height }: CellProps<Game>) {
  return <View style={[stylesBase.cell, { left, top, width, height }]}>{render(game)}</View>;
}

const stylesBase = StyleSheet.create({
  list: { marginHorizontal: -CARD_MARGIN },
  cell: { position: 'absolute', padding: CARD_MARGIN },
  more: { height: 80, marginTop: 10 },
});
