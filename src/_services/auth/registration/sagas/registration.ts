import { call, put, select } from 'typed-redux-saga';
import { expectSignInLink } from '@/_services/auth/authentication/signInLink';
import { endOfAttempt } from '@/_services/auth/waysIn';
import { logFailure } from '@/core/log';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import {
  checkFieldValidationAction,
  getRegistrationConstructorAction,
  registerUserByGoogleOneTapAction,
  setRegistrationConstructorAction,
  setRegistrationStatusAction,
  startRegistrationAction,
  startRegistrationShortAction,
} from '../actions';
import { getRegistrationPartner } from '../firstPage';
import { registerUserSaga, registerUserShortSaga, tellRefusal, tellShortRefusal } from './registerUser';

export function* registrationSaga() {
  yield* takeNewest(getRegistrationConstructorAction, getRegisterConstructor, {
    status: setRegistrationStatusAction,
    survivesPlayerChange: true,
  });
  yield* takeEach(checkFieldValidationAction, checkFieldValidationSaga);
  yield* takeEach(startRegistrationAction, registerUserSaga, {
    status: setRegistrationStatusAction,
    onError: tellRefusal,
    until: endOfAttempt,
  });
  yield* takeEach(startRegistrationShortAction, registerUserShortSaga, {
    status: setRegistrationStatusAction,
    onError: tellShortRefusal,
    until: endOfAttempt,
  });
  yield* takeEach(registerUserByGoogleOneTapAction, registerUserByGoogleOneTapSaga);
}

/** Without an answer the page goes on with the form that it has, or with none. */
function* getRegisterConstructor({ partner }: ReturnType<typeof getRegistrationConstructorAction>) {
  const { Registration } = yield* context('API');
  try {
    yield* put(setRegistrationConstructorAction(yield* call(() => Registration.registerConstructor(partner))));
  } catch (error) {
    logFailure(error);
  }
}

/** What the server can't say now it says when the form is sent. */
function* checkFieldValidationSaga({ field, value, cb }: ReturnType<typeof checkFieldValidationAction>) {
  const { User } = yield* context('API');
  try {
    const valid = yield* call(() => User.checkFieldValidation({ field, value }));
    if (valid === undefined) throw new Error('The answer has no verdict');
    cb(Boolean(valid), true);
  } catch (error) {
    logFailure(error);
    cb(true, false);
  }
}

/** The browser goes on from here, and leads back into the app by a link. */
function* registerUserByGoogleOneTapSaga({ token }: ReturnType<typeof registerUserByGoogleOneTapAction>) {
  const { Registration } = yield* context('API');
  const partner = yield* select(getRegistrationPartner);
  yield* call(expectSignInLink);
  yield* call(() => Registration.registerByOneTap({ token, partner }));
}
