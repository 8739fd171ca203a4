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

/**
 * Ignores a second registration while one is running. Disabling the form's button isn't enough: after a lost connection
 * the form is mounted again, with the button enabled.
 */
const oneAtATime = <Action>(register: (action: Action) => Generator) =>
  ignoreWhileRunning(() => 'registration', register);

/** Actions that cancel a registration. Another registration doesn't: it is ignored. */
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
  yield* takeEach(startRegistrationShortAction, oneAtATime(registerUserShortSaga), {
    storeStatus: setRegistrationStatusAction,
    onError: showShortRegistrationError,
    until: cancelActions,
  });
  yield* takeEach(registerUserByGoogleOneTapAction, registerUserByGoogleOneTapSaga);
}

/** Loads the form's configuration. If the request fails, the page keeps its current configuration. */
function* loadRegisterConstructor({ partner }: ReturnType<typeof getRegistrationConstructorAction>) {
  const { Registration } = yield* context('API');
  try {
    yield* put(setRegistrationConstructorAction(yield* call(() => Registration.registerConstructor(partner))));
  } catch (error) {
    logFailure(error);
  }
}

/**
 * Validates a field on the server. If the request fails, the value counts as valid: sending the form validates it
 * again.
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
    cb(true, isCertain);
  }
}

/** Opens the browser with the token. The sign-in takes place there, and a link then returns to the app. */
function* registerUserByGoogleOneTapSaga({ token }: ReturnType<typeof registerUserByGoogleOneTapAction>) {
  const { Registration } = yield* context('API');
  const partner = yield* select(getRegistrationPartner);
  yield* call(allowSignInLink);
  yield* call(() => Registration.registerByOneTap({ token, partner }));
}
