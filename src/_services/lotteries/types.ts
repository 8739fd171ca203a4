import type { EAllPromoType } from '@/_services/promotions/enums';
import type { PreviousRounds } from '@/_services/promotions/records';
import type { Competition } from '@/_services/promotions/types';
import type { ByLang, ThumbImage } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { LotteryLeaderboardPage } from './records';

/** One round of a lottery. Amounts are in hundredths. */
export interface Lottery extends Competition {
  _id: string;
  /** The lottery's slug and the round's date, joined by "/". */
  slug: string;
  promo_type: EAllPromoType.LOTTERY;
  description: ByLang<string>;
  finishDate?: string;
  imageSrc: ByLang<ThumbImage>;
  maxDailyTickets: number;
  maxWinners: number;
  totalWinners: number;
  /** If set, the card links to it instead of the lottery's page. */
  manualDrawUrl?: string;
  /** Prize of each winner. */
  prize?: string | number;
  /** Shown if `prizeFundAmount` is 0. */
  prizeFund?: unknown;
  prizeFundAmount: number;
  ticketPrice: number;
  previousRounds: PreviousRounds;
  randomOrgDrawLink?: string;
  isRandomOrg: boolean;
  userTickets: number;
  userTicketsToday: number;
  userTicketsWin: number;
  userTotalWin?: string | number;
}

export interface LotteryTickets {
  tickets: string[];
  winningTickets: string[];
}

/** All maps are keyed by the round's slug. */
export interface LotteriesState {
  lotteries: Record<string, Lottery>;
  lotteriesOrderedSlugs: { items: string[]; requestStatus: ERequestStatus };
  lotteryTickets: Record<string, LotteryTickets>;
  leaderboard: Record<string, LotteryLeaderboardPage>;
}
