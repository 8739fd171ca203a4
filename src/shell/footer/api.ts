import { ServerApi } from '@/core/http/ServerApi';
import type { FooterRecord } from './types';

interface FooterAnswer {
  data?: FooterRecord;
}

export class FooterAPI extends ServerApi {
  getFooterData() {
    return this.getFooterDataRaw('/jsapi/footer');
  }

  /** `path` comes from init data. An error's answer may hold data too, but no footer. */
  async getFooterDataRaw(path: string) {
    const { body, status } = await this.service.getDataRaw<FooterAnswer>(this.service.URL + path);
    if (status !== 200 || !body?.data) throw new Error(`The answer holds no footer (status ${status})`);
    return body.data;
  }
}
