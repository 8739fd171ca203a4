import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';
import type { EAllPromoType } from '@/_services/promotions/enums';
import type { Competition } from '@/_services/promotions/types';
import type { ExchangeRates } from '@/core/exchange-rates/types';
import type { ByLang, ThumbImage } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { ContestLeaderboardPage, ContestUserStatus, ServerContest } from './records';

export interface Contest extends Competition {
  promo_type: EAllPromoType.CONTEST;
  completion: ServerContest['completion'];
  currentRound: number;
  finishDate: string | null;
  games: (CasinoGame | LiveDealersGame)[];
  imageSrc: ByLang<ThumbImage>;
  lateQualification: boolean;
  /** A text, or an amount in hundredths. */
  prize: ByLang<string | number>;
  qualifiedPlayers: number;
  /** In days. */
  roundDuration: number;
  /** Duration of the first round, in days. */
  startRoundDuration: number;
  rules: ByLang<string>;
  totalFinalists: number;
  userStatus?: ContestUserStatus;
}

export interface ContestsState {
  contests: Record<string, Contest>;
  contestsOrderedSlugs: { items: string[]; requestStatus: ERequestStatus };
  leaderboard: Record<string, ContestLeaderboardPage>;
}

/** New status of the player, with the data to convert its sums. */
export interface ContestStatusUpdate {
  contestSlug: string;
  userStatus: ContestUserStatus;
  gameCurrency?: string;
  exchangeRates: Partial<ExchangeRates>;
}
