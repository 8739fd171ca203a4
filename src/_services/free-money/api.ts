import { list, record } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';
import { serverPromo } from './records';

export class FreeMoneyAPI extends ServerApi {
  async getFreeMoney() {
    return (await this.get('/jsapi/free_money', record({ free_money: list(serverPromo) }))).free_money;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    FreeMoney: FreeMoneyAPI;
  }
}
