import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';
import type { EAllPromoType } from '@/_services/promotions/enums';
import type { CompetitionState } from '@/_services/promotions/records';
import type { ExchangeRates } from '@/core/exchange-rates/types';
import type { ByLang, ThumbImage } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { ContestLeaderboardPage } from './pageRecords';
import type { ContestUserStatus, ServerContest } from './records';

export interface Contest {
  slug: string;
  promo_type: EAllPromoType.CONTEST;
  background: string;
  completion: ServerContest['completion'];
  currentRound: number;
  currentState: CompetitionState;
  finishDate: string | null;
  games: (CasinoGame | LiveDealersGame)[];
  image2x: ByLang<ThumbImage>;
  imageSrc: ByLang<ThumbImage>;
  lateQualification: boolean;
  name: ByLang<string>;
  /** Time of the next change of state, in ms since the epoch. */
  nextStateCounter: number;
  participants: number;
  /** A text, or an amount in hundredths. */
  prize: ByLang<string | number>;
  qualifiedPlayers: number;
  /** Both durations in days. */
  roundDuration: number;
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
