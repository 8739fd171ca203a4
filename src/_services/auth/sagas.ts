import { userTwoFactorAuthSaga } from '@/_services/profile/two-factor-auth/sagas';
import {
  browserSignInSaga,
  userAuthenticationCryptoLoginSaga,
  userAuthenticationLoginCustomSaga,
  userAuthenticationLoginSaga,
  userAuthenticationLogoutCustomSaga,
  userBiometricsLoginCustomSaga,
} from './authentication/sagas';
import { captchaSaga } from './captcha/sagas';
import { emailConfirmationSaga } from './email-confirmation/sagas';
import { registrationSaga, trustlyRegistrationSaga } from './registration/sagas';
import { setRequiredFieldsSaga } from './required-fields/sagas';

export const accountSagas = [
  trustlyRegistrationSaga,
  registrationSaga,
  setRequiredFieldsSaga,
  emailConfirmationSaga,
  userAuthenticationLoginSaga,
  userAuthenticationCryptoLoginSaga,
  captchaSaga,
  userTwoFactorAuthSaga,
];

export const authenticationSagas = [
  userAuthenticationLogoutCustomSaga,
  userAuthenticationLoginCustomSaga,
  userBiometricsLoginCustomSaga,
  browserSignInSaga,
];
