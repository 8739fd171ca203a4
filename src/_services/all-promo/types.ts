/*
 * Defines two forms of a lobby's rows. The store keeps references, and the selectors replace them
 * with the promotions from other slices. Games of the month have the same form in both.
 */
import type { Contest } from '@/_services/contests/types';
import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';
import type { Lottery } from '@/_services/lotteries/types';
import type { EAllPromoType } from '@/_services/promotions/enums';
import type { PromotionsWidget } from '@/_services/promotions/types';
import type { Tournament } from '@/_services/tournaments/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';

/** Reference to a promotion in another slice. For a widget `slug` holds its `_id`. */
export interface AllPromoReference {
  slug: string;
  promo_type: EAllPromoType.TOURNAMENT | EAllPromoType.CONTEST | EAllPromoType.LOTTERY | EAllPromoType.WIDGET;
}

export interface GameOfMonthEntry {
  /**
   * Generated by the parser, and not stable: a new response gives the same games another id.
   */
  customId: string;
  promo_type: EAllPromoType.GAME_OF_MONTH;
  games_of_month: (CasinoGame | LiveDealersGame)[];
}

export type AllPromoRow = (AllPromoReference | GameOfMonthEntry)[];

/**
 * A row is undefined until the first response has been stored.
 */
export interface AllPromoRows {
  row_0?: AllPromoRow;
  row_1?: AllPromoRow;
}

/**
 * `promo_type` tells the members apart, for example when tournament ids are picked.
 */
export type JoinedPromo = Tournament | Contest | Lottery | PromotionsWidget | GameOfMonthEntry;

export interface JoinedPromoRows {
  row_0?: JoinedPromo[];
  row_1?: JoinedPromo[];
}

/**
 * The lobbies load independently, so each has its own status.
 */
export type AllPromoStatuses = Record<'casino' | 'liveDealers', ERequestStatus>;

export interface AllPromoState {
  casinoAllPromo: AllPromoRows;
  liveDealersAllPromo: AllPromoRows;
  status: AllPromoStatuses;
}
