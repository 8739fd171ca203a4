import { ServerApi } from '@/core/http/ServerApi';
import { footerRecord } from './records';

export class FooterAPI extends ServerApi {
  getFooterData() {
    return this.getFooterDataRaw('/jsapi/footer');
  }

  /** Loads the footer from a path on the server, or from the full URL of a file. */
  async getFooterDataRaw(address: string) {
    const url = /^https?:/.test(address) ? address : this.service.URL + address;
    const { body, status } = await this.service.getDataRaw<{ data?: object }>(url);
    // A file may contain the footer without the usual `data` around it.
    const isFooter = body && ('footer_items' in body || 'legal_info_html' in body);
    const footer = isFooter ? body : body?.data;
    // An error response can also have `data`.
    if (status !== 200 || !footer) throw new Error(`The response contains no footer (status ${status})`);
    return footerRecord(footer);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Footer: FooterAPI;
  }
}
