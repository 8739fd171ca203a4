/*
 * Fetches one page of the player's cash transactions and renames the server's fields for the saga.
 */
import { invoice } from '@/_services/cashier/records';
import { list, number, record } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';
import type { HistoryTransactionsParams } from './types';

export class ProfileHistoryTransactionsAPI extends ServerApi {
  async getTransactions(params: HistoryTransactionsParams) {
    // The entries are read with the cashier's own `invoice` record, so both areas share one shape.
    const answer = record({ invoices: list(invoice), page_count: number(0) });
    const { invoices, page_count } = await this.post('/jsapi/cash/cash_transaction_history', params, answer);
    return { transactions: invoices, pageCount: page_count };
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    ProfileHistoryTransactions: ProfileHistoryTransactionsAPI;
  }
}
