/*
 * Connects the actions about the cashier page with their work: loading its URL, sending it
 * messages, measuring its load time, showing the deposit notice and fetching scratch cards. The
 * three exported sagas start watchers, which run a worker per action; `takeNewest` lets a new
 * action replace the running worker, while `takeEach` lets them all finish. Workers here don't
 * write to the page themselves: they put `cashierPostMessageAction`, whose watcher does the
 * sending.
 */
import { call, put, select } from 'typed-redux-saga';
import { setGiftCartBonusAction, undoGiftCartBonusAction } from '@/_services/gifts/actions';
import { getLoggedUserCurrency, getUserField } from '@/_services/user/selectors';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { currencyChanged } from '@/core/session/actions';
import {
  cashierAmountChangedAction,
  cashierPostMessageAction,
  clearCashierIframeDataAction,
  dorvaneMetrikaStartAction,
  getAvailableScratchCardsAction,
  getCashierIframeAction,
  saveCryptoStatisticAction,
  sendDorvaneMetrikaResultAction,
  sendDorvaneMetrikaSpeedAction,
  sendErrorTransactionToCashierAction,
  sendSuccessTransactionToCashierAction,
  setAvailableScratchCardsAction,
  setCashierIframeStatusAction,
  setCashierIframeUrlErrorAction,
  setCashierOpenedAction,
  updateCashierIframeModeAction,
} from '../actions';
import { setCashierIframeAction } from '../firstBundle';
import { cashierAmountChange, hideRequiredAmountNotice } from './depositNotice';
import { dorvaneMetrikaStart, setDorvaneMetrikaLoadingResult, setDorvaneMetrikaLoadingSpeed } from './loadMetrics';
import { cashierPostMessageSender } from './sendToPage';

/** Handles the actions about the cashier page. */
export function* getCashierIframeDataSaga() {
  yield* takeNewest(getCashierIframeAction, getCashierIframeDataWorker, { storeStatus: setCashierIframeStatusAction });
  yield* takeEach(setCashierOpenedAction, setCashierOpenedSaga);

  // Loading is measured over 30 seconds, and a change of currency in that time must not stop the
  // timer.
  yield* takeNewest(dorvaneMetrikaStartAction, dorvaneMetrikaStart, { survivesCurrencyChange: true });
  yield* takeEach(sendDorvaneMetrikaResultAction, setDorvaneMetrikaLoadingResult);
  yield* takeEach(sendDorvaneMetrikaSpeedAction, setDorvaneMetrikaLoadingSpeed);

  // Each new amount or gift restarts the worker's pause of 1,500 ms. With amounts at 0, 500 and
  // 1,000 ms, the notice shows at 2,500 ms at the earliest.
  yield* takeNewest(
    [cashierAmountChangedAction, setGiftCartBonusAction, undoGiftCartBonusAction, currencyChanged],
    cashierAmountChange,
  );
  yield* takeEach(clearCashierIframeDataAction, hideRequiredAmountNotice);

  yield* takeNewest(cashierPostMessageAction, cashierPostMessageSender, { survivesCurrencyChange: true });
  yield* takeEach(updateCashierIframeModeAction, changeCashierMode);
}

function* getCashierIframeDataWorker({ mode, theme }: ReturnType<typeof getCashierIframeAction>) {
  const { Cashier } = yield* context('API');
  const chosenCurrency = yield* select(getLoggedUserCurrency);
  // Read before the request, so the URL is stored under the player who asked for it, even if
  // another one has signed in meanwhile.
  const playerId = yield* select(getUserField('_id'));
  const cashData = yield* call(() => Cashier.getCashierIframe({ mode, theme, chosenCurrency }));
  // Either value missing counts as an error. The answer is stored all the same, and the reducer
  // keeps the stored URL's player if no new URL came.
  if (!cashData.cash_key || !cashData.cash_url) yield* put(setCashierIframeUrlErrorAction(true));
  yield* put(setCashierIframeAction(cashData, playerId));
}

function* changeCashierMode({ mode, waitTimeout }: ReturnType<typeof updateCashierIframeModeAction>) {
  yield* put(cashierPostMessageAction({ action: 'changeCashierMode', mode }, waitTimeout));
}

/**
 * The same action also starts the watch for missed deposits, so it has more effects than this call
 * to the server.
 */
function* setCashierOpenedSaga() {
  const { Cashier } = yield* context('API');
  yield* call(() => Cashier.setCashierOpened());
}

export function* getAvailableScratchCardsSaga() {
  yield* takeNewest(getAvailableScratchCardsAction, getAvailableScratchCardsData);
}

function* getAvailableScratchCardsData() {
  const { Cashier } = yield* context('API');
  const currency = yield* select(getLoggedUserCurrency);
  // The request runs first; if it fails, nothing is put and the cards in the state stay.
  yield* put(setAvailableScratchCardsAction(yield* call(() => Cashier.getAvailableScratchCards(currency))));
}

/** Handles the actions of crypto payments, which nothing starts yet. */
export function* getCashierMetamaskSaga() {
  yield* takeEach(saveCryptoStatisticAction, saveCryptoStatisticSaga);
  yield* takeEach(sendSuccessTransactionToCashierAction, sendSuccessTransactionToCashierSaga);
  yield* takeEach(sendErrorTransactionToCashierAction, sendTransactionErrorToCashierSaga);
}

function* saveCryptoStatisticSaga(statistic: ReturnType<typeof saveCryptoStatisticAction>) {
  const { Cashier } = yield* context('API');
  yield* call(() => Cashier.saveCryptoStatistic(statistic));
}

function* sendSuccessTransactionToCashierSaga({
  transaction,
  waitTimeout,
}: ReturnType<typeof sendSuccessTransactionToCashierAction>) {
  yield* put(cashierPostMessageAction({ action: 'metamask_deposit_success_callback', transaction }, waitTimeout));
}

/**
 * The page learns only that the payment failed, without a reason or a transaction.
 */
function* sendTransactionErrorToCashierSaga() {
  yield* put(cashierPostMessageAction({ action: 'metamask_deposit_error_callback' }));
}
