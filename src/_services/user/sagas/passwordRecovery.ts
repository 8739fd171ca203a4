import { call, put } from 'typed-redux-saga';
import { FieldsValidationException } from '@/_services/auth/exceptions';
import { parseFieldErrors } from '@/_services/auth/parsers';
import type { FieldError } from '@/_services/auth/types';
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
} from '@/_services/user/actions';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import { withStatus } from '@/core/saga/withStatus';
import { tellFailure } from '@/system/notifications/system/tellFailure';

export function* passwordRecoverySaga() {
  yield* takeEach(getPasswordRecoveryEmailAction, tellFailure(sendRecoveryEmail));
  yield* takeEach(checkPasswordTokenAction, checkToken);
  yield* takeEach(setNewUserPasswordAction, setPassword);
}

function* sendRecoveryEmail({ email, captcha }: ReturnType<typeof getPasswordRecoveryEmailAction>) {
  const API = yield* context('API');
  yield* showFieldErrors(setPasswordRecoveryRequestErrorsAction, () =>
    withStatus(setPasswordRecoveryRequestStatusAction, function* () {
      const answer = yield* call([API.User, API.User.passwordRecovery], { email, captcha });
      if (answer?.errors) throw new FieldsValidationException(parseFieldErrors(answer.errors));
      yield* put(setPasswordRecoverySendDelay(answer?.send_delay));
    }),
  );
}

function* checkToken({ token, phone }: ReturnType<typeof checkPasswordTokenAction>) {
  const API = yield* context('API');
  yield* withStatus(setCheckPasswordTokenRequestStatusAction, function* () {
    if (!(yield* call([API.User, API.User.checkPasswordToken], { token, phone })))
      throw new Error('The code is refused');
  });
}

function* setPassword({ token, password, phone }: ReturnType<typeof setNewUserPasswordAction>) {
  const API = yield* context('API');
  yield* showFieldErrors(setNewUserPasswordErrorAction, () =>
    withStatus(setNewUserPasswordRequestStatusAction, function* () {
      const answer = yield* call([API.User, API.User.setNewUserPassword], { token, password, phone });
      if (answer?.errors) throw new FieldsValidationException(parseFieldErrors(answer.errors));
      if (!answer?.success) throw new Error('The new password is refused');
    }),
  );
}

function* showFieldErrors(show: (errors: FieldError[]) => { type: string }, work: () => unknown) {
  try {
    yield* call(work);
  } catch (error) {
    if (!(error instanceof FieldsValidationException)) throw error;
    yield* put(show(error.getFields()));
  }
}
