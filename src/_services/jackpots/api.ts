/*
 * Requests the running jackpots and the widgets from two separate endpoints, both with an optional
 * game currency, and passes the responses through the readers in `records`.
 */
import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import { parseJackpots } from './parsers';
import { jackpotWidgets, runningJackpots } from './records';

interface JackpotsRequest {
  gameCurrency?: string;
}

export class JackpotAPI extends ServerApi {
  async getJackpots({ gameCurrency }: JackpotsRequest) {
    const query = setSearchProps({ game_currency: gameCurrency });
    return parseJackpots(await this.get(`/jsapi/jackpots/get?${query}`, runningJackpots));
  }

  /** Loads the jackpots by game provider. */
  async getJackpotWidgets({ gameCurrency }: JackpotsRequest) {
    const query = setSearchProps({ game_currency: gameCurrency });
    return (await this.get(`/jsapi/jackpot_widgets?${query}`, jackpotWidgets)).widgets;
  }
}

/**
 * Adds `Jackpots` to the shared `Api` type by declaration merging. The instance itself comes from
 * the class registered in `feature`.
 */
declare module '@/core/http/ServerApi' {
  interface Api {
    Jackpots: JackpotAPI;
  }
}
