import { ServerApi } from '@/core/http/ServerApi';
import type { ServerPromotionsWidget, ServerSportQuest } from './parsers';

/** Promotions beside the competitions. */
export class Promotions extends ServerApi {
  getPromotionsAllPromo() {
    return this.oldGet<ServerPromotionsWidget[]>('/jsapi/promo_widgets');
  }

  async getPromotionsSportQuests() {
    const { sport_quests } = await this.oldGet<{ sport_quests: ServerSportQuest[] }>('/jsapi/quests');
    return sport_quests;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Promotions: Promotions;
  }
}
