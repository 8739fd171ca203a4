import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';

/** Tells the kinds apart in lists that mix promotions. */
export enum EAllPromoType {
  TOURNAMENT = 'tournament',
  CONTEST = 'contest',
  WIDGET = 'widget',
  SPORT_QUEST = 'sport_quest',
  LOTTERY = 'lottery',
  GAME_OF_MONTH = 'game_of_month',
}

/** Names a record of the feature that owns it; for a widget `slug` holds its `_id`. */
export interface AllPromoReference {
  slug: string;
  promo_type: EAllPromoType.TOURNAMENT | EAllPromoType.CONTEST | EAllPromoType.LOTTERY | EAllPromoType.WIDGET;
}

export interface GameOfMonthEntry {
  customId: string;
  promo_type: EAllPromoType.GAME_OF_MONTH;
  games_of_month: (CasinoGame | LiveDealersGame)[];
}

export interface AllPromoRows {
  row_0?: (AllPromoReference | GameOfMonthEntry)[];
  row_1?: (AllPromoReference | GameOfMonthEntry)[];
}

export interface AllPromoState {
  casinoAllPromo: AllPromoRows;
  liveDealersAllPromo: AllPromoRows;
}
