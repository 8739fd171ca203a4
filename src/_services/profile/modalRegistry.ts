import { RegisterModal } from '@/system/modals/registry';
import { EProfileModalNames } from './modals';
import { TwoFAModal } from './two-factor-auth/screens/TwoFAModal';
import { BigImageInModal } from './verification/screens/documents/BigImageInModal';
import { NotFullFilledAccountInfo } from './verification/screens/documents/NotFullFilledAccountInfo';

RegisterModal(EProfileModalNames, {
  twoFAModal: TwoFAModal,
  bigImageInModal: BigImageInModal,
  notFullFilledAccountInfo: NotFullFilledAccountInfo,
});
