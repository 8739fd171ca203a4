/*
 * Gives access to the transaction history slice.
 */
import type { RootState } from '@/app/state';

export const getHistoryTransactionsSelector = (state: RootState) => state.profileHistoryTransactions;
