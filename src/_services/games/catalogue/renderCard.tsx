import { GameCard } from '../cards/GameCard';
import type { CasinoGame, LiveDealersGame } from '../types';

/** Renders a game in a grid. A constant, so that the grid's cells don't rerender. */
export const renderCard = (game: CasinoGame | LiveDealersGame) => <GameCard game={game} />;
