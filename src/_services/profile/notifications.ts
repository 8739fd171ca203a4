import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
} from '@/system/notifications/creators';

export enum EProfileNotificationNames {
  userVerificationFailedAlert = 'userVerificationFailedAlert',
  profileInformationChangeSuccessful = 'profileInformationChangeSuccessful',
  profileSuccessfulWealthDeclaration = 'profileSuccessfulWealthDeclaration',
  profileWealthDeclarationRequiredToFill = 'profileWealthDeclarationRequiredToFill',
  profileWealthDeclarationRecommendedToFill = 'profileWealthDeclarationRecommendedToFill',
  userChangePasswordSuccessAlert = 'userChangePasswordSuccessAlert',
  verificationPhoneAddedSuccess = 'verificationPhoneAddedSuccess',
  historyGameSuccessCopyBetId = 'historyGameSuccessCopyBetId',
  uploadFileSuccess = 'uploadFileSuccess',
  uploadFileError = 'uploadFileError',
}

export const useProfileNotification = creatorShowNotificationHook();
export const useProfileNotificationClose = creatorHideNotificationHook();
export const sagaProfileNotification = creatorSagaNotification();
export const sagaProfileNotificationClose = creatorSagaNotificationClose();
