import { ServerApi } from '@/core/http/ServerApi';

export class FreeMoneyAPI extends ServerApi {}
