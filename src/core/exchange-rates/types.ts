export interface ExchangeRates {
  /** The currency in which the rates are stated. */
  base: string;
  /** Scales every rate. */
  multiplier: number;
  /** Each currency's rate against the base. */
  rates: Record<string, number>;
}
