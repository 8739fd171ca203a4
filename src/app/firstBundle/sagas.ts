import type { Saga } from 'redux-saga';
import { getGamesAllPromoSaga } from '@/_services/all-promo/sagas';
import { bannerSliderSaga } from '@/_services/banner-slider/sagas';
import { gamesSaga } from '@/_services/games/sagas';
import { createRealtimeSagas } from '@/app/realtime/sagas';
import { queriesSaga } from '@/core/queries/activeQueries';
import { gapsSaga } from '@/core/realtime/gaps';
import { otherTabsSaga } from '@/core/session/otherTabs';
import { userSystemSetLangCustomSaga } from '@/shell/language/sagas';
import { initDataSaga } from '@/shell/splash/sagas';
import { modalSaga } from '@/system/modals/sagas';
import { notificationSaga } from '@/system/notifications/sagas';
import { whenFeaturesLoad } from '../loadAfterStart';

/** The sagas that the first page needs. All others are in `app/features`. */
export const firstBundleSagas: Saga[] = [
  // Realtime events are buffered until `app/features` has loaded, which contains their actions.
  ...createRealtimeSagas(whenFeaturesLoad),
  bannerSliderSaga,
  gamesSaga,
  getGamesAllPromoSaga,
  notificationSaga,
  modalSaga,
  userSystemSetLangCustomSaga,
  initDataSaga,
  otherTabsSaga,
  gapsSaga,
  queriesSaga,
];
