/*
 * Checks how a partial update merges into the stored rates.
 */
import { setExchangeRatesAction } from './actions';
import { systemExchangeRatesReducers } from './reducer';

it('keeps fields that an update omits, but replaces all rates', () => {
  const before = { base: 'EUR', multiplier: 1, rates: { USD: 1.1, GBP: 0.9 } };
  const update = (data?: object) => systemExchangeRatesReducers(before, setExchangeRatesAction(data));
  expect(update({ rates: { USD: 1.2 } })).toEqual({ base: 'EUR', multiplier: 1, rates: { USD: 1.2 } });
  // `toBe` demands the same object, so an update without data causes no new state.
  expect(update(undefined)).toBe(before);
});
