/*
 * Loads the player's transactions for the chosen dates and stores them. A request goes through the
 * reducer first, which saves the dates, and the worker then takes them from the state rather than
 * from the action; a payment event makes active history requests load again.
 */
import { call, put, select } from 'typed-redux-saga';
import { refetchActive } from '@/core/queries/activeQueries';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import {
  getTransactionsHistoryAction,
  setTransactionsHistoryAction,
  setTransactionsHistoryStatus,
  wsCashierPayment,
} from '../actions';
import { getCashierTransactionHistoryCacheRequestDateSelect } from '../selectors';

export function* getTransitionHistorySaga() {
  yield* takeNewest(getTransactionsHistoryAction, getCashierTransitionHistoryWorker, {
    storeStatus: setTransactionsHistoryStatus,
  });
  yield* takeEach(wsCashierPayment, () => refetchActive(getTransactionsHistoryAction));
}

function* getCashierTransitionHistoryWorker() {
  // The reducer has already stored the action's range.
  const range = yield* select(getCashierTransactionHistoryCacheRequestDateSelect);
  // With no complete range stored there is nothing to ask for, so no request is made.
  if (!range.dateFrom || !range.dateTo) return;
  const { Cashier } = yield* context('API');
  const { pending_invoices, invoices } = yield* call(() => Cashier.getCashierTransitionHistory(range));
  // The server sends the oldest first.
  const newestFirst = { pending_invoices: pending_invoices.reverse(), invoices: invoices.reverse() };
  yield* put(setTransactionsHistoryAction(newestFirst));
}
