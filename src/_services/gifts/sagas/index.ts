/*
 * Gathers the sagas for gifts, active bonuses, bonus history, realtime events and onboarding hints
 * in one list.
 */
import { promoActiveBonusesSaga } from '../active-bonuses/sagas';
import { promoBonusHistorySaga } from '../bonus-history/sagas';
import { OnboardingSaga } from '../onboarding/sagas';
import { promoGiftsSaga } from './gifts';
import { userPromoWs } from './realtime';

export const giftsSaga = [promoGiftsSaga, promoActiveBonusesSaga, promoBonusHistorySaga, userPromoWs, OnboardingSaga];
