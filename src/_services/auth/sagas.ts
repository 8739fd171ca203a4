/*
 * Gathers the sagas for signing in and out, registration, required fields, confirmation, captcha
 * and position in one list, so that they can be started together.
 */
import {
  browserSignInSaga,
  playerRecordSaga,
  userAuthenticationCryptoLoginSaga,
  userAuthenticationLoginCustomSaga,
  userAuthenticationLoginSaga,
  userAuthenticationLogoutCustomSaga,
  userBiometricsLoginCustomSaga,
} from './authentication/sagas';
import { captchaSaga } from './captcha/sagas';
import { emailConfirmationSaga } from './email-confirmation/sagas';
import { geoPositionSagas } from './geo-position/sagas';
import { registrationSaga, trustlyRegistrationSaga } from './registration/sagas';
import { setRequiredFieldsSaga } from './required-fields/sagas';

/**
 * A new saga of this folder has to be added here to be part of the list. `geoPositionSagas` is a
 * list itself and is therefore spread.
 */
export const authSagas = [
  trustlyRegistrationSaga,
  registrationSaga,
  setRequiredFieldsSaga,
  emailConfirmationSaga,
  userAuthenticationLoginSaga,
  userAuthenticationCryptoLoginSaga,
  captchaSaga,
  ...geoPositionSagas,
  userAuthenticationLogoutCustomSaga,
  userAuthenticationLoginCustomSaga,
  userBiometricsLoginCustomSaga,
  browserSignInSaga,
  playerRecordSaga,
];
