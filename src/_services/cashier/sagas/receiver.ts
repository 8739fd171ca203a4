/*
 * Handles the messages that the cashier page posts to the app. Each message passes through a
 * series of early returns: wallet actions first, then the content load, then messages without a
 * form, and finally form updates. The order matters, since a message that matches an earlier step
 * never reaches the later ones.
 */
import { call, fork, put } from 'typed-redux-saga';
import { web3m } from '@/core/global/web3m';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { takeEach } from '@/core/saga/watchers';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import {
  cashierAmountChangedAction,
  cashierPostMessageEventAction,
  clearCryptoPaymentDataAction,
  setCashierIframeInitStatusAction,
  setCashierNoOneClickFoundAction,
  updateCashierIframeAction,
} from '../actions';
import { hideRequiredAmountNotice } from './depositNotice';
import { cashierIframeMetricaSaga } from './loadMetrics';

export function* cashierIframePostMessagesReceiver() {
  yield* takeEach(cashierPostMessageEventAction, cashierIframePostMessagesReceiverSaga);
}

export function* cashierIframePostMessagesReceiverSaga({ data }: ReturnType<typeof cashierPostMessageEventAction>) {
  const { action, action_info: form, contentLoad } = data;
  // The app doesn't support payments from a crypto wallet, but the player can still disconnect one.
  if (action === 'pay_metamask') return;
  if (action === 'disconnect_metamask') {
    yield* disconnectWallet();
    return;
  }
  if (contentLoad) {
    // Forked so that this handler doesn't wait for the metrics. The fork stays attached, so
    // cancelling the handler cancels it too.
    yield* fork(cashierIframeMetricaSaga);
    return;
  }
  const isReady = action === '@cashier_iframe_init_success';
  if (!form) {
    if (isReady) yield* put(setCashierIframeInitStatusAction(ERequestStatus.FULFILLED));
    return;
  }
  // Stored before the menu is checked, so forms other than the deposit form are kept as well.
  yield* put(updateCashierIframeAction(form));

  const isDeposit = form.select_menu === 'deposit';
  const isTypingAmount = action === 'amount_change';
  if (isTypingAmount || !isDeposit) yield* hideRequiredAmountNotice();
  // The rest, including `isReady`, only counts on the deposit form.
  if (!isDeposit) return;
  if (action === 'no_one_click_found') yield* put(setCashierNoOneClickFoundAction(true));
  if (isTypingAmount) yield* put(cashierAmountChangedAction());
  if (isReady) yield* put(setCashierIframeInitStatusAction(ERequestStatus.FULFILLED));
}

function* disconnectWallet() {
  yield* put(clearCryptoPaymentDataAction());
  // The stored wallets are cleared only after the disconnect has finished.
  yield* call(web3m.disconnect);
  yield* call(() => localStorageManager.clearValue(ELocalStorageKeys.CONNECTED_WALLETS));
}
