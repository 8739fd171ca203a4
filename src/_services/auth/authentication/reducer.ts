import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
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
  userLoginSuccess,
} from './actions';
import type { UserAuthenticationState } from './types';

const initialState: UserAuthenticationState = {
  error: undefined,
  alertError: '',
  request: ERequestStatus.INIT,
  shouldConfirmEmail: false,
  twoFactorAuthorization: false,
  waitCryptoConnection: false,
};

export const userAuthenticationReducer = createReducer(initialState, (builder) =>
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
