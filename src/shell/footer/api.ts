import { normalize } from '@/core/http/normalize';
import { ServerApi } from '@/core/http/ServerApi';
import type { FooterRecord } from './types';

type FooterAnswer = FooterRecord & { data?: FooterRecord };

export class FooterAPI extends ServerApi {
  getFooterData() {
    return this.getFooterDataRaw('/jsapi/footer');
  }

  /**
   * `address` comes from init data: a path of the server or a full address, where a file may hold the bare record.
   * An error's answer may hold data too, but no footer.
   */
  async getFooterDataRaw(address: string) {
    const full = /^https?:/.test(address) ? address : this.service.URL + address;
    const { body: sent, status } = await this.service.getDataRaw<FooterAnswer>(full);
    const body = normalize(sent);
    const isBare = body && ('footer_items' in body || 'legal_info_html' in body);
    const record = isBare ? body : body?.data;
    if (status !== 200 || !record) throw new Error(`The answer holds no footer (status ${status})`);
    return record;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Footer: FooterAPI;
  }
}
