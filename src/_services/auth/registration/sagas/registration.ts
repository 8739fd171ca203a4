/*
 * Connects the registration actions to the sagas that carry them out. The full and the short
 * registration store their progress through the same status action and share one lock, but each
 * has its own error handler. Loading the form's constructor and checking a field handle their
 * failures themselves, so those don't reach the watchers.
 */
import { call, put, select } from 'typed-redux-saga';
import { logFailure } from '@/core/log';
import { context } from '@/core/saga/context';
import { ignoreWhileRunning } from '@/core/saga/ignoreWhileRunning';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { allowSignInLink } from '../../authentication/signInLink';
import { signInCancelActions } from '../../signInActions';
import {
  checkFieldValidationAction,
  getRegistrationConstructorAction,
  registerUserByGoogleOneTapAction,
  setRegistrationConstructorAction,
  setRegistrationStatusAction,
  startRegistrationAction,
  startRegistrationShortAction,
} from '../actions';
import { getRegistrationPartner } from '../firstBundle';
import {
  registerUserSaga,
  registerUserShortSaga,
  showRegistrationError,
  showShortRegistrationError,
} from './registerUser';

/** Prevents a second account: a registration is ignored while another one is running. */
const oneAtATime = <Action>(register: (action: Action) => Generator) =>
  ignoreWhileRunning(() => 'registration', register);

// A second registration is ignored, so it must not cancel the first one.
const cancelActions = signInCancelActions.filter(
  (action) => action !== startRegistrationAction && action !== startRegistrationShortAction,
);

export function* registrationSaga() {
  yield* takeNewest(getRegistrationConstructorAction, loadRegisterConstructor, {
    storeStatus: setRegistrationStatusAction,
    survivesPlayerChange: true,
  });
  yield* takeEach(checkFieldValidationAction, checkFieldValidationSaga);
  yield* takeEach(startRegistrationAction, oneAtATime(registerUserSaga), {
    storeStatus: setRegistrationStatusAction,
    onError: showRegistrationError,
    until: cancelActions,
  });
  // Both forms use the key `registration`, so a short registration is also ignored while a full
  // one is running, and the other way round.
  yield* takeEach(startRegistrationShortAction, oneAtATime(registerUserShortSaga), {
    storeStatus: setRegistrationStatusAction,
    onError: showShortRegistrationError,
    until: cancelActions,
  });
  yield* takeEach(registerUserByGoogleOneTapAction, registerUserByGoogleOneTapSaga);
}

/**
 * After a failure no constructor is put, so the one already in the store stays.
 */
function* loadRegisterConstructor({ partner }: ReturnType<typeof getRegistrationConstructorAction>) {
  const { Registration } = yield* context('API');
  try {
    yield* put(setRegistrationConstructorAction(yield* call(() => Registration.registerConstructor(partner))));
  } catch (error) {
    logFailure(error);
  }
}

/**
 * Reports through `cb(valid, isCertain)`: a value the server refuses gives `(false, true)`, while
 * a failed request gives `(true, false)`, so a network error doesn't block the field.
 */
function* checkFieldValidationSaga({ field, value, cb }: ReturnType<typeof checkFieldValidationAction>) {
  const { User } = yield* context('API');
  try {
    const valid = yield* call(() => User.checkFieldValidation({ field, value }));
    const isCertain = true;
    cb(valid, isCertain);
  } catch (error) {
    logFailure(error);
    const isCertain = false;
    // Sending the form validates the value again.
    cb(true, isCertain);
  }
}

/** The sign-in takes place in the browser, and a link then returns to the app. */
function* registerUserByGoogleOneTapSaga({ token }: ReturnType<typeof registerUserByGoogleOneTapAction>) {
  const { Registration } = yield* context('API');
  const partner = yield* select(getRegistrationPartner);
  // Comes before the request, so the link is already allowed when the browser returns with it. The
  // result of the request itself isn't used.
  yield* call(allowSignInLink);
  yield* call(() => Registration.registerByOneTap({ token, partner }));
}
