/*
 * Fetches the promotion rows of the casino and live dealers lobbies, and reads both responses with
 * the same `allPromo` record.
 */
import { ServerApi } from '@/core/http/ServerApi';
import { allPromo } from './records';

export class AllPromoApi extends ServerApi {
  getCasinoAllPromo() {
    return this.get('/jsapi/casino/all-promo', allPromo);
  }

  getLiveDealersAllPromo() {
    return this.get('/jsapi/livedealers/all-promo', allPromo);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    AllPromo: AllPromoApi;
  }
}
