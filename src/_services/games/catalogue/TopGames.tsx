import { useTopGames } from '@/_services/games/hooks';
import type { EGameSections } from '@/_services/games/types';
import { Loaded } from '@/ui/feedback';
import { drawCard } from './drawCard';
import { InfinityGamesList } from './InfinityGamesList';
import { useCardGrid } from './useCardGrid';

/** What is played most, for players who don't know yet what they want. */
export function TopGames({ gameType }: { gameType: EGameSections }) {
  const { topGames, request } = useTopGames(gameType);
  const grid = useCardGrid(gameType);
  if (topGames.length === 0) return <Loaded {...request} isEmpty />;
  return (
    <InfinityGamesList filteredGames={topGames} remoteCount={topGames.length} grid={grid}>
      {drawCard[gameType]}
    </InfinityGamesList>
  );
}
