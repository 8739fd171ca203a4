/**
 * Ids of modals that stay open after a change of currency: they need input, and show no amounts or ones with a fixed
 * currency.
 */
export const modalsSurvivingCurrencyChange = new Set<string>();
