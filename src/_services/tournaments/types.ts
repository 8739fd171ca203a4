import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';
import type { EAllPromoType } from '@/_services/promotions/enums';
import type { PreviousRounds } from '@/_services/promotions/records';
import type { Competition } from '@/_services/promotions/types';
import type { Id } from '@/core/http/readers';
import type { ByLang, ThumbImage } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type {
  TournamentBooster,
  TournamentLeaderboard,
  TournamentLeaderboardEntry,
  TournamentUserStatus,
} from './records';

/** One round of a tournament. Amounts are in hundredths. Only `bankDelta` is in displayed units, such as mBTC. */
export interface Tournament extends Competition {
  _id: Id;
  /** The tournament's slug and the round's date, joined by "/". */
  slug: string;
  promo_type: EAllPromoType.TOURNAMENT;
  description: ByLang<string>;
  widgetImage: ByLang<ThumbImage>;
  finishDate?: string;
  games: (CasinoGame | LiveDealersGame)[];
  minBet: number;
  prizeFundAmount: number;
  /** In ms since the epoch. */
  prizeFundReceivedAt: number;
  prizeFundType: string;
  /** Time in which a progressive fund grows by `bankDelta`, in seconds. */
  bankPeriod: number;
  /** Time in which the digits roll to a new amount, in seconds. */
  bankAnimation: number;
  bankDelta: number;
  boosters?: string;
  formula?: string;
  formulas?: string[];
  /** Score of each level, by score formula. */
  scoreMap: Record<string, Record<string, number>>;
  topPrizes: number[];
  totalWinners: number;
  previousRounds: PreviousRounds;
  userStatus?: TournamentUserStatus;
  leaderboard_types: string[];
}

/** Tournament that includes a certain game. */
export interface GameTournament {
  tournament: Tournament;
  leaderboard: TournamentLeaderboardEntry[];
  booster?: TournamentBooster | null;
}

export interface TournamentsState {
  tournamentsIds: { requestStatus: ERequestStatus; items: string[] };
  tournaments: Record<string, Tournament>;
  /** By the round's slug, then by the leaderboard's type. */
  leaderboard: Record<string, Record<string, TournamentLeaderboard>>;
  /** By the game's slug, then by the round's. */
  booster: Record<string, Record<string, TournamentBooster | null>>;
}

export type TournamentPrize = Pick<
  Tournament,
  'prizeFundAmount' | 'prizeFundReceivedAt' | 'bankPeriod' | 'bankAnimation'
> & {
  /** Undefined if the update lacks the player's currency. */
  bankDelta?: number;
};

export interface TournamentSubscription {
  round_ids: Id[];
  events: { type: 'leaderboard' | 'prize_fund' | 'user_progress' }[];
}
