import type { RootState } from '@/app/reducers';

export const getHistoryTransactionsSelector = (state: RootState) => state.profileHistoryTransactions;
