import type { CasinoGame, LiveDealersGame, ServerGame } from '@/_services/games/types';
import { ERequestStatus } from '@/core/redux/requestStatus';

export interface ShopProductProperty {
  /** The English wording of the label. */
  key: string;
  /** Its text form is the English wording, with the placeholders of `template_variables`. */
  value: string | number;
  template_variables?: Record<string, string | number>;
}

export interface ShopProduct {
  _id: string;
  /** In hundredths of `currency`. */
  price: number;
  currency: string;
  /** The first one is the product's main game. */
  games: (CasinoGame | LiveDealersGame)[];
  short_description?: { title?: { value?: string }; props?: ShopProductProperty[][] };
  long_description?: { props?: ShopProductProperty[][]; description?: { description?: string } };
}

/** A product as the server sends it. */
export type ServerShopProduct = Omit<ShopProduct, 'games'> & { games: ServerGame[] };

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
