import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ServerProduct } from './records';

export interface ShopProduct extends Omit<ServerProduct, 'games'> {
  /** The first one is the product's main game. */
  games: (CasinoGame | LiveDealersGame)[];
}

/** The currencies of the payment and of the player's games. */
export interface ShopCurrencies {
  chosenCurrency?: string;
  gameCurrency?: string;
}

export interface ShopState {
  requestStatus: ERequestStatus;
  data: ShopProduct[];
  /** Status of each product's last purchase, by product id. */
  purchases: Record<string, ERequestStatus>;
}

export const shopState: ShopState = {
  requestStatus: ERequestStatus.INIT,
  data: [],
  purchases: {},
};
