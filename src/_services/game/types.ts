import type { GameData } from '@/_services/games/play';
import type { ERequestStatus } from '@/core/redux/requestStatus';

/** Number of games on the play screen. */
export enum EMultiGamesMode {
  ONE_GAME = 1,
  TWO_GAMES = 2,
  FOUR_GAMES = 4,
}

/** Each `Record` is keyed by game slug, except `balanceBySession`. */
export interface GameState {
  gameData: Record<string, GameData>;
  /** Status of the request that starts the game. */
  gameDataStatus: Record<string, ERequestStatus>;
  /** Slugs of tournaments and contests. Their data is in the slices `tournaments` and `contests`. */
  gameTournaments: Record<string, string[]>;
  gameContests: Record<string, string[]>;
  /** Game sessions whose net position is tracked, by session id. */
  balanceBySession: Record<string, { netPosition: number }>;
  multiGamesMode: EMultiGamesMode;
  /** Currencies that the current game accepts. Undefined and an empty list both mean all. */
  allowedCurrencies?: string[];
}

export const gameState: GameState = {
  gameData: {},
  gameDataStatus: {},
  gameTournaments: {},
  gameContests: {},
  balanceBySession: {},
  multiGamesMode: EMultiGamesMode.ONE_GAME,
  allowedCurrencies: [],
};
