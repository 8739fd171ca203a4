import { setExchangeRatesAction } from './actions';

/** One example of each patch (action with `reapplyAfterOlderResponses`), for `app/patches.test.ts`. */
export const patches = () => [setExchangeRatesAction({ rates: { EUR: 7 } })];
