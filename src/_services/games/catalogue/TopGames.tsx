/*
 * Shows a section's top games in a grid. `TopGames` gets the games and the state of their request
 * from one hook, and hands the state to `AsyncContent` together with a flag for an empty list.
 * `GamesList` sizes the cells for the section and passes no callback for loading more.
 */
import { AsyncContent } from '@/ui/feedback';
import { useTopGames } from '../hooks';
import type { CasinoGame, EGameSections, LiveDealersGame } from '../types';
import { InfinityGamesList } from './InfinityGamesList';
import { renderCard } from './renderCard';
import { useCardGrid } from './useCardGrid';

/** A section's top games, as chosen by the server. */
export function TopGames({ gameType }: { gameType: EGameSections }) {
  const { topGames, request } = useTopGames(gameType);
  return (
    <AsyncContent {...request} isBlank={topGames.length === 0}>
      <GamesList gameType={gameType} gamesList={topGames} />
    </AsyncContent>
  );
}

interface GamesListProps {
  gameType: EGameSections;
  gamesList: (CasinoGame | LiveDealersGame)[];
}

/** Grid for a list that has no further pages. */
export function GamesList({ gameType, gamesList }: GamesListProps) {
  return (
    <InfinityGamesList filteredGames={gamesList} grid={useCardGrid(gameType)}>
      {renderCard}
    </InfinityGamesList>
  );
}
