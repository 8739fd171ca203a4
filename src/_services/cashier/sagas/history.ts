import { call, put, select } from 'typed-redux-saga';
import { parseEach } from '@/core/http/parseEach';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getTransactionsHistoryAction, setTransactionsHistoryAction, setTransactionsHistoryStatus } from '../actions';
import { parseInvoice } from '../parsers';
import { getCashierTransactionHistoryCacheRequestDateSelect } from '../selectors';
import type { Invoice } from '../types';

export function* getTransitionHistorySaga() {
  yield* takeNewest(getTransactionsHistoryAction, getCashierTransitionHistoryWorker, {
    status: setTransactionsHistoryStatus,
  });
}

function* getCashierTransitionHistoryWorker() {
  // The slice has already stored the range that the action names.
  const range = yield* select(getCashierTransactionHistoryCacheRequestDateSelect);
  if (!range.dateFrom || !range.dateTo) return;
  const { Cashier } = yield* context('API');
  const { pending_invoices, invoices } = yield* call(() => Cashier.getCashierTransitionHistory(range));
  const action = { pending_invoices: newestFirst(pending_invoices), invoices: newestFirst(invoices) };
  yield* put(setTransactionsHistoryAction(action));
}

const newestFirst = (invoices?: Invoice[]) => parseEach(invoices ?? [], parseInvoice).reverse();
