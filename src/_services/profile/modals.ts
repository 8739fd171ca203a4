import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
} from '@/system/modals/creators';

export const EProfileModalNames = {
  twoFAModal: 'twoFAModal',
  bigImageInModal: 'bigImageInModal',
  notFullFilledAccountInfo: 'notFullFilledAccountInfo',
  pushSubscriptionModal: 'pushSubscriptionModal',
};

export const useProfileModal = creatorShowModalHook();
export const useProfileModalClose = creatorHideModalHook();
export const sagaProfileModal = creatorSagaModal();
export const sagaProfileModalClose = creatorSagaModalClose();
