/** Ids of modals that show no amounts, or only ones with a fixed currency. */
export const modalsSurvivingCurrencyChange = new Set<string>();
