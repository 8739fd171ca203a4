import type { GameTag } from '@/_services/games/types';
import type { ThumbImage } from '@/core/media/types';

/** How many games the play screen shows. */
export enum EMultiGamesMode {
  ONE_GAME = 1,
  TWO_GAMES = 2,
  FOUR_GAMES = 4,
}

/** What opening a game needs of its record. */
export interface PlayableGame {
  gid: string;
  operator?: string;
  is_iframe_allowed?: boolean;
  game_currency?: string;
  demo?: boolean;
}

export enum EGameDataErrorCode {
  AUTHENTICATION_REQUIRED = 'AUTHENTICATION_REQUIRED',
  VERIFICATION_REQUIRED = 'VERIFICATION_REQUIRED',
  GAME_NOT_FOUND = 'GAME_NOT_FOUND',
  GAME_NOT_ALLOWED_FOR_DEMO = 'GAME_NOT_ALLOWED_FOR_DEMO',
  GAME_BLACKLISTED = 'GAME_BLACKLISTED',
  GAME_NOT_ALLOWED_WITH_FREEGAMES = 'GAME_NOT_ALLOWED_WITH_FREEGAMES',
  GAME_NOT_ALLOWED_WITH_CASH_BONUS = 'GAME_NOT_ALLOWED_WITH_CASH_BONUS',
  GENERAL_ERROR = 'GENERAL_ERROR',
}

/** What a started game runs with. */
export interface GameData {
  gameUrl: string;
  gid: string;
  allowedWithBonus?: boolean;
  category?: string;
  demo?: boolean;
  jackpotID?: string;
  name: string;
  operator: string;
  operator_ggi?: string;
  operatorIcon?: string;
  /** Until the first reality check and between the checks, in milliseconds; 0 for none. */
  rcFirst: number;
  rcPeriod: number;
  real_url: string;
  screenRatio?: number;
  section?: string;
  session: string;
  subcategory?: string;
  tags: GameTag[];
  thumbs_vertical_url: ThumbImage;
  ukgc?: boolean;
  errorCode?: EGameDataErrorCode;
  background?: string;
}

/** The maps of games are kept by game slug. */
export interface GameState {
  gameData: Record<string, GameData>;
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
  gameTournaments: {},
  gameContests: {},
  balanceBySession: {},
  multiGamesMode: EMultiGamesMode.ONE_GAME,
  allowedCurrencies: [],
};
