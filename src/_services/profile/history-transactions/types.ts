/*
 * Describes the request for a page of transactions and the state that holds the answer.
 */
import type { Invoice } from '@/_services/cashier/records';
import { ERequestStatus } from '@/core/redux/requestStatus';

export interface HistoryTransactionsParams {
  /** Dates are formatted as "2024-03-05". */
  date_from: string;
  date_to: string;
  /** Starts at 1. */
  page_num: number;
  page_size: number;
}

/**
 * `transactions` belongs to the last loaded page only, since each answer replaces the list.
 */
export interface ProfileHistoryTransactionsState {
  pagesCount: number;
  transactions: Invoice[];
  status: ERequestStatus;
}

export const profileHistoryTransactionsState: ProfileHistoryTransactionsState = {
  pagesCount: 0,
  transactions: [],
  status: ERequestStatus.INIT,
};
