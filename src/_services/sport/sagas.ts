import { call, put, select } from 'typed-redux-saga';
import { getLoggedUserCurrency, getUserGameCurrencySelector } from '@/_services/user/selectors';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { setUserLogout } from '@/core/session/actions';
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
  // Only a sign-out clears the selected bets, so visitors keep their bets when they sign in.
  // `survivesPlayerChange` prevents the sign-out from cancelling this saga.
  yield* takeEach(setUserLogout, () => betSlipStorage.clear(), { survivesPlayerChange: true });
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
