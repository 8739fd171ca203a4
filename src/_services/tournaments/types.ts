import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';
import type { EAllPromoType } from '@/_services/promotions/enums';
import type { PreviousRounds } from '@/_services/promotions/records';
import type { Competition } from '@/_services/promotions/types';
import type { ByLang, ThumbImage } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { TournamentBooster, TournamentLeaderboard, TournamentLeaderboardEntry } from './pageRecords';
import type { TournamentUserStatus } from './records';

/** One round of a tournament. Amounts are in hundredths. */
export interface Tournament extends Competition {
  _id: string;
  /** The tournament's slug and the round's date, joined by "/". */
  slug: string;
  promo_type: EAllPromoType.TOURNAMENT;
  description: ByLang<string>;
  widgetImage: ByLang<ThumbImage>;
  finishDate?: string;
  games: (CasinoGame | LiveDealersGame)[];
  minBet: number;
  prizeFundAmount: number;
  /** Time at which `prizeFundAmount` was received, in ms since the epoch. */
  prizeFundSince: number;
  prizeFundType: string;
  bankPeriod: number;
  bankAnimation: boolean;
  bankDelta: number;
  boosters?: string;
  formula?: string;
  formulas?: string[];
  /** Points for each step, by formula. */
  scoreMap: Record<string, Record<string, number>>;
  topPrizes: number[];
  totalWinners: number;
  previousRounds: PreviousRounds;
  userStatus?: TournamentUserStatus;
  leaderboard_types: string[];
}

/** Tournament in which a game counts, with its "score" leaderboard and the player's booster. */
export interface GameTournament {
  tournament: Tournament;
  leaderboard: TournamentLeaderboardEntry[];
  booster?: TournamentBooster | null;
}

export interface TournamentsState {
  tournamentsIds: { requestStatus: ERequestStatus; items: string[] };
  tournaments: Record<string, Tournament>;
  /** By round, then by the leaderboard's type. */
  leaderboard: Record<string, Record<string, TournamentLeaderboard>>;
  /** By game, then by round. */
  booster: Record<string, Record<string, TournamentBooster | null>>;
}

/** Prize fund, and its growth until the next update. */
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
