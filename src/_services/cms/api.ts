import { address } from '@/core/http/address';
import { type ServerResponse, unwrapResponse } from '@/core/http/response';
import { ServerApi } from '@/core/http/ServerApi';
import { cmsPage } from './records';

export class CmsApi extends ServerApi {
  /** Loads a page. If it doesn't exist, returns `errors`, which may be empty. */
  async getCmsPage({ lang, pageName }: { lang: string; pageName: string }) {
    // The name is empty if the brand has no home page. "." and ".." would change the path of the request.
    if (['', '.', '..'].includes(pageName)) return { errors: [] };

    const response = await this.service.getData<ServerResponse<object> | undefined>(
      address`/jsapi/page/${lang}/${pageName}`,
    );
    return response?.data && 'errors' in response.data
      ? { errors: response.data.errors }
      : cmsPage(unwrapResponse(response));
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    CmsApi: CmsApi;
  }
}
