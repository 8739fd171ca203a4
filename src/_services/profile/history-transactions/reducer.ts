import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setHistoryTransactions, setHistoryTransactionsStatus } from './actions';
import { profileHistoryTransactionsState } from './types';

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
