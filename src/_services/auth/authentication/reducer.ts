/*
 * Keeps what the sign-in form shows: the request status, the errors, and the steps that are still
 * open, such as a two-factor code. The setters store what they are given, so the decisions lie
 * with whoever dispatches them. Just starting and completing a sign-in change the status by
 * themselves.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import { userLoginSuccess } from '@/core/session/actions';
import {
  postAuthLogin,
  resetAuthErrors,
  resetGoogleCaptchaToken,
  setAuthEmailConfirmation,
  setAuthLoginAlertError,
  setAuthLoginError,
  setAuthRequestStatus,
  setAuthTwoFactorAuthorization,
  setWaitCryptoConnectionAction,
} from './actions';
import { userAuthenticationState as initialState } from './types';

// Kept on sign-out: a sign-in from a forbidden location ends with a sign-out, and its form still has to show the error.
keepState('userAuthentication', { onSignOut: true, onCurrencyOrLanguageChange: true });

export const userAuthentication = createReducer(initialState, (builder) =>
  builder
    .addCase(postAuthLogin, (state) => {
      // Errors of the previous attempt stay in the slice here. They go when a setter overwrites
      // them or a reset is dispatched.
      state.request = ERequestStatus.PENDING;
    })
    .addCase(userLoginSuccess, (state) => {
      state.request = ERequestStatus.FULFILLED;
      state.shouldConfirmEmail = false;
    })
    .addCase(setAuthRequestStatus, (state, { status }) => {
      state.request = status;
    })
    .addCase(setAuthLoginError, (state, { error }) => {
      state.error = error;
    })
    .addCase(setAuthLoginAlertError, (state, { error }) => {
      state.alertError = error;
    })
    .addCase(setAuthEmailConfirmation, (state, { status }) => {
      state.shouldConfirmEmail = status;
    })
    .addCase(setAuthTwoFactorAuthorization, (state, { status }) => {
      state.twoFactorAuthorization = status;
    })
    .addCase(setWaitCryptoConnectionAction, (state, { status }) => {
      state.waitCryptoConnection = status;
    })
    // Despite their names, both actions reset the whole slice.
    .addCase(resetAuthErrors, () => initialState)
    .addCase(resetGoogleCaptchaToken, () => initialState),
);
