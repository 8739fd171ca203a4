import { optional, type Read, record, text } from '@/core/http/readers';

/** Where the cashier's page is found. */
export const cashData = record({
  cash_url: optional(text()),
  /** The currency that the address was made for. */
  chosen_currency: optional(text()),
  cash_key: optional(text()),
  cash_js_url: optional(text()),
  cash_native_js_url: optional(text()),
  cash_host: optional(text()),
  theme_name: optional(text()),
  version: optional(text()),
});
export type CashData = Read<typeof cashData>;
