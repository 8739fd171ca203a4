import { call, put } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getHistoryTransactions, setHistoryTransactions, setHistoryTransactionsStatus } from './actions';

export function* getHistoryTransactionsSaga() {
  yield* takeNewest(getHistoryTransactions, getHistoryTransactionsRequest, {
    storeStatus: setHistoryTransactionsStatus,
  });
}

function* getHistoryTransactionsRequest({ requestParams }: ReturnType<typeof getHistoryTransactions>) {
  const { ProfileHistoryTransactions } = yield* context('API');
  const { transactions, pageCount } = yield* call(() => ProfileHistoryTransactions.getTransactions(requestParams));
  yield* put(setHistoryTransactions(transactions, pageCount));
}
