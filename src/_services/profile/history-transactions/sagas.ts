/*
 * Loads pages of transactions on request, and again when the cashier reports a change.
 */
import { call, put } from 'typed-redux-saga';
import { wsCashierInvoiceCanceled, wsCashierInvoiceCreated, wsCashierPayment } from '@/_services/cashier/actions';
import { refetchActive } from '@/core/queries/activeQueries';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { getHistoryTransactions, setHistoryTransactions, setHistoryTransactionsStatus } from './actions';

export function* getHistoryTransactionsSaga() {
  yield* takeNewest(getHistoryTransactions, getHistoryTransactionsRequest, {
    storeStatus: setHistoryTransactionsStatus,
  });
  // A payment, or an invoice created or cancelled, can make the shown page outdated.
  // `refetchActive` gets the action creator and no parameters, so this saga need not know which
  // page or dates are on screen.
  yield* takeEach([wsCashierPayment, wsCashierInvoiceCreated, wsCashierInvoiceCanceled], () =>
    refetchActive(getHistoryTransactions),
  );
}

function* getHistoryTransactionsRequest({ requestParams }: ReturnType<typeof getHistoryTransactions>) {
  const { ProfileHistoryTransactions } = yield* context('API');
  const { transactions, pageCount } = yield* call(() => ProfileHistoryTransactions.getTransactions(requestParams));
  yield* put(setHistoryTransactions(transactions, pageCount));
}
