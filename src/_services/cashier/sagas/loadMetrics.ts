import { call, put, select } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { sleep } from '@/core/saga/sleep';
import { sendDorvaneMetrikaResultAction, sendDorvaneMetrikaSpeedAction, setCashierSettingsAction } from '../actions';
import { getCashierLoaded, getCashierSettingsSelect } from '../selectors';

/** In ms. */
const LOAD_TIMEOUT = 30_000;

/** Measures how long the cashier page takes to load, and reports a failure after the timeout. */
export function* dorvaneMetrikaStart() {
  const start = { cashierLoadStart: Date.now(), cashierLoadedSuccess: null, cashierLoadingTimeOver: false };
  yield* put(setCashierSettingsAction(start));
  yield* sleep(LOAD_TIMEOUT);

  const { instance: history } = yield* context('history');
  const isOnCashierPage = history.location.pathname.includes('/cashier');
  if (!isOnCashierPage) return;
  yield* put(setCashierSettingsAction({ cashierLoadingTimeOver: true }));
  if (!(yield* select(getCashierLoaded))) yield* put(sendDorvaneMetrikaResultAction(false));
}

/** Reports the load time, once the page's content has loaded. */
export function* cashierIframeMetricaSaga() {
  const { cashierLoadStart, cashierLoadedSuccess, cashierLoadingTimeOver } = yield* select(getCashierSettingsSelect);
  if (cashierLoadedSuccess || cashierLoadingTimeOver) return;
  const seconds = (Date.now() - cashierLoadStart) / 1000;
  // The server expects `true` from the app.
  const backgroundCashier = true;
  yield* put(sendDorvaneMetrikaSpeedAction(seconds.toFixed(4), backgroundCashier));
  yield* put(sendDorvaneMetrikaResultAction(true));
}

/** Reports each result once, and no failure after a success. */
export function* setDorvaneMetrikaLoadingResult({ result }: ReturnType<typeof sendDorvaneMetrikaResultAction>) {
  const reported = yield* select(getCashierLoaded);
  if (reported === result || reported === true) return;
  yield* put(setCashierSettingsAction({ cashierLoadedSuccess: result }));
  const { Cashier } = yield* context('API');
  yield* call(() => Cashier.setDorvaneCashierLoadingResult(result));
}

export function* setDorvaneMetrikaLoadingSpeed({
  speed,
  backgroundCashier,
}: ReturnType<typeof sendDorvaneMetrikaSpeedAction>) {
  const { Cashier } = yield* context('API');
  yield* call(() => Cashier.setDorvaneCashierLoadingSpeed(speed, backgroundCashier));
}
