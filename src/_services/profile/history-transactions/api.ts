import { ServerApi } from '@/core/http/ServerApi';
import { parseProfileHistoryTransactions } from './parsers';
import type { HistoryTransactionsParams, ServerHistoryTransactions } from './types';

export class ProfileHistoryTransactionsAPI extends ServerApi {
  async getTransactions(params: HistoryTransactionsParams) {
    const data = await this.oldPost<ServerHistoryTransactions>('/jsapi/cash/cash_transaction_history', params);
    return { transactions: parseProfileHistoryTransactions(data), pageCount: data.page_count };
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    ProfileHistoryTransactions: ProfileHistoryTransactionsAPI;
  }
}
