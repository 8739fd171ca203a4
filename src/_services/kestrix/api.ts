import type { ServerResponse } from '@/core/http/response';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import { kestrixData } from './records';

interface KestrixParams {
  chosenCurrency?: string;
  gameCurrency?: string;
}

export class KestrixApi extends ServerApi {
  /** Doesn't throw if the player may not use the trading terminal: the returned `error` contains the reason. */
  async getKestrixData({ chosenCurrency, gameCurrency }: KestrixParams) {
    const query = setSearchProps({ chosen_currency: chosenCurrency, game_currency: gameCurrency });
    const response = await this.service.getData<ServerResponse | undefined>(`/jsapi/start/kestrix?${query}`);
    if (!response?.data) throw new Error('No data in the response');
    return kestrixData(response.data);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Kestrix: KestrixApi;
  }
}
