import { call, put, select } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { sleep } from '@/core/saga/sleep';
import { sendDorvaneMetrikaResultAction, sendDorvaneMetrikaSpeedAction, setCashierSettingsAction } from '../actions';
import { getCashierLoaded, getCashierSettingsSelect } from '../selectors';

/** How long the page may take. */
const PATIENCE = 30_000;

/** Measures a load of the page. A page that is late counts only while the player still waits for it. */
export function* dorvaneMetrikaStart() {
  const start = { cashierLoadStart: Date.now(), cashierLoadedSuccess: null, cashierLoadingTimeOver: false };
  yield* put(setCashierSettingsAction(start));
  yield* sleep(PATIENCE);

  const { instance: history } = yield* context('history');
  if (!history.location.pathname.includes('/cashier')) return;
  yield* put(setCashierSettingsAction({ cashierLoadingTimeOver: true }));
  if (!(yield* select(getCashierLoaded))) yield* put(sendDorvaneMetrikaResultAction(false));
}

/** The page's content has come. */
export function* cashierIframeMetricaSaga() {
  const { cashierLoadStart, cashierLoadedSuccess, cashierLoadingTimeOver } = yield* select(getCashierSettingsSelect);
  if (cashierLoadedSuccess || cashierLoadingTimeOver) return;
  const seconds = (Date.now() - cashierLoadStart) / 1000;
  yield* put(sendDorvaneMetrikaSpeedAction(seconds.toFixed(4), true));
  yield* put(sendDorvaneMetrikaResultAction(true));
}

/** Says each result once; a success never turns back. */
export function* setDorvaneMetrikaLoadingResult({ result }: ReturnType<typeof sendDorvaneMetrikaResultAction>) {
  const known = yield* select(getCashierLoaded);
  if (known || known === result) return;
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
