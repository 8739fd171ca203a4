import { address } from '@/core/http/address';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import {
  MaxPurchaseException,
  NotEnoughFundException,
  OtherErrorException,
  ProductNotExistsException,
} from './exceptions';
import type { ServerShopProduct, ShopCurrencies } from './types';

/** Why the server refuses a purchase. */
const refusals: Record<string, new () => Error> = {
  MAX_PURCHASES_EXCEED: MaxPurchaseException,
  NOT_ENOUGH_FUNDS: NotEnoughFundException,
  PRODUCT_NOT_EXIST: ProductNotExistsException,
  OTHER_ERROR: OtherErrorException,
};

export class ShopAPI extends ServerApi {
  loadShop({ chosenCurrency, gameCurrency }: ShopCurrencies) {
    const query = setSearchProps({ chosen_currency: chosenCurrency, game_currency: gameCurrency });
    return this.service.getData<{ data: { products: ServerShopProduct[] } }>(`/jsapi/v2/user/promo/shop?${query}`);
  }

  async buyShopGift({ productId, chosenCurrency, gameCurrency }: ShopCurrencies & { productId: string }) {
    const { data } = await this.service.postData<{ data: { error?: string } }>(
      address`/jsapi/shop/products/buy/${productId}`,
      { chosen_currency: chosenCurrency, game_currency: gameCurrency },
    );
    if (!('error' in data)) return data;
    const Refusal = refusals[data.error ?? ''];
    throw Refusal ? new Refusal() : new Error('Unexpected error');
  }
}
