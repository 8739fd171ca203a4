import { createReducer } from '@reduxjs/toolkit';
import { profileHistoryTransactionsState } from './types';

export const profileHistoryTransactions = createReducer(profileHistoryTransactionsState, () => {});
