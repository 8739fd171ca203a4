import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import type { InitDataMeta, ServerInitData } from './types';

interface InitDataAnswer {
  meta?: InitDataMeta;
  data?: { init_data?: ServerInitData };
}

export class InitData extends ServerApi {
  async getInitDataResponse(props: Record<string, string | undefined>) {
    const { meta, data } = await this.service.getData<InitDataAnswer>(`/jsapi/init_data?${setSearchProps(props)}`);
    return { meta, initData: data?.init_data };
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    InitData: InitData;
  }
}
