import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
  notificationName,
} from '@/system/notifications/creators';

export const EProfileNotificationNames = {
  userVerificationFailedAlert: notificationName('userVerificationFailedAlert'),
  profileInformationChangeSuccessful: notificationName('profileInformationChangeSuccessful'),
  profileSuccessfulWealthDeclaration: notificationName('profileSuccessfulWealthDeclaration'),
  profileWealthDeclarationRequiredToFill: notificationName('profileWealthDeclarationRequiredToFill'),
  profileWealthDeclarationRecommendedToFill: notificationName('profileWealthDeclarationRecommendedToFill'),
  userChangePasswordSuccessAlert: notificationName('userChangePasswordSuccessAlert'),
  verificationPhoneAddedSuccess: notificationName('verificationPhoneAddedSuccess'),
  historyGameSuccessCopyBetId: notificationName('historyGameSuccessCopyBetId'),
  uploadFileSuccess: notificationName('uploadFileSuccess'),
  uploadFileError: notificationName<{ error: string }>('uploadFileError'),
};

export const useProfileNotification = creatorShowNotificationHook();
export const useProfileNotificationClose = creatorHideNotificationHook();
export const sagaProfileNotification = creatorSagaNotification();
/** @public Not used yet. */
export const sagaProfileNotificationClose = creatorSagaNotificationClose();
