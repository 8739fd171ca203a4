import type { CasinoGame, LiveDealersGame } from '../types';
import { CasinoCard } from './CasinoCard';
import { LiveDealersCard } from './LiveDealersCard';
import type { GameCardProps } from './types';

type Game = CasinoGame | LiveDealersGame;

export const isLiveTable = (game: Game): game is LiveDealersGame => 'betLimits' in game;

/** Card of a casino game or a live table. */
export function GameCard({ game, ...props }: GameCardProps<Game>) {
  return isLiveTable(game) ? <LiveDealersCard game={game} {...props} /> : <CasinoCard game={game} {...props} />;
}
