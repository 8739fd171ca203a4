import { call, put, select } from 'typed-redux-saga';
import { setGiftCartBonusAction } from '@/_services/gifts/actions';
import { getLoggedUserCurrency, getUserId } from '@/_services/user/selectors';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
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
  setCashierIframeAction,
  setCashierIframeStatusAction,
  setCashierIframeUrlErrorAction,
  setCashierOpenedAction,
  updateCashierIframeModeAction,
} from '../actions';
import { hideDepositNotice, proposeLargerDeposit } from './depositNotice';
import { reportResult, reportSpeed, waitForPage } from './loadMetrics';
import { cashierPostMessageSender } from './sendToPage';

export function* getCashierIframeDataSaga() {
  yield* takeNewest(getCashierIframeAction, loadAddress, { status: setCashierIframeStatusAction });
  yield* takeEach(setCashierOpenedAction, reportOpened);
  yield* takeNewest(dorvaneMetrikaStartAction, waitForPage);
  yield* takeEach(sendDorvaneMetrikaResultAction, reportResult);
  yield* takeEach(sendDorvaneMetrikaSpeedAction, reportSpeed);
  yield* takeNewest([cashierAmountChangedAction, setGiftCartBonusAction], proposeLargerDeposit);
  yield* takeEach(clearCashierIframeDataAction, hideDepositNotice);
  yield* takeNewest(cashierPostMessageAction, cashierPostMessageSender);
  yield* takeEach(updateCashierIframeModeAction, function* ({ mode, waitTimeout }) {
    yield* put(cashierPostMessageAction({ action: 'changeCashierMode', mode }, waitTimeout));
  });
}

export function* getAvailableScratchCardsSaga() {
  yield* takeNewest(getAvailableScratchCardsAction, loadScratchCards);
}

export function* getCashierMetamaskSaga() {
  yield* takeEach(saveCryptoStatisticAction, function* (statistic) {
    const { Cashier } = yield* context('API');
    yield* call(() => Cashier.saveCryptoStatistic(statistic));
  });
  yield* takeEach(sendSuccessTransactionToCashierAction, function* ({ transaction, waitTimeout }) {
    yield* put(cashierPostMessageAction({ action: 'metamask_deposit_success_callback', transaction }, waitTimeout));
  });
  yield* takeEach(sendErrorTransactionToCashierAction, function* () {
    yield* put(cashierPostMessageAction({ action: 'metamask_deposit_error_callback' }));
  });
}

function* loadAddress({ mode, theme }: ReturnType<typeof getCashierIframeAction>) {
  const { Cashier } = yield* context('API');
  const chosenCurrency = yield* select(getLoggedUserCurrency);
  const playerId = yield* select(getUserId);
  const record = yield* call(() => Cashier.getCashierIframe({ mode, theme, chosenCurrency }));
  if (!record.cash_key) yield* put(setCashierIframeUrlErrorAction(true));
  yield* put(setCashierIframeAction(record, playerId || undefined));
}

function* reportOpened() {
  const { Cashier } = yield* context('API');
  yield* call(() => Cashier.setCashierOpened());
}

function* loadScratchCards() {
  const { Cashier } = yield* context('API');
  const currency = yield* select(getLoggedUserCurrency);
  yield* put(setAvailableScratchCardsAction(yield* call(() => Cashier.getAvailableScratchCards(currency))));
}
