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
/** @public Not used yet. */
export const sagaVipModal = creatorSagaModal();
/** @public Not used yet. */
export const sagaVipModalClose = creatorSagaModalClose();
