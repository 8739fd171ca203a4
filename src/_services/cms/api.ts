import { address } from '@/core/http/address';
import { type Answer, judge } from '@/core/http/answer';
import { ServerApi } from '@/core/http/ServerApi';
import { cmsPage } from './records';

export class CmsApi extends ServerApi {
  /** A page that the server doesn't have comes as `errors`, which may be empty. */
  async getCmsPage({ lang, pageName }: { lang: string; pageName: string }) {
    // In an address these would lead to another one. A brand without a home page has no name for it.
    if (['', '.', '..'].includes(pageName)) return { errors: [] };

    const answer = await this.service.getData<Answer<object> | undefined>(address`/jsapi/page/${lang}/${pageName}`);
    return answer?.data && 'errors' in answer.data ? { errors: answer.data.errors } : cmsPage(judge(answer));
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    CmsApi: CmsApi;
  }
}
