import { createReducer } from '@reduxjs/toolkit';
import { setUserLogout } from '@/_services/user/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ProfileHistoryTransactionsState } from './types';

const initialState: ProfileHistoryTransactionsState = {
  pagesCount: 0,
  transactions: [],
  status: ERequestStatus.INIT,
};

export const profileHistoryTransactions = createReducer(initialState, (builder) =>
  builder.addCase(setUserLogout, () => initialState),
);
