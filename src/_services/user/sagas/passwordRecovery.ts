import { call, put } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import { createErrorHandler, toFields } from '@/system/requests/createErrorHandler';
import {
  checkPasswordTokenAction,
  getPasswordRecoveryEmailAction,
  setCheckPasswordTokenRequestStatusAction,
  setNewUserPasswordAction,
  setNewUserPasswordErrorAction,
  setNewUserPasswordRequestStatusAction,
  setPasswordRecoveryRequestErrorsAction,
  setPasswordRecoveryRequestStatusAction,
  setPasswordRecoverySendDelay,
} from '../actions';
import { createEmailMaybeSentNotice } from '../createEmailMaybeSentNotice';

export function* passwordRecoverySaga() {
  yield* takeEach(getPasswordRecoveryEmailAction, getPasswordRecoveryEmailSaga, {
    storeStatus: setPasswordRecoveryRequestStatusAction,
    onError: createErrorHandler(
      [toFields(setPasswordRecoveryRequestErrorsAction)],
      (error) => createEmailMaybeSentNotice(error) || errorNotice(error),
    ),
  });
  // A wrong code shows no notice: it only changes the status.
  yield* takeEach(checkPasswordTokenAction, checkPasswordTokenSaga, {
    storeStatus: setCheckPasswordTokenRequestStatusAction,
  });
  yield* takeEach(setNewUserPasswordAction, setUserPasswordSaga, {
    storeStatus: setNewUserPasswordRequestStatusAction,
    onError: createErrorHandler([toFields(setNewUserPasswordErrorAction)]),
  });
}

function* getPasswordRecoveryEmailSaga({ email, captcha }: ReturnType<typeof getPasswordRecoveryEmailAction>) {
  const { User } = yield* context('API');
  const { send_delay } = yield* call(() => User.passwordRecovery({ email, captcha }));
  yield* put(setPasswordRecoverySendDelay(send_delay));
}

function* checkPasswordTokenSaga({ token, phone }: ReturnType<typeof checkPasswordTokenAction>) {
  const { User } = yield* context('API');
  yield* call(() => User.checkPasswordToken({ token, phone }));
}

function* setUserPasswordSaga({ token, password, phone }: ReturnType<typeof setNewUserPasswordAction>) {
  const { User } = yield* context('API');
  yield* call(() => User.setNewUserPassword({ token, password, phone }));
}
