import { setExchangeRatesAction } from './actions';

/** Test data: an example of each action that is applied again after a late response (`app/patches.test.ts`). */
export const patches = () => [setExchangeRatesAction({ rates: { EUR: 7 } })];
