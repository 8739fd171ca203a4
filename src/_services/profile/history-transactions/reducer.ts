/*
 * Stores the latest page of transactions together with the request status.
 */
import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import { setHistoryTransactions, setHistoryTransactionsStatus } from './actions';
import { profileHistoryTransactionsState } from './types';

keepState('profileHistoryTransactions', { onCurrencyOrLanguageChange: true });

export const profileHistoryTransactions = createReducer(profileHistoryTransactionsState, (builder) =>
  builder
    .addCase(setHistoryTransactionsStatus, (state, { status }) => {
      // Only the status changes here, so rows loaded earlier remain during a new request, and also
      // after one that fails.
      state.status = status;
    })
    .addCase(setHistoryTransactions, (_, { transactions, pagesCount }) => ({
      transactions,
      pagesCount,
      status: ERequestStatus.FULFILLED,
    })),
);
