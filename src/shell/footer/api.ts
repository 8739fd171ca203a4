import { ServerApi } from '@/core/http/ServerApi';
import { footerRecord } from './records';

export class FooterAPI extends ServerApi {
  getFooterData() {
    return this.getFooterDataRaw('/jsapi/footer');
  }

  /**
   * Loads the footer. `address` comes from init data. It is a path on the server, or the full URL of a file, which may
   * contain the footer without the usual `data` around it.
   */
  async getFooterDataRaw(address: string) {
    const url = /^https?:/.test(address) ? address : this.service.URL + address;
    const { body, status } = await this.service.getDataRaw<{ data?: object }>(url);
    const isWithoutData = body && ('footer_items' in body || 'legal_info_html' in body);
    const footer = isWithoutData ? body : body?.data;
    // An error response may have `data`, too, but no footer in it.
    if (status !== 200 || !footer) throw new Error(`The response contains no footer (status ${status})`);
    return footerRecord(footer);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Footer: FooterAPI;
  }
}
