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
import { shelves } from './records';
import type { ShopCurrencies } from './types';

export class ShopAPI extends ServerApi {
  loadShop({ chosenCurrency, gameCurrency }: ShopCurrencies) {
    const query = setSearchProps({ chosen_currency: chosenCurrency, game_currency: gameCurrency });
    return this.get(`/jsapi/v2/user/promo/shop?${query}`, shelves);
  }

  async buyShopGift({ productId, chosenCurrency, gameCurrency }: ShopCurrencies & { productId: string }) {
    const body = { chosen_currency: chosenCurrency, game_currency: gameCurrency };
    const data = await this.post(address`/jsapi/shop/products/buy/${productId}`, body, record({}), { refusals });
    // The key alone is a no, whatever it holds.
    if ('error' in data) throw new Error('Unexpected error');
    return data;
  }
}

const refusals = {
  MAX_PURCHASES_EXCEED: MaxPurchaseException,
  NOT_ENOUGH_FUNDS: NotEnoughFundException,
  PRODUCT_NOT_EXIST: ProductNotExistsException,
  OTHER_ERROR: OtherErrorException,
};

declare module '@/core/http/ServerApi' {
  interface Api {
    PromoShop: ShopAPI;
  }
}
