import { address } from '@/core/http/address';
import { record } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { type GameSeoRecord, gameSeo } from './records';
import type { PageSeoRequest } from './types';

export class SeoApi extends ServerApi {
  getSEOData({ url, lang }: PageSeoRequest) {
    return this.get(address`/jsapi/seo_data?url=${url}&lang=${lang}`, record({}));
  }

  /** Returns null for a game without an info page. */
  async getGameSEOPageData(gid: string) {
    // `expects: 'noError'` accepts the empty response for a game without an info page.
    const data = await this.get(address`/jsapi/demo_game/${gid}/`, record({}), { expects: 'noError' });
    return Object.keys(data).length ? parseGetGameSEOData(gameSeo(data)) : null;
  }
}

export const parseGetGameSEOData = (data: GameSeoRecord): GameSeoRecord => ({
  ...data,
  content_top: unescapeHtml(data.content_top),
  content_bottom: unescapeHtml(data.content_bottom),
});

declare module '@/core/http/ServerApi' {
  interface Api {
    SEO: SeoApi;
  }
}
