import { createReducer } from '@reduxjs/toolkit';
import { preserve } from '@/core/redux/preserve';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setHistoryTransactions, setHistoryTransactionsStatus } from './actions';
import { profileHistoryTransactionsState } from './types';

preserve('profileHistoryTransactions', { onCurrencyChange: true });

export const profileHistoryTransactions = createReducer(profileHistoryTransactionsState, (builder) =>
  builder
    .addCase(setHistoryTransactionsStatus, (state, { status }) => {
      state.status = status;
    })
    .addCase(setHistoryTransactions, (_, { transactions, pagesCount }) => ({
      transactions,
      pagesCount,
      status: ERequestStatus.FULFILLED,
    })),
);
