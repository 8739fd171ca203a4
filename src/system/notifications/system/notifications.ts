import { playerText } from '@/core/http/exceptions';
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

/**
 * The notice of any failure: the server's own words about it, or "Server error". What the program says of an error
 * never gets there.
 *
 *     yield* put(tellError(error));
 */
export function tellError(error?: unknown) {
  const message = playerText(error, '');
  return sagaSystemNotification(ESystemNotificationNames.serverMessage500, {
    status: 'error',
    settings: message ? { message } : {},
  });
}
