import { ServerApi } from '@/core/http/ServerApi';
import type { ActiveBonus } from './types';

export class ActiveBonusesAPI extends ServerApi {
  getActiveBonuses() {
    return this.oldGet<{ bonuses?: ActiveBonus[] }>('/jsapi/user/promo/cashbonuses/get');
  }

  /** What the player should know before the bonus goes. */
  getPopupCancel({ bonusId, chosenCurrency }: { bonusId: string; chosenCurrency?: string }) {
    const body = { bonus: bonusId, chosen_currency: chosenCurrency };
    return this.oldPost<{ has_active_sport_bets?: boolean }>('/jsapi/user/promo/gifts/popup_cancel/', body);
  }

  getRemoveBonus(bonusId: string) {
    return this.oldPost('/jsapi/user/promo/gifts/cancel', { bonus: bonusId }, { due: 'nothing' });
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    PromoActiveBonuses: ActiveBonusesAPI;
  }
}
