import { ServerApi } from '@/core/http/ServerApi';
import type { FooterRecord } from './types';

interface FooterAnswer {
  data?: FooterRecord;
}

export class FooterAPI extends ServerApi {
  getFooterData() {
    return this.getFooterDataRaw('/jsapi/footer');
  }

  /** `path` comes from init data. */
  async getFooterDataRaw(path: string) {
    const { data } = await this.service.getData<FooterAnswer>(path);
    if (!data) throw new Error('The answer holds no footer');
    return data;
  }
}
