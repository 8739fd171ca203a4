import { later } from '@/app/later';
import { RegisterModal } from '@/system/modals/registry';
import { EAuthModalNames } from './modals';

RegisterModal(EAuthModalNames, {
  confirmEmailByCodeModal: later('ConfirmEmailByCodeModal'),
  socialNetworksErrorModal: later('SocialNetworksErrorModal'),
  socialNetworksModal: later('SocialNetworksModal'),
  twoFACheckModal: later('TwoFACheckModal'),
  confirmOntarioTermsModal: later('ConfirmOntarioTermsModal'),
  biometricRegistrationPromptModal: later('BiometricRegistrationPromptModal'),
});
