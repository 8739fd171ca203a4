import { ServerApi } from '@/core/http/ServerApi';
import { setSearchProps } from '@/core/http/searchProps';
import { parseSportBanners } from './parsers';
import type { ServerSportBanner, SportData } from './types';

interface SportDataParams {
  chosenCurrency?: string;
  gameCurrency?: string;
  theme: string;
}

export class SportApi extends ServerApi {
  getSportData({ chosenCurrency, gameCurrency, theme }: SportDataParams) {
    const query = setSearchProps({ chosen_currency: chosenCurrency, game_currency: gameCurrency, theme });
    return this.oldGet<SportData>(`/jsapi/start/sbtech/?${query}`);
  }

  async getSportBanners() {
    const { sport_promos } = await this.oldGet<{ sport_promos: ServerSportBanner[] }>('/jsapi/promo/get/sport_promos/');
    return parseSportBanners(sport_promos);
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Sport: SportApi;
  }
}
