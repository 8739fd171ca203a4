/*
 * Holds the setup key and the outcome of the last code request, which change independently. The
 * code cases replace error and status together, so a pending or fulfilled request doesn't keep an
 * old error.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import {
  clearAuthCode,
  clearQrCode,
  postAuthCodeAction,
  setAuthCodeError,
  setAuthCodeSuccess,
  setQrCode,
  setQrCodeRequestStatus,
} from './actions';
import { twoFactorAuthState } from './types';

keepState('twoFactorAuth', { onCurrencyOrLanguageChange: true });

export const userTwoFactorAuth = createReducer(twoFactorAuthState, (builder) =>
  builder
    .addCase(setQrCodeRequestStatus, ({ qrCode }, { status }) => {
      // Changes the status alone, so a stored key stays while another one is requested.
      qrCode.requestStatus = status;
    })
    .addCase(setQrCode, (state, { data: { qrCode, otpCode } }) => {
      state.qrCode = { qr: qrCode, otp: otpCode, requestStatus: ERequestStatus.FULFILLED };
    })
    .addCase(clearQrCode, (state) => {
      // Reuses the initial object itself. Later status changes work on an Immer copy, so the
      // initial value stays intact.
      state.qrCode = twoFactorAuthState.qrCode;
    })
    .addCase(postAuthCodeAction, (state) => {
      state.authCode = { error: false, requestStatus: ERequestStatus.PENDING };
    })
    .addCase(setAuthCodeError, (state, { error }) => {
      state.authCode = { error, requestStatus: ERequestStatus.REJECTED };
    })
    .addCase(setAuthCodeSuccess, (state) => {
      state.authCode = { error: false, requestStatus: ERequestStatus.FULFILLED };
    })
    .addCase(clearAuthCode, (state) => {
      state.authCode = twoFactorAuthState.authCode;
    }),
);
