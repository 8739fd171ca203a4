import type { GameData } from '@/_services/games/play';
import type { ERequestStatus } from '@/core/redux/requestStatus';

/** How many games the play screen shows. */
export enum EMultiGamesMode {
  ONE_GAME = 1,
  TWO_GAMES = 2,
  FOUR_GAMES = 4,
}

/** The maps of games are kept by game slug. */
export interface GameState {
  gameData: Record<string, GameData>;
  /** How their starts go. */
  gameDataStatus: Record<string, ERequestStatus>;
  /** Slugs only: the records belong to the tournaments and contests. */
  gameTournaments: Record<string, string[]>;
  gameContests: Record<string, string[]>;
  /** The sessions whose net position is followed. */
  balanceBySession: Record<string, { netPosition: number }>;
  multiGamesMode: EMultiGamesMode;
  /** Of the last game that refused the player's currency; none and an empty list both accept all. */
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
