import type { Answer } from '@/core/http/answer';
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import { kestrixData } from './records';

interface KestrixParams {
  chosenCurrency?: string;
  gameCurrency?: string;
}

export class KestrixApi extends ServerApi {
  /** A refused terminal is an answer, too: its record says why. */
  async getKestrixData({ chosenCurrency, gameCurrency }: KestrixParams) {
    const query = setSearchProps({ chosen_currency: chosenCurrency, game_currency: gameCurrency });
    const answer = await this.service.getData<Answer | undefined>(`/jsapi/start/kestrix?${query}`);
    if (!answer?.data) throw new Error('The answer brings no data');
    return kestrixData(answer.data);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Kestrix: KestrixApi;
  }
}
