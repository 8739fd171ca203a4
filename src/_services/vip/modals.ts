import { creatorHideModalHook, creatorShowModalHook, modalName } from '@/system/modals/creators';

export const EVipModalNames = {
  myVipPerkInfo: modalName('myVipPerkInfo'),
};

export const useVipModal = creatorShowModalHook();
export const useVipModalClose = creatorHideModalHook();
