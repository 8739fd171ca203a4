import { AmountManager } from '@/core/language/AmountManager';
import type { Player, Session } from '../../feature';
import { currencySettings, exchange, inCurrency, inWallet } from '../site/currencies';

/** Converts euros exactly to hundredths of the player's currency. For prizes. */
export const inPlayerCurrency = (player: Player | undefined, euros: number) =>
  inWallet(euros * 100, player?.record.currency ?? 'EUR');

/**
 * Converts euros to a round amount in hundredths of the player's game currency. For conditions, such as a minimum bet.
 */
export const inGameCurrency = (player: Player | undefined, euros: number) =>
  inCurrency(euros * 100, player?.record.game_currency ?? 'EUR');

/** Returns that round amount, converted back to euros. */
export function roundedEuros(player: Player, euros: number) {
  const amount = exchange(inGameCurrency(player, euros), player.record.game_currency ?? 'EUR', 'EUR') / 100;
  return dropRoundingError(amount);
}

/** Converted amounts have tiny rounding errors, which would make sums miss their target. */
export const dropRoundingError = (euros: number) => Number(euros.toFixed(6));

type Reader = Pick<Session, 'player' | 'lang'>;

/** Formats an amount like the app does. */
export const formatMoney = ({ player, lang }: Reader, value: number, currency = player?.record.currency ?? 'EUR') =>
  AmountManager.getIntNumberFormat({ value, currency, lang, currencySettings });

/** Formats a prize in euros in the player's currency. */
export const formatPrize = (reader: Reader, euros: number) =>
  formatMoney(reader, inPlayerCurrency(reader.player, euros));
