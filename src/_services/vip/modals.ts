import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
} from '@/system/modals/creators';

export const EVipModalNames = {
  myVipPerkInfo: 'myVipPerkInfo',
};

export const useVipModal = creatorShowModalHook();
export const useVipModalClose = creatorHideModalHook();
export const sagaVipModal = creatorSagaModal();
export const sagaVipModalClose = creatorSagaModalClose();
