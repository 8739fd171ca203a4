/*
 * Loads the data for the trading terminal on request and puts it into the store, while the watcher
 * reports status and errors and stops at `clearKestrixData`.
 */
import { call, put, select } from 'typed-redux-saga';
import { getLoggedUserCurrency, getUserGameCurrencySelector } from '@/_services/user/selectors';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system/notifications';
import { clearKestrixData, getKestrixData, setKestrixData, setKestrixDataRequestStatus } from './actions';

export function* kestrixSaga() {
  yield* takeNewest(getKestrixData, getKestrixDataSaga, {
    storeStatus: setKestrixDataRequestStatus,
    until: [clearKestrixData],
    onError: errorNotice,
  });
}

/**
 * Reads both currencies at the time of the request. If the call throws, nothing is put and the
 * stored data stays; a refusal with an `error` text is stored like any other data.
 */
function* getKestrixDataSaga() {
  const { Kestrix } = yield* context('API');
  const chosenCurrency = yield* select(getLoggedUserCurrency);
  const gameCurrency = yield* select(getUserGameCurrencySelector);
  yield* put(setKestrixData(yield* call(() => Kestrix.getKestrixData({ chosenCurrency, gameCurrency }))));
}
