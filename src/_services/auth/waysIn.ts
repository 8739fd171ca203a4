import { giveUpSignIn, postAuthLogin, postBiometricsLogin, setAuthWithSid } from './authentication/actions';
import { getUserEmailCode } from './email-confirmation/actions';
import { getVerificationSmsCode } from './phone-confirmation/actions';
import { startRegistrationAction, startRegistrationShortAction } from './registration/actions';

/** Each begins an attempt to get in. */
export const waysIn = [
  postAuthLogin,
  postBiometricsLogin,
  setAuthWithSid,
  startRegistrationAction,
  startRegistrationShortAction,
  getUserEmailCode,
  getVerificationSmsCode,
];

/** What drops an attempt that is under way: only the newest counts, whatever its way. */
export const endOfAttempt = [giveUpSignIn, ...waysIn];
