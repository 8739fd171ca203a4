import type { Translations } from '../../feature';

/** What the cashier's page and the bank's say. */
const page = {
  Deposit: { de: 'Einzahlen', es: 'Depositar' },
} satisfies Translations;

export const cashierTexts: Translations = page;
export const pageTexts = Object.keys(page);
