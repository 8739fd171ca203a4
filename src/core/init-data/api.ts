import { address } from '@/core/http/address';
import { describeFields, normalize } from '@/core/http/normalize';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import type { InitDataMeta, ServerInitData } from './types';

describeFields({
  flags: [
    'auth_disabled_for_country',
    'first_last_name_not_in_registration',
    'hideMobileClosedBetslip',
    'in_game',
    'in_wallet',
    'isMobile',
    'multi_currency_enabled',
    'not_allowed',
    'phone_in_registration',
    'registration_disabled_for_country',
  ],
});

interface InitDataAnswer {
  meta?: InitDataMeta;
  data?: { init_data?: ServerInitData };
}

export class InitData extends ServerApi {
  async getInitDataResponse(props: Record<string, string | undefined>) {
    const { meta, data } = normalize(
      await this.service.getData<InitDataAnswer>(`/jsapi/init_data?${setSearchProps(props)}`),
    );
    return { meta, initData: data?.init_data };
  }

  getNativeInitData(partner: string) {
    return this.oldGet(address`/jsapi/native/get_init_data/?partner=${partner}`);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    InitData: InitData;
  }
}
