import { ERequestStatus } from '@/core/redux/requestStatus';

export interface Transaction {
  _id: string;
  /** In hundredths of the currency's unit. */
  amount: number;
  currency: string;
  customer_purse: string;
  date: string;
  /** 1 is done; 0, -5 and -7 wait. */
  paid: number;
  payment_icon?: unknown;
  /** "payin" is a deposit, anything else a withdrawal. */
  type?: string;
}

export interface ServerHistoryTransactions {
  invoices: Transaction[];
  page_count: number;
}

export interface HistoryTransactionsParams {
  /** Days: "2024-03-05". */
  date_from: string;
  date_to: string;
  /** From 1. */
  page_num: number;
  page_size: number;
}

export interface ProfileHistoryTransactionsState {
  pagesCount: number;
  transactions: Transaction[];
  status: ERequestStatus;
}

export const profileHistoryTransactionsState: ProfileHistoryTransactionsState = {
  pagesCount: 0,
  transactions: [],
  status: ERequestStatus.INIT,
};
