import type { GameData } from '@/_services/games/play';
import type { ERequestStatus } from '@/core/redux/requestStatus';

export enum EMultiGamesMode {
  ONE_GAME = 1,
  TWO_GAMES = 2,
  FOUR_GAMES = 4,
}

/** Each `Record` is keyed by game slug, except `balanceBySession`. */
export interface GameState {
  gameData: Record<string, GameData>;
  gameDataStatus: Record<string, ERequestStatus>;
  /** Slugs of tournaments and contests. */
  gameTournaments: Record<string, string[]>;
  gameContests: Record<string, string[]>;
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
