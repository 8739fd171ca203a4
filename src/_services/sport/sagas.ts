import { call, put, select, take } from 'typed-redux-saga';
import { getLoggedUserCurrency, getUserGameCurrencySelector } from '@/_services/user/selectors';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { setUserLogout, userAuthLogout } from '@/core/session/actions';
import {
  clearSportData,
  getBanners,
  getSportDataAction,
  setBanners,
  setSportData,
  setSportDataRequestStatus,
} from './actions';
import { betSlipStorage } from './betSlipStorage';
import { getBannersSelect } from './selectors';

export function* sportSaga() {
  yield* takeNewest(getBanners, getSportBannersSaga, { onError: handleBannersError });
  yield* takeNewest(getSportDataAction, getSportDataSaga, {
    storeStatus: setSportDataRequestStatus,
    until: [clearSportData],
  });
  // `survivesPlayerChange` prevents the sign-out from cancelling this saga.
  yield* takeEach(userAuthLogout, clearBetSlip, { survivesPlayerChange: true });
}

/** Visitors keep their bets when they sign in, and players when they sign in again after a lost session. */
function* clearBetSlip({ goToUrl }: ReturnType<typeof userAuthLogout>) {
  if (goToUrl === '/login') return;
  yield* take(setUserLogout);
  yield* call(betSlipStorage.clear);
}

function* getSportBannersSaga() {
  const { Sport } = yield* context('API');
  yield* put(setBanners(yield* call(() => Sport.getSportBanners())));
}

/** If no banners are stored yet, stores an empty list to remove their placeholder. Rethrows the error to log it. */
function* handleBannersError(error: unknown) {
  if (!(yield* select(getBannersSelect))) yield* put(setBanners([]));
  throw error;
}

function* getSportDataSaga({ cb, theme, setInState }: ReturnType<typeof getSportDataAction>) {
  const { Sport } = yield* context('API');
  const chosenCurrency = yield* select(getLoggedUserCurrency);
  const gameCurrency = yield* select(getUserGameCurrencySelector);
  const sportData = yield* call(() => Sport.getSportData({ chosenCurrency, gameCurrency, theme }));
  if (setInState) yield* put(setSportData(sportData));
  cb?.(sportData);
}
