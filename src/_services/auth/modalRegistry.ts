/*
 * Connects the names in `EAuthModalNames` with the components that draw these modals. The module
 * exports nothing: the call to `RegisterModal` runs once, when the module is first imported, so an
 * import for its side effect is enough. The names stand in `modals.ts`, which imports no screens,
 * so code that opens a modal by name doesn't have to load its component.
 */
import { RegisterModal } from '@/system/modals/registry';
import { BiometricRegistrationPromptModal } from './authentication/screens/BiometricRegistrationPromptModal';
import { SignOutModal } from './authentication/screens/SignOutModal';
import { TwoFACheckModal } from './authentication/screens/TwoFACheckModal';
import { ConfirmEmailByCodeModal } from './email-confirmation/screens/ConfirmEmailByCodeModal';
import { EAuthModalNames } from './modals';
import { ConfirmOntarioTermsModal } from './registration/screens/ConfirmOntarioTermsModal';
import { SocialNetworksErrorModal } from './social-networks/screens/SocialNetworksErrorModal';
import { SocialNetworksModal } from './social-networks/screens/SocialNetworksModal';

RegisterModal(EAuthModalNames, {
  confirmEmailByCodeModal: ConfirmEmailByCodeModal,
  socialNetworksErrorModal: SocialNetworksErrorModal,
  socialNetworksModal: SocialNetworksModal,
  signOutModal: SignOutModal,
  twoFACheckModal: TwoFACheckModal,
  confirmOntarioTermsModal: ConfirmOntarioTermsModal,
  biometricRegistrationPromptModal: BiometricRegistrationPromptModal,
});
