// All pages and modals of signing in and up load as one part.
export { BiometricRegistrationPromptModal } from '../authentication/screens/BiometricRegistrationPromptModal';
export { TwoFACheckModal } from '../authentication/screens/TwoFACheckModal';
export { ConfirmEmailByCodeModal } from '../email-confirmation/screens/ConfirmEmailByCodeModal';
export { ShowConfirmEmailModal } from '../email-confirmation/screens/ShowConfirmEmailModal';
export { ConfirmOntarioTermsModal } from '../registration/screens/ConfirmOntarioTermsModal';
export { SocialNetworksErrorModal } from '../social-networks/screens/SocialNetworksErrorModal';
export { SocialNetworksModal } from '../social-networks/screens/SocialNetworksModal';
export { CreateNewPasswordPage } from './CreateNewPasswordPage';
export { EmailConfirmationPage } from './EmailConfirmationPage';
export { FillRequiredFieldsPage } from './FillRequiredFieldsPage';
export { LoginPage } from './LoginPage';
export { RecoveryPassword } from './RecoveryPassword';
export { RegistrationPage } from './RegistrationPage';
