import { GameCard } from '@/_services/games/cards/GameCard';
import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';

/** What the grids draw for each game. */
export const drawCard = (game: CasinoGame | LiveDealersGame) => <GameCard game={game} />;
