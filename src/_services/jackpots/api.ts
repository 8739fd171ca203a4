import { describeFields } from '@/core/http/normalize';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import { parseJackpots, type ServerJackpots } from './parsers';
import type { JackpotWidgetGroup } from './types';

describeFields({
  byNumber: ['jackpots'],
});

interface JackpotsRequest {
  gameCurrency?: string;
}

export class JackpotAPI extends ServerApi {
  async getJackpots({ gameCurrency }: JackpotsRequest) {
    const query = setSearchProps({ game_currency: gameCurrency });
    return parseJackpots(await this.oldGet<ServerJackpots>(`/jsapi/jackpots/get?${query}`));
  }

  /** The jackpots by game provider. */
  async getJackpotWidgets({ gameCurrency }: JackpotsRequest) {
    const query = setSearchProps({ game_currency: gameCurrency });
    return (await this.oldGet<{ widgets?: JackpotWidgetGroup[] }>(`/jsapi/jackpot_widgets?${query}`)).widgets;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Jackpots: JackpotAPI;
  }
}
