/*
 * Defines the actions of signing in: those that start a request, those that report its outcome and
 * those that reset the state. The functions given to `defineAction` only arrange their arguments
 * into named fields; none of them checks or converts a value. Several outcomes correspond to
 * exceptions of the login request, such as field errors, an e-mail address to confirm or a
 * required two-factor code.
 */
import type { FieldError } from '@/core/http/serverTexts';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { BiometricKeyPair, BiometricLoginData, LoginData } from './types';

/**
 * The values have to differ from each other, since an action is recognised by its type. The
 * prefixes are no reliable guide to the role: `SET_AUTH_WITH_SID` starts a sign-in, although most
 * `SET_` types report something.
 */
export enum EUserAuthentication {
  POST_AUTH_LOGIN = '@authentication/POST_AUTH_LOGIN',
  POST_BIOMETRICS_REGISTER = '@authentication/POST_BIOMETRICS_REGISTER',
  POST_BIOMETRICS_LOGIN = '@authentication/POST_BIOMETRICS_LOGIN',
  /**
   * `POST_AUTH_LOGIN` can carry a `sid` as well, so code that deals with sign-ins by session id
   * has to consider both types.
   */
  SET_AUTH_WITH_SID = '@authentication/SET_AUTH_WITH_SID',
  SET_AUTH_LOGIN_ERROR = '@authentication/SET_AUTH_LOGIN_ERROR',
  SET_AUTH_LOGIN_ALERT_ERROR = '@authentication/SET_AUTH_LOGIN_ALERT_ERROR',
  SET_AUTH_EMAIL_CONFIRMATION = '@authentication/SET_AUTH_EMAIL_CONFIRMATION',
  SET_AUTH_TWO_FACTOR_AUTHORIZATION = '@authentication/SET_AUTH_TWO_FACTOR_AUTHORIZATION',
  SET_AUTH_REQUEST_STATUS = '@authentication/SET_AUTH_REQUEST_STATUS',
  RESET_AUTH_ERRORS = '@authentication/RESET_AUTH_ERRORS',
  GET_CRYPTO_WALLET_SIGN = '@authentication/GET_CRYPTO_WALLET_SIGN',
  SET_CRYPTO_WALLET_SIGN = '@authentication/SET_CRYPTO_WALLET_SIGN',
  AUTH_CRYPTO_WALLET = '@authentication/AUTH_CRYPTO_WALLET',
  /**
   * The value contains `AUTH`, unlike the name, so a search for one doesn't find the other.
   */
  RESET_GOOGLE_CAPTCHA = '@authentication/RESET_AUTH_GOOGLE_CAPTCHA',
  GET_FINGERPRINT_VISITOR_ID = '@authentication/GET_FINGERPRINT_VISITOR_ID',
  SET_FINGERPRINT_VISITOR_ID = '@authentication/SET_FINGERPRINT_VISITOR_ID',
  SET_WAIT_CRYPTO_CONNECTION = '@authentication/SET_WAIT_CRYPTO_CONNECTION',
  SET_NEW_PASSWORD = '@authentication/SET_NEW_PASSWORD',
  GIVE_UP_SIGN_IN = '@authentication/GIVE_UP_SIGN_IN',
}

/** If `sid` is given, signs in with it instead of `login`. */
export const postAuthLogin = defineAction(
  EUserAuthentication.POST_AUTH_LOGIN,
  (login: LoginData, sid?: string, nextPathName?: string) => ({ login, sid, nextPathName }),
);

/**
 * Carries the whole key pair, while `authBiometricsRegister` of the API takes a single key.
 */
export const postBiometricsRegister = defineAction(
  EUserAuthentication.POST_BIOMETRICS_REGISTER,
  (keyPair: BiometricKeyPair) => ({ keyPair }),
);

/**
 * `nextPathName` stays outside `login`, because the API posts every field of `login` to the
 * server.
 */
export const postBiometricsLogin = defineAction(
  EUserAuthentication.POST_BIOMETRICS_LOGIN,
  (login: BiometricLoginData, nextPathName?: string) => ({ login, nextPathName }),
);

/** Signs in with the id of an existing session. */
export const setAuthWithSid = defineAction(
  EUserAuthentication.SET_AUTH_WITH_SID,
  (sid: string, nextPathName?: string) => ({ sid, nextPathName }),
);

/**
 * Takes a list, so that errors can be matched to form fields, as in `[{ field: 'login', error:
 * 'no' }]`.
 */
export const setAuthLoginError = defineAction(EUserAuthentication.SET_AUTH_LOGIN_ERROR, (error: FieldError[]) => ({
  error,
}));

/**
 * For a single text that names no field, unlike `setAuthLoginError`.
 */
export const setAuthLoginAlertError = defineAction(EUserAuthentication.SET_AUTH_LOGIN_ALERT_ERROR, (error: string) => ({
  error,
}));

/** `status` is the e-mail address to confirm, or true if the address isn't known. */
export const setAuthEmailConfirmation = defineAction(
  EUserAuthentication.SET_AUTH_EMAIL_CONFIRMATION,
  (status: boolean | string = true) => ({ status }),
);

/**
 * Has no default, unlike `setAuthEmailConfirmation`, so the caller has to pass the value in both
 * directions.
 */
export const setAuthTwoFactorAuthorization = defineAction(
  EUserAuthentication.SET_AUTH_TWO_FACTOR_AUTHORIZATION,
  (status: boolean) => ({ status }),
);

/**
 * The payload doesn't tell which request the status belongs to.
 */
export const setAuthRequestStatus = defineAction(
  EUserAuthentication.SET_AUTH_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/** Resets the whole slice, not only the errors. */
export const resetAuthErrors = defineAction(EUserAuthentication.RESET_AUTH_ERRORS);

/** @public Starts the sign-in with a crypto wallet, which the app doesn't support yet. */
export const getCryptoWalletSignAction = defineAction(
  EUserAuthentication.GET_CRYPTO_WALLET_SIGN,
  (wallet: { wallet_public_address: string; all_wallets_public_addresses: string[]; wallet: string }) => wallet,
);

/** @public Not used yet. */
export const setCryptoWalletSignAction = defineAction(
  EUserAuthentication.SET_CRYPTO_WALLET_SIGN,
  (sign: { message: string; token: string }) => sign,
);

/** @public Not used yet. */
export const authCryptoWalletAction = defineAction(
  EUserAuthentication.AUTH_CRYPTO_WALLET,
  (signature: { token: string; signedMessage: string; wallets: string[]; wallet: string }) => signature,
);

/** Resets the whole slice, not only the captcha. */
export const resetGoogleCaptchaToken = defineAction(EUserAuthentication.RESET_GOOGLE_CAPTCHA);

/**
 * Has no payload. The id itself is carried by `setFingerprintVisitorId`.
 */
export const getFingerprintVisitorId = defineAction(EUserAuthentication.GET_FINGERPRINT_VISITOR_ID);

export const setFingerprintVisitorId = defineAction(
  EUserAuthentication.SET_FINGERPRINT_VISITOR_ID,
  (visitorId: string) => ({ visitorId }),
);

/** @public Not used yet. */
export const setWaitCryptoConnectionAction = defineAction(
  EUserAuthentication.SET_WAIT_CRYPTO_CONNECTION,
  (status: boolean) => ({ status }),
);

/**
 * The order matches `setNewPassword` of the API. Both arguments are strings, so the compiler can't
 * notice if they are swapped.
 */
export const setNewPasswordAction = defineAction(
  EUserAuthentication.SET_NEW_PASSWORD,
  (password: string, confirmPassword: string) => ({ password, confirmPassword }),
);

/** Cancels a pending sign-in or registration. */
export const giveUpSignIn = defineAction(EUserAuthentication.GIVE_UP_SIGN_IN);
