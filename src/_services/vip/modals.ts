import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
  modalName,
} from '@/system/modals/creators';

export const EVipModalNames = {
  myVipPerkInfo: modalName('myVipPerkInfo'),
};

export const useVipModal = creatorShowModalHook();
export const useVipModalClose = creatorHideModalHook();
/** @public Named by the platform, not used yet. */
export const sagaVipModal = creatorSagaModal();
/** @public Named by the platform, not used yet. */
export const sagaVipModalClose = creatorSagaModalClose();
