import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingFailed, Spinner } from '@/ui/feedback';
import { useRowsInView } from '@/ui/scroll/useRowsInView';
import { CARD_MARGIN, type CardGrid } from './useCardGrid';

interface InfinityGamesListProps<Game> {
  filteredGames: Game[];
  grid: CardGrid;
  /** Draws one game; it gets the box of a card. */
  children: (game: Game) => ReactNode;
  /** Asks for the next games, well before the player reaches the end. */
  fetchMoreGames?: () => void;
  /** How many games the server has. */
  remoteCount?: number;
  /** The next games could not be loaded: the player has to ask for them. */
  onRetry?: () => void;
}

/** Most of what a change of the page costs is the same for one card as for several. More would hold up a slow phone. */
const ROWS_AT_ONCE = 2;

/** Any number of games in a page that scrolls. Only those near the window are drawn. */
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
  const { list, first, end, slots } = useRowsInView({
    count: Math.ceil(rows / ROWS_AT_ONCE),
    height: ROWS_AT_ONCE * cellHeight,
    onEndNear: onRetry ? undefined : fetchMoreGames,
  });
  const cardsAtOnce = ROWS_AT_ONCE * columns;
  const firstCard = first * cardsAtOnce;

  return (
    <>
      <View ref={list} style={[stylesBase.list, { height: rows * cellHeight }]}>
        {filteredGames.slice(firstCard, end * cardsAtOnce).map((game, index) => (
          <Cell
            // biome-ignore lint/suspicious/noArrayIndexKey: a card that comes takes over the elements of one that goes
            key={(firstCard + index) % (slots * cardsAtOnce)}
            game={game}
            left={(index % columns) * cellWidth}
            top={Math.floor((firstCard + index) / columns) * cellHeight}
            width={cellWidth}
            height={cellHeight}
            draw={children}
          />
        ))}
      </View>
      {onRetry ? (
        <LoadingFailed retry={onRetry} />
      ) : (
        filteredGames.length !== remoteCount && (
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
  draw: (game: Game) => ReactNode;
}

/** One that stays where it is isn't drawn again while the page scrolls. */
function Cell<Game>({ game, draw, left, top, width, height }: CellProps<Game>) {
  return <View style={[stylesBase.cell, { left, top, width, height }]}>{draw(game)}</View>;
}

const stylesBase = StyleSheet.create({
  list: { marginHorizontal: -CARD_MARGIN },
  cell: { position: 'absolute', padding: CARD_MARGIN },
  more: { height: 80, marginTop: 10 },
});
