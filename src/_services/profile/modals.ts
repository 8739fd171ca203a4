import {
  creatorHideModalHook,
  creatorSagaModal,
  creatorSagaModalClose,
  creatorShowModalHook,
  modalName,
} from '@/system/modals/creators';
import type { ExamplePicture } from './verification/types';

export const EProfileModalNames = {
  twoFAModal: modalName('twoFAModal', { survivesCurrencyChange: true }),
  bigImageInModal: modalName<{ imageSrc: { original: ExamplePicture } }>('bigImageInModal'),
  notFullFilledAccountInfo: modalName('notFullFilledAccountInfo'),
  pushSubscriptionModal: modalName('pushSubscriptionModal'),
};

export const useProfileModal = creatorShowModalHook();
export const useProfileModalClose = creatorHideModalHook();
/** @public Not used yet. */
export const sagaProfileModal = creatorSagaModal();
/** @public Not used yet. */
export const sagaProfileModalClose = creatorSagaModalClose();
