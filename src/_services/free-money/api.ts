/*
 * Requests the free-money promotions and unwraps the list from the response's `free_money` field.
 */
import { ServerApi } from '@/core/http/ServerApi';
import { freeMoneyList } from './records';

export class FreeMoneyAPI extends ServerApi {
  async getFreeMoney() {
    return (await this.get('/jsapi/free_money', freeMoneyList)).free_money;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    FreeMoney: FreeMoneyAPI;
  }
}
