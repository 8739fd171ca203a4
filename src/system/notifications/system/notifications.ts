import type { UserNotification } from '@/_services/user/records';
import { getErrorText } from '@/core/http/exceptions';
import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
  notificationName,
} from '../creators';

export const ESystemNotificationNames = {
  serverMessage500: notificationName<{ message?: string }>('serverMessage500'),
  copyClipBoardSuccessAlert: notificationName('copyClipBoardSuccessAlert'),
  copyFailed: notificationName<{ text: string }>('copyFailed'),
  userStatusUnlockSuccessAlert: notificationName<{ statusName: string }>('userStatusUnlockSuccessAlert'),
  userBlocked: notificationName('userBlocked'),
  sessionEnded: notificationName('sessionEnded'),
  requestOutcomeUnknown: notificationName('requestOutcomeUnknown'),
  requestSucceeded: notificationName('requestSucceeded'),
  notAgreedLicenseTerms: notificationName<{ document: string }>('notAgreedLicenseTerms'),
  userFrozenMultiCheck: notificationName<{ support: string }>('userFrozenMultiCheck'),
  userWillBeFrozenIn: notificationName<{ time: string }>('userWillBeFrozenIn'),
  cookiesAgreementAlert: notificationName('cookiesAgreementAlert'),
  sendCustomColorErrorAlert: notificationName('sendCustomColorErrorAlert'),
  purseConfirmed: notificationName('purseConfirmed'),
  locationQueryEmailConfirmAlert: notificationName('locationQueryEmailConfirmAlert'),
  documentsRequiredAlert: notificationName('documentsRequiredAlert'),
  infoGreatBritan: notificationName('infoGreatBritan'),
  wsAlert: notificationName<Partial<UserNotification>>('wsAlert'),
};

export const useSystemNotification = creatorShowNotificationHook();
export const useSystemNotificationClose = creatorHideNotificationHook();
export const sagaSystemNotification = creatorSagaNotification();
export const sagaSystemNotificationClose = creatorSagaNotificationClose();

/**
 * Creates the notification for any error. It shows the server's text, never the message of a JavaScript error.
 *
 *     yield* put(errorNotice(error));
 */
export function errorNotice(error?: unknown) {
  const message = getErrorText(error, '');
  return sagaSystemNotification(ESystemNotificationNames.serverMessage500, {
    status: 'error',
    settings: message ? { message } : {},
  });
}
