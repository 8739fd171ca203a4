export function* getHistoryTransactionsSaga() {}
