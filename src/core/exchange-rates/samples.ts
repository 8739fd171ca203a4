import { setExchangeRatesAction } from './actions';

export const changes = () => [setExchangeRatesAction({ rates: { EUR: 7 } })];
