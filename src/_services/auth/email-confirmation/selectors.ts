/*
 * Reads the e-mail confirmation's part of the state, which `feature.ts` registers under
 * `userEmailConfirmation`.
 */
import type { RootState } from '@/app/state';

export const getUserEmailConfirmationError = (state: RootState) => state.userEmailConfirmation.error;
export const getAttemptsLimitReached = (state: RootState) => state.userEmailConfirmation.attemptsLimitReached;
export const getUserEmailConfirmationStatus = (state: RootState) => state.userEmailConfirmation.requestStatusCode;
/**
 * The outcome of a resend: true, false or undefined. The progress of the request is in
 * `getUserEmailConfirmationResendStatus`, so the two similar names aren't interchangeable.
 */
export const getUserEmailConfirmationResend = (state: RootState) => state.userEmailConfirmation.resendStatus;
export const getUserEmailConfirmationResendStatus = (state: RootState) =>
  state.userEmailConfirmation.requestStatusResend;
export const getPendingConfirmationStatus = (state: RootState) => state.userEmailConfirmation.requestStatusPending;
export const getShouldConfirmEmailWithCode = (state: RootState) =>
  state.userEmailConfirmation.shouldConfirmEmailWithCode;
export const getChangeEmailError = (state: RootState) => state.userEmailConfirmation.emailChangeError;
