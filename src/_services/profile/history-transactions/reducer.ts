import { createReducer } from '@reduxjs/toolkit';
import { keep } from '@/core/redux/lasting';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setHistoryTransactions, setHistoryTransactionsStatus } from './actions';
import { profileHistoryTransactionsState } from './types';

keep('profileHistoryTransactions', { atOtherCurrency: true });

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
