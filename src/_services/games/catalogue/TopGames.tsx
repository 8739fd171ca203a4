import { useTopGames } from '@/_services/games/hooks';
import type { CasinoGame, EGameSections, LiveDealersGame } from '@/_services/games/types';
import { Loaded } from '@/ui/feedback';
import { drawCard } from './drawCard';
import { InfinityGamesList } from './InfinityGamesList';
import { useCardGrid } from './useCardGrid';

/** What is played most, for players who don't know yet what they want. */
export function TopGames({ gameType }: { gameType: EGameSections }) {
  const { topGames, request } = useTopGames(gameType);
  if (topGames.length === 0) return <Loaded {...request} isEmpty />;
  return <GamesList gameType={gameType} gamesList={topGames} />;
}

interface GamesListProps {
  gameType: EGameSections;
  gamesList: (CasinoGame | LiveDealersGame)[];
}

/** Games of one section that are all there. */
export function GamesList({ gameType, gamesList }: GamesListProps) {
  return (
    <InfinityGamesList filteredGames={gamesList} remoteCount={gamesList.length} grid={useCardGrid(gameType)}>
      {drawCard}
    </InfinityGamesList>
  );
}
