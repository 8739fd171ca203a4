/*
 * Declares the auth notifications and the means to show and hide them. The names carry the type of
 * the data that a notification needs, and `notificationRegistry.ts` gives the same keys their
 * texts. Texts are kept out of here, so code that only shows a notification needs just this
 * module.
 */
import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
  notificationName,
} from '@/system/notifications/creators';

/**
 * The type argument is the notification's data: `translateError` in the registry reads `error`
 * from it.
 */
export const EAuthNotificationNames = {
  userConfirmPasswordSuccessAlert: notificationName('userConfirmPasswordSuccessAlert'),
  recaptchaErrorAlert: notificationName<{ error: string }>('recaptchaErrorAlert'),
  loginAlertError: notificationName<{ error: string }>('loginAlertError'),
  sendEmailConfirmLinkErrorAlert: notificationName('sendEmailConfirmLinkErrorAlert'),
  loginWrongMultipleAttempts: notificationName<{ error: string }>('loginWrongMultipleAttempts'),
  sendEmailConfirmLinkSuccessAlert: notificationName('sendEmailConfirmLinkSuccessAlert'),
  unexpectedError: notificationName('unexpectedError'),
  goToSupportAlert: notificationName('goToSupportAlert'),
  showConfirmEmailNotification: notificationName('showConfirmEmailNotification'),
  showPasswordChangeSuccess: notificationName('showPasswordChangeSuccess'),
  showPasswordChangeError: notificationName<{ reason?: string }>('showPasswordChangeError'),
};

/**
 * The two hooks are for components, the two `saga` creators below for sagas.
 */
export const useAuthNotification = creatorShowNotificationHook();
export const useAuthNotificationClose = creatorHideNotificationHook();
export const sagaAuthNotification = creatorSagaNotification();
export const sagaAuthNotificationClose = creatorSagaNotificationClose();
