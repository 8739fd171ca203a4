/*
 * Assembles the auth feature for the rest of the app. The exported object bundles the API classes,
 * reducers and sagas, while the two register calls run as a side effect of importing this module
 * and tie modal and notification names to their components and texts. Sagas and hooks then only
 * use the names, such as `confirmEmailByCodeModal`, without importing the component.
 */
import type { TFunction } from 'i18next';
import type { Feature } from '@/core/feature';
import { RegisterModal } from '@/system/modals/registry';
import { RegisterNotification } from '@/system/notifications/registry';
import { Authentication } from './authentication/api';
import { userAuthentication } from './authentication/reducer';
import { BiometricRegistrationPromptModal } from './authentication/screens/BiometricRegistrationPromptModal';
import { SignOutModal } from './authentication/screens/SignOutModal';
import { TwoFACheckModal } from './authentication/screens/TwoFACheckModal';
import { SystemCaptcha } from './captcha/api';
import { EmailConfirmation } from './email-confirmation/api';
import { emailConfirmationReducer } from './email-confirmation/reducer';
import { ConfirmEmailByCodeModal } from './email-confirmation/screens/ConfirmEmailByCodeModal';
import { GeoPosition } from './geo-position/api';
import { EAuthModalNames } from './modals';
import { EAuthNotificationNames } from './notifications';
import { Registration } from './registration/api';
import { userRegistration } from './registration/reducer';
import { ConfirmOntarioTermsModal } from './registration/screens/ConfirmOntarioTermsModal';
import { FillRequiredFields } from './required-fields/api';
import { fillRequiredFieldsReducer } from './required-fields/reducer';
import { authSagas } from './sagas';
import { SocialNetworksErrorModal } from './social-networks/screens/SocialNetworksErrorModal';
import { SocialNetworksModal } from './social-networks/screens/SocialNetworksModal';

/**
 * The keys are part of the contract: sagas take `UserEmailConfirmation` from the `API` context,
 * and selectors read `state.userEmailConfirmation`, so renaming a key means changing its readers
 * too. `satisfies` checks the shape but keeps the exact types of the members, which an annotation
 * with `Feature` would widen.
 */
export const auth = {
  api: {
    UserAuthentication: Authentication,
    UserEmailConfirmation: EmailConfirmation,
    SystemCaptcha,
    UserFillRequiredFields: FillRequiredFields,
    Registration,
    GeoPosition,
  },
  reducers: {
    userAuthentication,
    userEmailConfirmation: emailConfirmationReducer,
    fillRequiredFields: fillRequiredFieldsReducer,
    registration: userRegistration,
  },
  sagas: authSagas,
} satisfies Feature;

// The names here are those that `sagaAuthModal` is called with, so a new modal needs both a name
// in `EAuthModalNames` and an entry here.
RegisterModal(EAuthModalNames, {
  confirmEmailByCodeModal: ConfirmEmailByCodeModal,
  socialNetworksErrorModal: SocialNetworksErrorModal,
  socialNetworksModal: SocialNetworksModal,
  // Not built yet: the app doesn't support crypto wallets.
  signMessageByCryptoWalletModal: null,
  signOutModal: SignOutModal,
  twoFACheckModal: TwoFACheckModal,
  confirmOntarioTermsModal: ConfirmOntarioTermsModal,
  biometricRegistrationPromptModal: BiometricRegistrationPromptModal,
});

/** Translates the app's own texts. Texts from the server are already translated and stay unchanged. */
const translateError = (t: TFunction, { error }: { error: string }) => t(error);

// Each message is a function of `t`, so the text is made when the notification is shown, not when
// this module loads.
RegisterNotification(EAuthNotificationNames, {
  messages: {
    userConfirmPasswordSuccessAlert: (t) => t('Password was successfully changed!'),
    recaptchaErrorAlert: translateError,
    loginAlertError: translateError,
    loginWrongMultipleAttempts: translateError,
    // Shown when the player requests another link although the address is already confirmed.
    sendEmailConfirmLinkErrorAlert: (t) => t('Your email is already confirmed!'),
    // Shown after a resend as well as after a change of address, for 10 seconds in both cases.
    sendEmailConfirmLinkSuccessAlert: (t) =>
      t(
        'We have sent a confirmation link to your email address. Please check your mailbox and confirm your new email address.',
      ),
    showConfirmEmailNotification: (t) =>
      t(
        'Adventurer! Your email address is not confirmed yet. Please check your mailbox and follow the link in our letter.',
      ),
    // The same text as `UNEXPECTED_ERROR` in the e-mail sagas. It is also the translation key, so
    // changing one alone would need a second translation.
    unexpectedError: (t) => t('An unexpected error occurred. Please try again later'),
    goToSupportAlert: (t) => t('Oops! Something went wrong. Please contact Customer Support via the online chat'),
    showPasswordChangeSuccess: (t) => t('Password was successfully changed!'),
    // Only the first part is translated; `reason` is added as it comes. With the reason `Too
    // short` the result is `Password was not changed! Too short`, and without one `trim` removes
    // the space left at the end.
    showPasswordChangeError: (t, { reason = '' }) => `${t('Password was not changed!')} ${reason}`.trim(),
  },
});
