/*
 * Looks up the texts of the sign-in page, the two-factor form and the biometric prompt, with the
 * English wording as the key. These are hooks, so they must be called from a component or another
 * hook. Each call translates again and builds a new object, so don't use the result itself as an
 * effect dependency: it would differ on each render, even when the texts are the same.
 */
import { useTranslation } from '@/core/language/useTranslation';

/** All texts of the sign-in page. */
export function useLoginPageTranslations() {
  const { t } = useTranslation();
  return {
    signIn: t('Sign in'),
    signUp: t('Sign up'),
    or: t('or'),
    passwordReset: t('Password reset'),

    labelLogin: t('Phone or Email'),
    labelPassword: t('Password'),
    placeholderEmail: t('Email'),
    fieldCanNotBeEmpty: t('This field can not be empty'),
    phoneValidationError: t('Please enter a valid mobile number (with country code)'),

    ontarioFit: t('By continuing, I confirm I am fit to play'),
    ontarioFitError: t('You must confirm you are fit to play'),
    ontarioFitTooltip: t(
      'This means you acknowledge you are not under the influence of alcohol or any other substance that may impair your judgment.',
    ),
  };
}

export function useTwoFACheckMessages() {
  const { t } = useTranslation();
  return {
    title: t('Two-factor authorization'),
    caption: t('Enter the code from the Google Authenticator application in this field'),
    cancel: t('Cancel'),
    signIn: t('Sign in'),
    codeTooShort: t('Must be 6 characters'),
  };
}

export function useBiometricPromptMessages() {
  const { t } = useTranslation();
  return {
    title: t('Biometric'),
    text: t('Improve security and convenience by enabling fingerprint or facial authorization'),
    improve: t('Improve'),
    skip: t('Skip'),
  };
}
