import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
} from '@/system/notifications/creators';

export enum ESystemNotificationNames {
  sendCustomColorErrorAlert = 'sendCustomColorErrorAlert',
  serverMessage500 = 'serverMessage500',
  copyClipBoardSuccessAlert = 'copyClipBoardSuccessAlert',
  userStatusUnlockSuccessAlert = 'userStatusUnlockSuccessAlert',
  userBlocked = 'userBlocked',
  notAgreedLicenseTerms = 'notAgreedLicenseTerms',
  userFrozenMultiCheck = 'userFrozenMultiCheck',
  userWillBeFrozenIn = 'userWillBeFrozenIn',
  cookiesAgreementAlert = 'cookiesAgreementAlert',
  purseConfirmed = 'purseConfirmed',
  locationQueryEmailConfirmAlert = 'locationQueryEmailConfirmAlert',
  documentsRequiredAlert = 'documentsRequiredAlert',
  infoGreatBritan = 'infoGreatBritan',
  wsAlert = 'wsAlert',
}

export const useSystemNotification = creatorShowNotificationHook();
export const useSystemNotificationClose = creatorHideNotificationHook();
export const sagaSystemNotification = creatorSagaNotification();
export const sagaSystemNotificationClose = creatorSagaNotificationClose();
