import { ServerApi } from '@/core/http/ServerApi';
import type { ServerAllPromo } from './parsers';

/** Each lobby's rows of promotions. */
export class AllPromoApi extends ServerApi {
  getCasinoAllPromo() {
    return this.oldGet<ServerAllPromo>('/jsapi/casino/all-promo');
  }

  getLiveDealersAllPromo() {
    return this.oldGet<ServerAllPromo>('/jsapi/livedealers/all-promo');
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    AllPromo: AllPromoApi;
  }
}
