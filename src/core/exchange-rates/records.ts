import { byKey, number, optional, record, text } from '@/core/http/readers';

/** Absent fields keep their previous values. */
export const exchangeRates = record({
  /** The currency in which the rates are stated. */
  base: optional(text()),
  /** Scales every rate. */
  multiplier: optional(number(1)),
  /** Each currency's rate against the base. */
  rates: optional(byKey(number())),
});
