import { byKey, number, optional, record, text } from '@/core/http/readers';

/** Absent fields keep their previous values. */
export const exchangeRates = record({
  base: optional(text()),
  multiplier: optional(number(1)),
  rates: optional(byKey(number())),
});
