import { creatorHideModalHook, creatorShowModalHook, modalName } from '@/system/modals/creators';
import type { ExamplePicture } from './verification/types';

export const EProfileModalNames = {
  twoFAModal: modalName('twoFAModal', { inAnyCurrency: true }),
  bigImageInModal: modalName<{ imageSrc: { original: ExamplePicture } }>('bigImageInModal'),
  notFullFilledAccountInfo: modalName('notFullFilledAccountInfo'),
};

export const useProfileModal = creatorShowModalHook();
export const useProfileModalClose = creatorHideModalHook();
