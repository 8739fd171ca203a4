import { CasinoCard } from '@/_services/games/cards/CasinoCard';
import { LiveDealersCard } from '@/_services/games/cards/LiveDealersCard';
import { type CasinoGame, EGameSections, type LiveDealersGame } from '@/_services/games/types';

type Game = CasinoGame | LiveDealersGame;

/** What a grid draws for each game of a section. */
export const drawCard: Record<EGameSections, (game: Game) => React.ReactNode> = {
  [EGameSections.CASINO]: (game) => <CasinoCard game={game as CasinoGame} />,
  [EGameSections.LIVEDEALERS]: (game) => <LiveDealersCard game={game as LiveDealersGame} />,
};
