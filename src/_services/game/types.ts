import type { EGameDataErrorCode, GameData } from '@/_services/games/play';
import type { ServerGame } from '@/_services/games/types';
import type { ServerTournament, TournamentBooster, TournamentLeaderboardEntry } from '@/_services/tournaments/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';

/** How many games the play screen shows. */
export enum EMultiGamesMode {
  ONE_GAME = 1,
  TWO_GAMES = 2,
  FOUR_GAMES = 4,
}

/** A started game as the server sends it. */
export interface GameStartResponse {
  /** The page of the game's provider. */
  game_url: string;
  game: ServerGame & {
    operator_ggi?: string;
    /** The provider's name, such as "Red Tiger". */
    display_operator?: string;
    nogsgameid?: string;
    subcategory?: string;
    allowed_with_bonus?: boolean;
    screen_ratio?: number;
    game_bg_image?: string;
  };
  game_session: string;
  /** Seconds until the first reality check; the second name is the older one. */
  rc_next?: number | string;
  next_reality_check?: number | string;
  /** Seconds between the checks. */
  rc_interval?: number | string;
  reality_check?: number | string;
  ukgc_requirements?: boolean;
  error_code?: EGameDataErrorCode;
}

export interface GameStartRefusal {
  error: string;
  error_code?: string;
  available_game_currencies?: string[];
}

export interface ServerGameTournament {
  tournament: ServerTournament;
  leaderboard?: TournamentLeaderboardEntry[];
  booster?: TournamentBooster;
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
