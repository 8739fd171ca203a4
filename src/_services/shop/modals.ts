import { creatorHideModalHook, creatorShowModalHook } from '@/system/modals/creators';

export enum EShopModalNames {
  shopAcceptProduct = 'shopAcceptProduct',
}

export const useShopModal = creatorShowModalHook();
export const useShopModalClose = creatorHideModalHook();
