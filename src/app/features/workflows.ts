import type { Saga } from 'redux-saga';
import { accountSagas, authenticationSagas } from '@/_services/auth/sagas';
import { bonusCodeSaga } from '@/_services/bonus-code/sagas';
import { cashierSaga } from '@/_services/cashier/sagas';
import { cmsSaga } from '@/_services/cms/sagas';
import { contestsSaga } from '@/_services/contests/sagas';
import { contributionSaga } from '@/_services/contributions/sagas';
import { eventStreamSaga } from '@/_services/event-stream/sagas';
import { freeMoneySaga } from '@/_services/free-money/sagas';
import { friendBonusSaga } from '@/_services/friend-bonus/sagas';
import { achievementsSaga } from '@/_services/game/achievements/sagas';
import { gameNativeSaga } from '@/_services/game/native/sagas';
import { gameSaga } from '@/_services/game/sagas';
import { geoPositionSagas } from '@/_services/geo-position/sagas';
import { giftsSaga } from '@/_services/gifts/sagas';
import { jackpotsSaga } from '@/_services/jackpots/sagas';
import { kestrixSaga } from '@/_services/kestrix/sagas';
import { lotteriesSaga } from '@/_services/lotteries/sagas';
import { OnboardingSaga } from '@/_services/onboarding/sagas';
import {
  profileFileUploaderSaga,
  profileHistorySaga,
  profilePrivacySaga,
  profileSecuritySaga,
  profileVerificationSaga,
} from '@/_services/profile/sagas';
import { promotionsSaga } from '@/_services/promotions/sagas';
import { pushChatSaga } from '@/_services/push-chat/sagas';
import { rebateSaga } from '@/_services/rebate/sagas';
import { responsibleGamingSaga } from '@/_services/responsible-gaming/sagas';
import { seoSaga } from '@/_services/seo/sagas';
import { shopSaga } from '@/_services/shop/sagas';
import { sportSaga } from '@/_services/sport/sagas';
import { supportSaga } from '@/_services/support/sagas';
import { tournamentsSaga } from '@/_services/tournaments/sagas';
import { userSaga } from '@/_services/user/sagas';
import { exchangeRatesSaga } from '@/core/exchange-rates/sagas';
import { vantorSaga } from '@/core/vantor/sagas';
import { footerSaga } from '@/shell/footer/sagas';
import { routerSaga } from '@/shell/routes/sagas';

/** The features' workflows, one entry a feature, in the order in which they begin to wait. */
export const workflows: (Saga | Saga[])[] = [
  gameNativeSaga,
  jackpotsSaga,
  eventStreamSaga,
  tournamentsSaga,
  cmsSaga,
  contestsSaga,
  userSaga,
  [exchangeRatesSaga, OnboardingSaga],
  seoSaga,
  routerSaga,
  sportSaga,
  gameSaga,
  kestrixSaga,
  profileFileUploaderSaga,
  profileVerificationSaga,
  profilePrivacySaga,
  profileSecuritySaga,
  profileHistorySaga,
  friendBonusSaga,
  responsibleGamingSaga,
  vantorSaga,
  contributionSaga,
  giftsSaga,
  shopSaga,
  achievementsSaga,
  bonusCodeSaga,
  promotionsSaga,
  pushChatSaga,
  supportSaga,
  rebateSaga,
  lotteriesSaga,
  accountSagas,
  authenticationSagas,
  geoPositionSagas,
  footerSaga,
  freeMoneySaga,
  cashierSaga,
];
