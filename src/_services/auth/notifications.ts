import { ServerErrorException } from '@/core/http/exceptions';
import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
  notificationName,
} from '@/system/notifications/creators';
import { errorNotice } from '@/system/notifications/system';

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
  showPasswordChangeError: notificationName('showPasswordChangeError'),
};

export const useAuthNotification = creatorShowNotificationHook();
export const useAuthNotificationClose = creatorHideNotificationHook();
export const sagaAuthNotification = creatorSagaNotification();
export const sagaAuthNotificationClose = creatorSagaNotificationClose();

// `errorNotice` only shows the texts of a `ServerErrorException`.
export const biometricSetupFailedNotice = errorNotice(
  new ServerErrorException('Signing in by fingerprint or face could not be set up. Please go on using your password.'),
);
