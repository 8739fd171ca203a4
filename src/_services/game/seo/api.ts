import { address } from '@/core/http/address';
import { describeFields } from '@/core/http/normalize';
import { ServerApi } from '@/core/http/ServerApi';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import type { GameSeoRecord, PageSeoRecord, PageSeoRequest } from './types';

describeFields({
  flags: ['content_top_only'],
});

export class SeoApi extends ServerApi {
  getSEOData({ url, lang }: PageSeoRequest) {
    return this.oldGet<PageSeoRecord>(address`/jsapi/seo_data?url=${url}&lang=${lang}`);
  }

  /** Null for a game without such content. */
  async getGameSEOPageData(gid: string) {
    const data = await this.oldGet<GameSeoRecord>(address`/jsapi/demo_game/${gid}/`, { due: 'nothing' });
    return Object.keys(data).length ? parseGetGameSEOData(data) : null;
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
