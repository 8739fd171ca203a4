import { ServerApi } from '@/core/http/ServerApi';

export class CashierAPI extends ServerApi {}
