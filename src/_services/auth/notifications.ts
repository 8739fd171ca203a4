import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
} from '@/system/notifications/creators';

export enum EAuthNotificationNames {
  userConfirmPasswordSuccessAlert = 'userConfirmPasswordSuccessAlert',
  recaptchaErrorAlert = 'recaptchaErrorAlert',
  loginAlertError = 'loginAlertError',
  sendEmailConfirmLinkErrorAlert = 'sendEmailConfirmLinkErrorAlert',
  loginWrongMultipleAttempts = 'loginWrongMultipleAttempts',
  sendEmailConfirmLinkSuccessAlert = 'sendEmailConfirmLinkSuccessAlert',
  unexpectedError = 'unexpectedError',
  goToSupportAlert = 'goToSupportAlert',
  showConfirmEmailNotification = 'showConfirmEmailNotification',
  showPasswordChangeSuccess = 'showPasswordChangeSuccess',
  showPasswordChangeError = 'showPasswordChangeError',
}

export const useAuthNotification = creatorShowNotificationHook();
export const useAuthNotificationClose = creatorHideNotificationHook();
export const sagaAuthNotification = creatorSagaNotification();
export const sagaAuthNotificationClose = creatorSagaNotificationClose();
