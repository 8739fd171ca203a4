import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ServerProduct } from './records';

export interface ShopProduct extends Omit<ServerProduct, 'games'> {
  /** The first one is the product's main game. */
  games: (CasinoGame | LiveDealersGame)[];
}

/** In what the player pays, and in what the games count. */
export interface ShopCurrencies {
  chosenCurrency?: string;
  gameCurrency?: string;
}

export interface ShopState {
  requestStatus: ERequestStatus;
  data: ShopProduct[];
  /** How the last purchase of each product goes. */
  purchases: Record<string, ERequestStatus>;
}

export const shopState: ShopState = {
  requestStatus: ERequestStatus.INIT,
  data: [],
  purchases: {},
};
