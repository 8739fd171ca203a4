import type { Answer } from '@/core/http/answer';
import { normalize } from '@/core/http/normalize';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import type { KestrixData } from './types';

interface KestrixParams {
  chosenCurrency?: string;
  gameCurrency?: string;
}

export class KestrixApi extends ServerApi {
  /** A refused terminal is an answer, too: its record says why. */
  async getKestrixData({ chosenCurrency, gameCurrency }: KestrixParams) {
    const query = setSearchProps({ chosen_currency: chosenCurrency, game_currency: gameCurrency });
    const answer = normalize(await this.service.getData<Answer<KestrixData>>(`/jsapi/start/kestrix?${query}`));
    if (!answer?.data) throw new Error('The answer brings no data');
    return answer.data as KestrixData;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Kestrix: KestrixApi;
  }
}
