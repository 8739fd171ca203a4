import { ServerApi } from '@/core/http/ServerApi';
import type { ServerPromotionsWidget, ServerSportQuest } from './parsers';

/** Promotions beside the competitions. */
export class Promotions extends ServerApi {
  getPromotionsAllPromo() {
    return this.get<ServerPromotionsWidget[]>('/jsapi/promo_widgets');
  }

  async getPromotionsSportQuests() {
    const { sport_quests } = await this.get<{ sport_quests: ServerSportQuest[] }>('/jsapi/quests');
    return sport_quests;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Promotions: Promotions;
  }
}
