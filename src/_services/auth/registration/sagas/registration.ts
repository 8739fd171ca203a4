import { call, put, select } from 'typed-redux-saga';
import { expectSignInLink } from '@/_services/auth/authentication/signInLink';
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
import { getRegistrationPartner } from '../selectors';
import { registerUser, registerUserShort, tellRefusal, tellShortRefusal } from './registerUser';

export function* registrationSaga() {
  yield* takeNewest(getRegistrationConstructorAction, loadForm, {
    status: setRegistrationStatusAction,
    acrossPlayers: true,
  });
  yield* takeEach(checkFieldValidationAction, checkField);
  yield* takeEach(startRegistrationAction, registerUser, { status: setRegistrationStatusAction, tell: tellRefusal });
  yield* takeEach(startRegistrationShortAction, registerUserShort, {
    status: setRegistrationStatusAction,
    tell: tellShortRefusal,
  });
  yield* takeEach(registerUserByGoogleOneTapAction, registerByGoogle);
}

/** Without an answer the page goes on with the form that it has, or with none. */
function* loadForm({ partner }: ReturnType<typeof getRegistrationConstructorAction>) {
  const API = yield* context('API');
  try {
    yield* put(setRegistrationConstructorAction(yield* call([API.Registration, 'registerConstructor'], partner)));
  } catch (error) {
    logFailure(error);
  }
}

/** What the server can't say now it says when the form is sent. */
function* checkField({ field, value, cb }: ReturnType<typeof checkFieldValidationAction>) {
  const API = yield* context('API');
  try {
    const valid = yield* call([API.User, 'checkFieldValidation'], { field, value });
    if (valid === undefined) throw new Error('The answer has no verdict');
    cb(Boolean(valid), true);
  } catch (error) {
    logFailure(error);
    cb(true, false);
  }
}

/** The browser goes on from here, and leads back into the app by a link. */
function* registerByGoogle({ token }: ReturnType<typeof registerUserByGoogleOneTapAction>) {
  const API = yield* context('API');
  const partner = yield* select(getRegistrationPartner);
  yield* call(expectSignInLink);
  yield* call([API.Registration, 'registerByOneTap'], { token, partner });
}
