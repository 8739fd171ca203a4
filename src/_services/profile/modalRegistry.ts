import { RegisterModal } from '@/system/modals/registry';
import { EProfileModalNames } from './modals';
import { TwoFAModal } from './two-factor-auth/screens/TwoFAModal';

RegisterModal(EProfileModalNames, { twoFAModal: TwoFAModal });
