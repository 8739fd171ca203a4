/*
 * Reads the captcha slice and combines the statuses of other slices into one answer: whether the
 * captcha is in use. `LocalCaptcha` requests a new picture when that answer turns false and a code
 * has been typed.
 */
import { getPasswordRecoveryRequestStatusSelector } from '@/_services/user/selectors';
import type { RootState } from '@/app/state';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getLoginRequestStatus, getShouldTwoFactorAuthorization } from '../authentication/selectors';
import { getVerificationPhoneStatus } from '../phone-confirmation/selectors';
import { getRegistrationRequestStatusSelector } from '../registration/selectors';
import { getFillRequiredFieldsRequestStatus } from '../required-fields/selectors';

/** The server's own captcha: a picture. */
export const getCaptcha = (state: RootState) => state.systemCaptcha.captcha;
export const getCaptchaActive = (state: RootState) => state.systemCaptcha.activeCaptcha;
export const getRecaptchaRequestCount = (state: RootState) => state.systemCaptcha.recaptchaRequestCount;
export const getCaptchaRequestStatus = (state: RootState) => state.systemCaptcha.request;
/**
 * Empty again soon after an error, because `LocalCaptcha` resets it once the form has the message.
 */
export const getCaptchaErrorMessageSelector = (state: RootState) => state.systemCaptcha.errorMessage;

/** Selectors for the statuses of all requests that send the captcha. */
const statusSelectors = [
  getLoginRequestStatus,
  getRegistrationRequestStatusSelector,
  getFillRequiredFieldsRequestStatus,
  getPasswordRecoveryRequestStatusSelector,
  getVerificationPhoneStatus,
];

/**
 * A new request that sends the captcha has to be added to `statusSelectors`, or its used picture
 * stays. Example: a login that is REJECTED while a two-factor code is required still gives true,
 * so the picture is kept.
 */
export const getIsCaptchaInUse = (state: RootState) =>
  // The same captcha is sent again with the two-factor code.
  getShouldTwoFactorAuthorization(state) ||
  statusSelectors.some((getStatus) => getStatus(state) === ERequestStatus.PENDING);
