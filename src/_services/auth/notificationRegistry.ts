/*
 * Supplies the texts of the auth notifications. Importing the module registers them, as it exports
 * nothing. Each entry is a function of `t`, so the text is translated when the function is called,
 * not when the module loads. Entries with `translateError` take their text from the notification's
 * own data; the others have a fixed one.
 */
import type { TFunction } from 'i18next';
import { RegisterNotification } from '@/system/notifications/registry';
import { EAuthNotificationNames } from './notifications';

/** The server's own text, or one of ours. */
const translateError = (t: TFunction, { error }: { error: string }) => t(error);

RegisterNotification(EAuthNotificationNames, {
  messages: {
    // The English sentence is also the key given to `t`, so rewording it changes which translation
    // is looked up.
    userConfirmPasswordSuccessAlert: (t) => t('Password was successfully changed!'),
    recaptchaErrorAlert: translateError,
    loginAlertError: translateError,
    loginWrongMultipleAttempts: translateError,
    sendEmailConfirmLinkErrorAlert: (t) => t('Your email is already confirmed!'),
    sendEmailConfirmLinkSuccessAlert: (t) =>
      t(
        'We have sent a confirmation link to your email address. Please check your mailbox and confirm your new email address.',
      ),
    showConfirmEmailNotification: (t) =>
      t(
        'Adventurer! Your email address is not confirmed yet. Please check your mailbox and follow the link in our letter.',
      ),
    unexpectedError: (t) => t('An unexpected error occurred. Please try again later'),
    goToSupportAlert: (t) => t('Oops! Something went wrong. Please contact Customer Support via the online chat'),
    showPasswordChangeSuccess: (t) => t('Password was successfully changed!'),
    showPasswordChangeError: (t) => t('Password was not changed!'),
  },
});
