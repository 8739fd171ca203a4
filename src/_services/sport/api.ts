import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import { parseSportBanners } from './parsers';
import { sportBanners, sportData } from './records';

interface SportDataParams {
  chosenCurrency?: string;
  gameCurrency?: string;
  theme: string;
}

export class SportApi extends ServerApi {
  getSportData({ chosenCurrency, gameCurrency, theme }: SportDataParams) {
    const query = setSearchProps({ chosen_currency: chosenCurrency, game_currency: gameCurrency, theme });
    return this.get(`/jsapi/start/sbtech/?${query}`, sportData);
  }

  async getSportBanners() {
    const { sport_promos } = await this.get('/jsapi/promo/get/sport_promos/', sportBanners);
    return parseSportBanners(sport_promos);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Sport: SportApi;
  }
}
