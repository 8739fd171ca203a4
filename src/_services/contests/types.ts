import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';
import type { EAllPromoType } from '@/_services/promotions/enums';
import type { ExchangeRates } from '@/core/exchange-rates/types';
import type { ByLang, ThumbImage } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';

export interface ContestUserStatus {
  /** Both sums in hundredths of `currency`. */
  current_bets_sum: number;
  target_bets_sum: number;
  /** Present until the sums are converted to the player's currency. */
  currency?: string;
  qualified: boolean;
  is_winner: boolean;
}

export interface Contest {
  slug: string;
  promo_type: EAllPromoType.CONTEST;
  background: string;
  completion: { type: 'rounds' | 'finalists'; current_value: number; max_value: number };
  currentRound: number;
  currentState: 'active' | 'upcoming' | 'finished';
  finishDate: string | null;
  games: (CasinoGame | LiveDealersGame)[];
  image2x: ByLang<ThumbImage>;
  imageSrc: ByLang<ThumbImage>;
  lateQualification: boolean;
  name: ByLang<string>;
  /** When the next change of state is due, in milliseconds since the epoch. */
  nextStateCounter: number;
  participants: number;
  /** A text is shown as it is, a number is an amount in hundredths. */
  prize: ByLang<string | number>;
  qualifiedPlayers: number;
  /** Both durations in days. */
  roundDuration: number;
  startRoundDuration: number;
  rules: ByLang<string>;
  totalFinalists: number;
  userStatus?: ContestUserStatus;
}

export interface ContestLeaderboardEntry {
  rank: number;
  nick: string | number;
  is_you: boolean;
}

export interface ContestLeaderboardPage {
  leaderboard: ContestLeaderboardEntry[];
  pagination?: { page: number; total_pages: number };
}

export interface ContestsState {
  contests: Record<string, Contest>;
  contestsOrderedSlugs: { items: string[]; requestStatus: ERequestStatus };
  leaderboard: Record<string, ContestLeaderboardPage>;
}

export interface ContestEvent {
  slug: string;
  user_status?: ContestUserStatus;
  /** Given when the player has just qualified. */
  name?: string | ByLang<string>;
}

/** News of how the player stands, with what converts its sums. */
export interface ContestStatusUpdate {
  contestSlug: string;
  userStatus: ContestUserStatus;
  gameCurrency?: string;
  exchangeRates: Partial<ExchangeRates>;
}
