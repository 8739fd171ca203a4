import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ProfileHistoryTransactionsState } from './types';

const initialState: ProfileHistoryTransactionsState = {
  pagesCount: 0,
  transactions: [],
  status: ERequestStatus.INIT,
};

export const profileHistoryTransactions = createReducer(initialState, () => {});
