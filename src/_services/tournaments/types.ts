import type { CasinoGame, LiveDealersGame, ServerGame } from '@/_services/games/types';
import type { EAllPromoType } from '@/_services/promotions/enums';
import type { ByLang, ThumbImage } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';

export interface TournamentUserStatus {
  /** The player's live progress by formula name, in its first entry. */
  trigger: Record<string, number>[];
  score?: number;
  rank?: number;
  /** In hundredths. */
  prize?: number;
}

export interface TournamentPreviousRound {
  slug: string;
  date: string;
  is_winner: boolean;
}

/** One round of a tournament. Amounts are in hundredths. */
export interface Tournament {
  _id: string;
  /** The tournament's slug and the round's date, joined by "/". */
  slug: string;
  promo_type: EAllPromoType.TOURNAMENT;
  name: ByLang<string>;
  description: ByLang<string>;
  background: string;
  image2x: ByLang<ThumbImage>;
  widgetImage: ByLang<ThumbImage>;
  currentState: 'active' | 'upcoming' | 'finished';
  /** When the next change of state is due, in milliseconds since the epoch. */
  nextStateCounter: number;
  finishDate?: string;
  games: (CasinoGame | LiveDealersGame)[];
  minBet: number;
  prizeFundAmount: number;
  /** When the amount arrived. */
  prizeFundSince: number;
  prizeFundType: string;
  bankPeriod: number;
  bankAnimation: boolean;
  bankDelta: number;
  boosters?: string;
  formula?: string;
  formulas?: string[];
  scoreMap?: Record<string, unknown>;
  topPrizes: unknown[];
  totalWinners: number;
  participants: number;
  previousRounds?: TournamentPreviousRound[];
  userStatus?: TournamentUserStatus;
  leaderboard_types?: string[];
}

export interface TournamentLeaderboardEntry {
  id: string;
  nick: string;
  prize: unknown;
  rank: number;
  score: unknown;
  is_you: boolean;
  booster?: unknown;
}

export interface LeaderboardPagination {
  page: number;
  total_pages: number;
  user_page?: number;
}

export interface TournamentLeaderboard {
  leaderboard: TournamentLeaderboardEntry[];
  pagination?: LeaderboardPagination;
}

export interface TournamentBooster {
  multiplier: number;
  /** When the booster ends, in milliseconds since the epoch. */
  counter: number;
}

/** What runs on a game: the round, its "score" leaderboard, and the player's booster. */
export interface GameTournament {
  tournament: Tournament;
  leaderboard: TournamentLeaderboardEntry[];
  booster?: TournamentBooster | null;
}

/** A round as the server sends it. */
export interface ServerTournament {
  _id: string;
  slug: string;
  name?: ByLang<string>;
  description?: ByLang<string>;
  background?: string;
  image_id?: ByLang<string>;
  image_icon_id?: ByLang<string>;
  current_state: Tournament['currentState'];
  next_state_counter: number;
  finish_date?: string;
  games?: ServerGame[];
  min_bet: number;
  prize_fund_amount: number;
  prize_fund_type: string;
  bank_period: number;
  bank_animation: boolean;
  bank_delta: number;
  boosters?: string;
  formula?: string;
  formulas?: string[];
  score_map?: Tournament['scoreMap'];
  top_prizes?: unknown[];
  total_winners?: number;
  total_participants: number;
  previous_rounds?: Tournament['previousRounds'];
  user_status?: Partial<TournamentUserStatus>;
  leaderboard_types?: string[];
}

export interface TournamentsState {
  tournamentsIds: { requestStatus: ERequestStatus; items: string[] };
  tournaments: Record<string, Tournament>;
  /** By round, then by the leaderboard's type. */
  leaderboard: Record<string, Record<string, TournamentLeaderboard>>;
  /** By game, then by round. */
  booster: Record<string, Record<string, TournamentBooster | null>>;
}

export interface TournamentLeaderboardEvent {
  tournament_round_id: string;
  leaderboard: TournamentLeaderboardEntry[];
}

export interface TournamentTriggerEvent {
  tournament_id: string;
  trigger: TournamentUserStatus['trigger'];
}

export interface TournamentPrizeFundEvent {
  tournament_id: string;
  prize_fund_by_currency?: Record<string, number>;
  bank_period: number;
  bank_animation: boolean;
  bank_delta_by_currency?: Record<string, number>;
}

/** A prize fund and how it grows until the next news of it. */
export type TournamentPrize = Pick<
  Tournament,
  'prizeFundAmount' | 'prizeFundSince' | 'bankPeriod' | 'bankAnimation'
> & {
  bankDelta?: number;
};

export interface TournamentSubscription {
  round_ids: string[];
  events: { type: 'leaderboard' | 'prize_fund' | 'user_progress' }[];
}
