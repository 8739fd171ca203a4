/*
 * Wraps the server's endpoints for listing active bonuses, getting the warnings before a removal
 * and removing a bonus.
 */
import type { Id } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';
import { activeBonuses, removalNotice } from './records';

export class ActiveBonusesAPI extends ServerApi {
  getActiveBonuses() {
    return this.get('/jsapi/user/promo/cashbonuses/get', activeBonuses);
  }

  /** Returns the warnings to show before removing a bonus. */
  getPopupCancel({ bonusId, chosenCurrency }: { bonusId: Id; chosenCurrency?: string }) {
    const body = { bonus: bonusId, chosen_currency: chosenCurrency };
    return this.post('/jsapi/user/promo/gifts/popup_cancel/', body, removalNotice);
  }

  /**
   * Passes no reader, unlike the methods above: the caller gets no parsed record from the
   * response.
   */
  getRemoveBonus(bonusId: Id) {
    return this.send('/jsapi/user/promo/gifts/cancel', { bonus: bonusId }, { expects: 'noError' });
  }
}

/**
 * Adds only the type of `PromoActiveBonuses` to `Api`. It creates no instance at runtime.
 */
declare module '@/core/http/ServerApi' {
  interface Api {
    PromoActiveBonuses: ActiveBonusesAPI;
  }
}
