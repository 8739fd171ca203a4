import { giveUpSignIn, postAuthLogin, postBiometricsLogin, setAuthWithSid } from './authentication/actions';
import { getUserEmailCode } from './email-confirmation/actions';
import { getVerificationSmsCode } from './phone-confirmation/actions';
import { startRegistrationAction, startRegistrationShortAction } from './registration/actions';

/** Actions that start a sign-in or registration. */
export const signInActions = [
  postAuthLogin,
  postBiometricsLogin,
  setAuthWithSid,
  startRegistrationAction,
  startRegistrationShortAction,
  getUserEmailCode,
  getVerificationSmsCode,
];

/** Actions that cancel a pending sign-in: leaving the page, or starting another one. */
export const signInCancelActions = [giveUpSignIn, ...signInActions];
