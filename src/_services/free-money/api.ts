import { ServerApi } from '@/core/http/ServerApi';
import type { ServerFreeMoney } from './parsers';

export class FreeMoneyAPI extends ServerApi {
  async getFreeMoney() {
    return (await this.oldGet<{ free_money?: ServerFreeMoney[] }>('/jsapi/free_money')).free_money ?? [];
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    FreeMoney: FreeMoneyAPI;
  }
}
