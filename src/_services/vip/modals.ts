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
/** @public Not used yet. Part of the platform's fixed set of names. */
export const sagaVipModal = creatorSagaModal();
/** @public Not used yet. Part of the platform's fixed set of names. */
export const sagaVipModalClose = creatorSagaModalClose();
