/*
 * Sends the shop's two requests: loading the products and buying one. Both name the chosen
 * currency and the game currency, in the query for loading and in the body for buying. Known error
 * codes of a purchase become exception classes, by which the saga picks its notice.
 */
import { address } from '@/core/http/address';
import { record } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import {
  MaxPurchaseException,
  NotEnoughFundException,
  OtherErrorException,
  ProductNotExistsException,
} from './exceptions';
import { shopProducts } from './records';
import type { ShopCurrencies } from './types';

export class ShopAPI extends ServerApi {
  loadShop({ chosenCurrency, gameCurrency }: ShopCurrencies) {
    const query = setSearchProps({ chosen_currency: chosenCurrency, game_currency: gameCurrency });
    return this.get(`/jsapi/v2/user/promo/shop?${query}`, shopProducts);
  }

  async buyShopGift({ productId, chosenCurrency, gameCurrency }: ShopCurrencies & { productId: string }) {
    const body = { chosen_currency: chosenCurrency, game_currency: gameCurrency };
    const path = address`/jsapi/shop/products/buy/${productId}`;
    // `exceptions` is declared below the class. That works because it is read when the method
    // runs, after the whole module has been evaluated.
    const data = await this.post(path, body, record({}), { exceptions });
    // `record({})` keeps all fields. Any `error` key means a failure, even if its value is null.
    if ('error' in data) throw new Error('Unexpected error');
    return data;
  }
}

/** Exceptions by the server's error code. */
const exceptions = {
  MAX_PURCHASES_EXCEED: MaxPurchaseException,
  NOT_ENOUGH_FUNDS: NotEnoughFundException,
  PRODUCT_NOT_EXIST: ProductNotExistsException,
  OTHER_ERROR: OtherErrorException,
};

/**
 * Adds the key to the shared `Api` type, so that sagas can take `PromoShop` from the API context.
 * It must be the same key as in the feature's `api`.
 */
declare module '@/core/http/ServerApi' {
  interface Api {
    PromoShop: ShopAPI;
  }
}
