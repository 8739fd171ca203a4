import { call, put } from 'typed-redux-saga';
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
import { FieldsValidationException } from '@/core/http/exceptions';
import type { FieldError } from '@/core/http/serverTexts';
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
      const { send_delay } = yield* call([API.User, API.User.passwordRecovery], { email, captcha });
      yield* put(setPasswordRecoverySendDelay(send_delay));
    }),
  );
}

function* checkToken({ token, phone }: ReturnType<typeof checkPasswordTokenAction>) {
  const API = yield* context('API');
  yield* withStatus(setCheckPasswordTokenRequestStatusAction, () => API.User.checkPasswordToken({ token, phone }));
}

function* setPassword({ token, password, phone }: ReturnType<typeof setNewUserPasswordAction>) {
  const API = yield* context('API');
  yield* showFieldErrors(setNewUserPasswordErrorAction, () =>
    withStatus(setNewUserPasswordRequestStatusAction, () => API.User.setNewUserPassword({ token, password, phone })),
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
