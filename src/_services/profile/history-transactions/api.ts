import { ServerApi } from '@/core/http/ServerApi';
import { transactionsPage } from './records';
import type { HistoryTransactionsParams } from './types';

export class ProfileHistoryTransactionsAPI extends ServerApi {
  async getTransactions(params: HistoryTransactionsParams) {
    const { invoices, page_count } = await this.post('/jsapi/cash/cash_transaction_history', params, transactionsPage);
    return { transactions: invoices, pageCount: page_count };
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    ProfileHistoryTransactions: ProfileHistoryTransactionsAPI;
  }
}
