import { ServerApi } from '@/core/http/ServerApi';
import type { FooterRecord } from './types';

export class FooterAPI extends ServerApi {
  getFooterData() {
    return this.service.getData<FooterRecord>('/jsapi/footer');
  }

  /** `address` comes from init data: a path of the server or a full address. */
  getFooterDataRaw(address: string) {
    return this.service.getData<FooterRecord>(address);
  }
}
