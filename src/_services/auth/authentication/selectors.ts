import type { RootState } from '@/app/state';

export const getLoginError = (state: RootState) => state.userAuthentication.error;
/** @public Not used yet. */
export const getLoginAlertError = (state: RootState) => state.userAuthentication.alertError;
/** After a sign-in or registration: the address to confirm, or true if it is unknown. */
export const getShouldConfirmEmail = (state: RootState) => state.userAuthentication.shouldConfirmEmail;
export const getShouldTwoFactorAuthorization = (state: RootState) => state.userAuthentication.twoFactorAuthorization;
/** @public Not used yet. */
export const getGoogleCaptchaToken = (state: RootState) => state.userAuthentication.googleCaptchaToken;
export const getLoginRequestStatus = (state: RootState) => state.userAuthentication.request;
/** @public Not used yet. */
export const getWaitCryptoConnectionSelector = (state: RootState) => state.userAuthentication.waitCryptoConnection;
