/*
 * Defines the actions that connect the shop's components, sagas and reducer. The two `get` actions
 * start a saga, and the `set` actions carry results and statuses to the reducer. Arguments become
 * fields of the action itself, from where the receivers read them.
 */
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { ShopProduct } from './types';

export enum EShopActionTypes {
  GET_SHOP_GIFTS_LIST = '@promoShop/GET_SHOP_GIFTS_LIST',
  SET_SHOP_GIFTS_LIST_REQUEST_STATUS = '@promoShop/SET_SHOP_GIFTS_LIST_REQUEST_STATUS',
  SET_SHOP_GIFTS_LIST = '@promoShop/SET_SHOP_GIFTS_LIST',
  GET_SHOP_BUY_PRODUCT = '@promoShop/GET_SHOP_BUY_PRODUCT',
  SET_SHOP_PURCHASE_STATUS = '@promoShop/SET_SHOP_PURCHASE_STATUS',
}

export const getShopListAction = defineAction(EShopActionTypes.GET_SHOP_GIFTS_LIST);

export const setShopListRequestStatusAction = defineAction(
  EShopActionTypes.SET_SHOP_GIFTS_LIST_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

export const setShopListAction = defineAction(EShopActionTypes.SET_SHOP_GIFTS_LIST, (list: ShopProduct[]) => ({
  list,
}));

/**
 * Carries the id alone; the saga reads the currencies from the store when it handles the purchase.
 */
export const getShopBuyProductAction = defineAction(EShopActionTypes.GET_SHOP_BUY_PRODUCT, (productId: string) => ({
  productId,
}));

/**
 * The id is needed because the reducer keeps a status for each product, so that purchases don't
 * overwrite each other's.
 */
export const setShopPurchaseStatusAction = defineAction(
  EShopActionTypes.SET_SHOP_PURCHASE_STATUS,
  (productId: string, status: ERequestStatus) => ({ productId, status }),
);
