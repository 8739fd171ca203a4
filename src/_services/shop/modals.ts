/*
 * Names the shop's modal and creates the hooks that open and close it; the name's type fixes its
 * `product` setting.
 */
import { creatorHideModalHook, creatorShowModalHook, modalName } from '@/system/modals/creators';
import type { ShopProduct } from './types';

export const EShopModalNames = {
  shopAcceptProduct: modalName<{ product: ShopProduct }>('shopAcceptProduct'),
};

export const useShopModal = creatorShowModalHook();
export const useShopModalClose = creatorHideModalHook();
