import { put } from 'typed-redux-saga';
import { hideNotification } from '@/system/notifications/actions';
import { ESystemNotificationNames } from '@/system/notifications/system';
import { EAuthNotificationNames } from './notifications';

const { loginAlertError, unexpectedError, goToSupportAlert } = EAuthNotificationNames;
const { userBlocked, serverMessage500 } = ESystemNotificationNames;

/** A new attempt takes down what was said of the one before, which may have been somebody else's. */
export function* forgetFormerAttempt() {
  for (const id of [userBlocked, loginAlertError, unexpectedError, goToSupportAlert, serverMessage500]) {
    yield* put(hideNotification(id));
  }
}
