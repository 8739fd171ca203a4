/*
 * Stores the progress and results of the security requests in three separate parts: password,
 * sign-in history and payment confirmation. Assignments to `state` are fine here, since
 * `createReducer` turns them into an immutable update.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import {
  changeUserPasswordAction,
  clearAuthHistory,
  clearUserPassword,
  setAuthHistoryAction,
  setAuthHistoryRequestStatusAction,
  setPaymentConfirmAction,
  setUserPasswordErrors,
  setUserPasswordSuccess,
} from './actions';
import { profileSecurityState } from './types';

keepState('profileSecurity', { onCurrencyOrLanguageChange: true });

export const profileSecurity = createReducer(profileSecurityState, (builder) =>
  builder
    .addCase(changeUserPasswordAction, ({ password }) => {
      // Earlier errors stay until the outcome replaces them.
      password.requestStatus = ERequestStatus.PENDING;
    })
    .addCase(setUserPasswordErrors, (state, { errors }) => {
      // An empty list still means a failure, unlike `false`, which is stored on success.
      state.password = { errors, requestStatus: ERequestStatus.REJECTED };
    })
    .addCase(setUserPasswordSuccess, (state) => {
      state.password = { errors: false, requestStatus: ERequestStatus.FULFILLED };
    })
    .addCase(clearUserPassword, (state) => {
      // Reuses the initial object, which later cases don't change, since they work on a draft.
      state.password = profileSecurityState.password;
    })
    .addCase(setAuthHistoryRequestStatusAction, ({ authHistory }, { status }) => {
      // `items` and `activePage` are kept, so the old rows can be shown during a load or after a
      // failure.
      authHistory.requestStatus = status;
    })
    .addCase(setAuthHistoryAction, (state, { historyData: { authHistory, ...pages } }) => {
      // `pages` holds the remaining fields, `pageCount` and `activePage`. The list is renamed to
      // `items`.
      state.authHistory = { ...pages, items: authHistory, requestStatus: ERequestStatus.FULFILLED };
    })
    .addCase(clearAuthHistory, (state) => {
      state.authHistory = profileSecurityState.authHistory;
    })
    .addCase(setPaymentConfirmAction, ({ paymentConfirm }, { status }) => {
      paymentConfirm.requestStatus = status;
    }),
);
