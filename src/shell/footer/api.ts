import { ServerApi } from '@/core/http/ServerApi';
import { footerRecord } from './records';

export class FooterAPI extends ServerApi {
  getFooterData() {
    return this.getFooterDataRaw('/jsapi/footer');
  }

  /**
   * Loads the footer. `address` comes from init data: a path on the server, or the full URL of a file that may contain
   * the bare record. An error response may contain data too, but no footer.
   */
  async getFooterDataRaw(address: string) {
    const full = /^https?:/.test(address) ? address : this.service.URL + address;
    const { body, status } = await this.service.getDataRaw<{ data?: object }>(full);
    const isBare = body && ('footer_items' in body || 'legal_info_html' in body);
    const footer = isBare ? body : body?.data;
    if (status !== 200 || !footer) throw new Error(`The answer holds no footer (status ${status})`);
    return footerRecord(footer);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Footer: FooterAPI;
  }
}
