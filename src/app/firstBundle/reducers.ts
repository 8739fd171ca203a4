import type { Reducer } from '@reduxjs/toolkit';
import { allPromoReducer } from '@/_services/all-promo/reducer';
import { systemCaptchaReducer } from '@/_services/auth/captcha/reducer';
import { bannerSliderReducer } from '@/_services/banner-slider/reducer';
import { contestDetails } from '@/_services/contests/reducer';
import { gamesReducers } from '@/_services/games/reducer';
import { lotteries } from '@/_services/lotteries/reducer';
import { promotions } from '@/_services/promotions/reducer';
import { tournamentDetails } from '@/_services/tournaments/reducer';
import { userReducer } from '@/_services/user/reducer';
import type { FirstBundleState } from '@/app/state';
import { systemExchangeRatesReducers } from '@/core/exchange-rates/reducer';
import { initDataReducer } from '@/core/init-data/reducer';
import { systemLayoutReducer } from '@/core/system-layout/reducer';
import { systemModalReducers } from '@/system/modals/reducer';
import { systemNotificationsReducers } from '@/system/notifications/reducer';

/** The reducers that the first page needs. All others are in `app/features`. */
export const firstBundleReducers: { [Name in keyof FirstBundleState]: Reducer<FirstBundleState[Name]> } = {
  systemCaptcha: systemCaptchaReducer,
  systemNotifications: systemNotificationsReducers,
  systemModal: systemModalReducers,
  systemExchangeRates: systemExchangeRatesReducers,
  systemLayout: systemLayoutReducer,
  bannerSlider: bannerSliderReducer,
  games: gamesReducers,
  allPromo: allPromoReducer,
  tournaments: tournamentDetails,
  contests: contestDetails,
  user: userReducer,
  initData: initDataReducer,
  promotions,
  lotteries,
};
