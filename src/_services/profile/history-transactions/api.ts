import { ServerApi } from '@/core/http/ServerApi';

export class ProfileHistoryTransactionsAPI extends ServerApi {}
