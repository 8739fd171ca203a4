import { ServerApi } from '@/core/http/ServerApi';
import type { ServerAllPromo } from './parsers';

/** Each lobby's rows of promotions. */
export class AllPromoApi extends ServerApi {
  async getCasinoAllPromo() {
    const answer = await this.service.getData<{ data: ServerAllPromo }>('/jsapi/casino/all-promo');
    return answer.data;
  }

  async getLiveDealersAllPromo() {
    const answer = await this.service.getData<{ data: ServerAllPromo }>('/jsapi/livedealers/all-promo');
    return answer.data;
  }
}
