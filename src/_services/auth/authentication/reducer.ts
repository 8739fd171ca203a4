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

// Kept on sign-out: a failed position check signs out, and the open sign-in form still needs its state.
keepState('userAuthentication', { onSignOut: true, onCurrencyChange: true });

export const userAuthentication = createReducer(initialState, (builder) =>
  builder
    .addCase(postAuthLogin, (state) => {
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
    .addCase(resetAuthErrors, () => initialState)
    .addCase(resetGoogleCaptchaToken, () => initialState),
);
