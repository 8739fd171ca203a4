import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
  modalName,
} from '@/system/modals/creators';

export const EProfileModalNames = {
  twoFAModal: modalName('twoFAModal'),
  bigImageInModal: 'bigImageInModal',
  notFullFilledAccountInfo: 'notFullFilledAccountInfo',
  pushSubscriptionModal: 'pushSubscriptionModal',
};

export const useProfileModal = creatorShowModalHook();
export const useProfileModalClose = creatorHideModalHook();
export const sagaProfileModal = creatorSagaModal();
export const sagaProfileModalClose = creatorSagaModalClose();
