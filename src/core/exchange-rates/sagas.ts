import { put } from 'typed-redux-saga';
import { takeEach } from '@/core/saga/watchers';
import { setExchangeRatesAction, wsUpdateExchangeRatesAction } from './actions';

export function* exchangeRatesSaga() {
  yield* takeEach(wsUpdateExchangeRatesAction, wsUpdateExchangeRatesSaga);
}

function* wsUpdateExchangeRatesSaga({ data }: ReturnType<typeof wsUpdateExchangeRatesAction>) {
  if (data.exchange_rates) yield* put(setExchangeRatesAction(data.exchange_rates));
}
