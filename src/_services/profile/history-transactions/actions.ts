/*
 * Defines the actions of the transaction history: one asks for a page, the others store its
 * invoices and the state of the request.
 */
import type { Invoice } from '@/_services/cashier/records';
import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { HistoryTransactionsParams } from './types';

export enum EHistoryTransactionsActionTypes {
  GET_HISTORY_TRANSACTIONS = '@history_transactions/GET_HISTORY_TRANSACTIONS',
  SET_HISTORY_TRANSACTIONS = '@history_transactions/SET_HISTORY_TRANSACTIONS',
  SET_HISTORY_TRANSACTIONS_STATUS = '@history_transactions/SET_HISTORY_TRANSACTIONS_STATUS',
}

/**
 * The parameters stay nested under `requestParams`, and the saga passes them on to the API
 * unchanged.
 */
export const getHistoryTransactions = defineAction(
  EHistoryTransactionsActionTypes.GET_HISTORY_TRANSACTIONS,
  (requestParams: HistoryTransactionsParams) => ({ requestParams }),
);

/**
 * Storing a page needs no separate status action, as the reducer also sets `FULFILLED`.
 */
export const setHistoryTransactions = defineAction(
  EHistoryTransactionsActionTypes.SET_HISTORY_TRANSACTIONS,
  (transactions: Invoice[], pagesCount: number) => ({ transactions, pagesCount }),
);

export const setHistoryTransactionsStatus = defineAction(
  EHistoryTransactionsActionTypes.SET_HISTORY_TRANSACTIONS_STATUS,
  (status: ERequestStatus) => ({ status }),
);
