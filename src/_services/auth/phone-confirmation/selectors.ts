/*
 * Reads the state of the phone confirmation from `profileVerification`. `phoneIsValid` holds the
 * number's check and also the sending of the code; `verificationSms` holds the check of the
 * entered code.
 */
import type { RootState } from '@/app/state';

// The phone that is being confirmed
export const getVerificationPhoneIsValid = (state: RootState) => state.profileVerification.phoneIsValid.data;
export const getVerificationPhoneStatus = (state: RootState) => state.profileVerification.phoneIsValid.status;
export const getVerificationPhoneLabel = (state: RootState) => state.profileVerification.phoneIsValid.labelType;
/**
 * In seconds. If it is undefined, `useDescendTimer` falls back to 60.
 */
export const getVerificationPhoneSendDelay = (state: RootState) => state.profileVerification.phoneIsValid.sendDelay;
export const getVerificationPhoneLastOtpCall = (state: RootState) => state.profileVerification.phoneIsValid.lastOtpCall;
export const getVerificationPhoneCallAllowed = (state: RootState) => state.profileVerification.phoneIsValid.callAllowed;
export const getVerificationPhoneValidateStatus = (state: RootState) =>
  state.profileVerification.phoneIsValid.statusServerValidate;
/**
 * Returns the stored array itself. A copy made here would be new on each call and would rerun the
 * effects that depend on it.
 */
export const getVerificationPhoneErrors = (state: RootState) => state.profileVerification.phoneIsValid.errors;

// The SMS code
export const getVerificationSmsCodeStatus = (state: RootState) => state.profileVerification.verificationSms.status;
export const getVerificationSmsCodeErrors = (state: RootState) => state.profileVerification.verificationSms.errors;
export const getVerificationSmsCodeMaxAttempts = (state: RootState) =>
  state.profileVerification.verificationSms.maxAttempts;
