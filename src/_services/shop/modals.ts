import { creatorHideModalHook, creatorShowModalHook } from '@/system/modals/creators';

export const EShopModalNames = {
  shopAcceptProduct: 'shopAcceptProduct',
};

export const useShopModal = creatorShowModalHook();
export const useShopModalClose = creatorHideModalHook();
