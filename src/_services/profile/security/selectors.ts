/*
 * Reads the password, history and payment confirmation parts of `profileSecurity`. The plain
 * selectors return stored values as they are, while the history data is a new object, memoized by
 * the selector that built it.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';

export const getUserPasswordErrors = (state: RootState) => state.profileSecurity.password.errors;
export const getUserPasswordRequestStatus = (state: RootState) => state.profileSecurity.password.requestStatus;
/**
 * Input of the memoized selector below, which builds a new object when this reference changes.
 */
export const getAuthHistorySelector = (state: RootState) => state.profileSecurity.authHistory;
/** @public Creates a selector for the current page. */
export const getAuthHistoryDataSelector = () =>
  createSelector(getAuthHistorySelector, ({ items, activePage, pageCount }) => ({ items, activePage, pageCount }));
/** @public Not used yet. */
export const getAuthHistoryRequestSelector = (state: RootState) => getAuthHistorySelector(state).requestStatus;
export const getPaymentConfirmRequestSelector = (state: RootState) =>
  state.profileSecurity.paymentConfirm.requestStatus;
