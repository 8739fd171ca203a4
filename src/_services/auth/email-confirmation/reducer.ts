import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import { userLoginSuccess } from '@/core/session/actions';
import {
  clearUserEmailChangeErrorAction,
  setCodeErrorRequestAttempts,
  setPendingConfirmationStatus,
  setShowEmailConfirmationWithCode,
  setUserEmailChangeErrorAction,
  setUserEmailCodeError,
  setUserEmailCodeStatus,
  setUserEmailResend,
  setUserEmailResendStatus,
} from './actions';
import { emailConfirmationState } from './types';

// Kept on sign-out: the server may sign out players who still have to enter the code.
keepState('userEmailConfirmation', { onSignOut: true, onCurrencyOrLanguageChange: true });

export const emailConfirmationReducer = createReducer(emailConfirmationState, (builder) =>
  builder
    .addCase(setShowEmailConfirmationWithCode, (state, action) => {
      const { limitReached, canChangeEmail, userEmail, userId, mailBoxLink } = action;
      if (userEmail && userEmail !== state.shouldConfirmEmailWithCode?.userEmail) {
        // The statuses belong to the previous address.
        state.requestStatusCode = ERequestStatus.INIT;
        state.requestStatusResend = ERequestStatus.INIT;
        state.resendStatus = undefined;
      }
      state.attemptsLimitReached = limitReached;
      state.shouldConfirmEmailWithCode = userEmail ? { canChangeEmail, userEmail, userId, mailBoxLink } : undefined;
    })
    .addCase(setUserEmailCodeError, (state, { errors }) => {
      state.error = errors;
    })
    .addCase(setCodeErrorRequestAttempts, (state, { isError }) => {
      state.attemptsLimitReached = isError;
    })
    .addCase(setUserEmailCodeStatus, (state, { status }) => {
      state.requestStatusCode = status;
    })
    .addCase(setUserEmailResend, (state, { status }) => {
      state.resendStatus = status;
      // A new code has attempts of its own.
      state.attemptsLimitReached = false;
    })
    .addCase(setUserEmailResendStatus, (state, { status }) => {
      state.requestStatusResend = status;
    })
    .addCase(setPendingConfirmationStatus, (state, { status }) => {
      state.requestStatusPending = status;
    })
    .addCase(setUserEmailChangeErrorAction, (state, { error }) => {
      state.emailChangeError = error;
      // Makes `useConfirmationForm` clear the typed code.
      state.error = [{ error, field: 'email' }];
    })
    .addCase(clearUserEmailChangeErrorAction, (state) => {
      state.emailChangeError = undefined;
      state.error = [];
    })
    // Also for players who were already signed in, whose other slices stay.
    .addCase(userLoginSuccess, () => emailConfirmationState),
);
