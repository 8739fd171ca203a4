/*
 * Requests the init data and passes the response through the readers of `records`, so that callers
 * get typed fields. The query is built by `setSearchProps`, which means that an undefined or empty
 * prop is not sent at all.
 */
import { address } from '@/core/http/address';
import { optional, record, unchecked } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import { initDataMeta, serverInitData } from './records';

const initDataResponse = record({
  meta: optional(initDataMeta),
  data: record({ init_data: optional(serverInitData) }),
});

export class InitData extends ServerApi {
  async getInitDataResponse(props: Record<string, string | undefined>) {
    // `getData` returns the whole response. `this.get` would leave out `meta`.
    const response = await this.service.getData(`/jsapi/init_data?${setSearchProps(props)}`);
    const { meta, data } = initDataResponse(response);
    // Undefined if the server leaves out `init_data`, so callers have to handle a response without
    // a record.
    return { meta, initData: data.init_data };
  }

  /** Not used yet. */
  getNativeInitData(partner: string) {
    return this.get(address`/jsapi/native/get_init_data/?partner=${partner}`, unchecked());
  }
}

/**
 * Merges the class into the `Api` interface for the type checker only; this creates no instance at
 * run time.
 */
declare module '@/core/http/ServerApi' {
  interface Api {
    InitData: InitData;
  }
}
