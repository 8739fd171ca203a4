/*
 * Requests the promotion widgets and sport quests, and parses each reply with the readers from
 * `records`. Quests arrive wrapped in `sport_quests`, so that method returns the inner list.
 */
import { list, record } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';
import { serverQuest, serverWidget } from './records';

/** Promotional widgets and sport quests. */
export class Promotions extends ServerApi {
  getPromotionsAllPromo() {
    return this.get('/jsapi/promo_widgets', list(serverWidget));
  }

  async getPromotionsSportQuests() {
    return (await this.get('/jsapi/quests', record({ sport_quests: list(serverQuest) }))).sport_quests;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    Promotions: Promotions;
  }
}
