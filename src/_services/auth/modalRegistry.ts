import { later } from '@/app/later';
import { RegisterModal } from '@/system/modals/registry';
import { EAuthModalNames } from './modals';

RegisterModal({
  [EAuthModalNames.confirmEmailByCodeModal]: later('ConfirmEmailByCodeModal'),
  [EAuthModalNames.socialNetworksErrorModal]: later('SocialNetworksErrorModal'),
  [EAuthModalNames.socialNetworksModal]: later('SocialNetworksModal'),
  [EAuthModalNames.twoFACheckModal]: later('TwoFACheckModal'),
  [EAuthModalNames.confirmOntarioTermsModal]: later('ConfirmOntarioTermsModal'),
  [EAuthModalNames.biometricRegistrationPromptModal]: later('BiometricRegistrationPromptModal'),
});
