/*
 * Puts the sagas for active bonuses and bonus history into one list with two local ones.
 */
import { promoActiveBonusesSaga } from './active-bonuses/sagas';
import { promoBonusHistorySaga } from './bonus-history/sagas';

function* promoGiftsSaga() {}

function* userPromoWs() {}

export const giftsSaga = [promoGiftsSaga, promoActiveBonusesSaga, promoBonusHistorySaga, userPromoWs];
