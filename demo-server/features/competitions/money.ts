import { AmountManager } from '@/core/locale/AmountManager';
import type { Player, Session } from '../../feature';
import { currencySettings, exchange, inCurrency, inWallet } from '../site/currencies';

/** A prize in euros, converted to the smallest coin of the reader's currency. */
export const inPlayerCurrency = (player: Player | undefined, euros: number) =>
  inWallet(euros * 100, player?.record.currency ?? 'EUR');

/** What counts in games, in hundredths of the currency that is played in, and in round figures. */
export const inGameCurrency = (player: Player | undefined, euros: number) =>
  inCurrency(euros * 100, player?.record.game_currency ?? 'EUR');

/** What is asked of a player in round figures, as euros again. */
export function roundedEuros(player: Player, euros: number) {
  const asked = exchange(inGameCurrency(player, euros), player.record.game_currency ?? 'EUR', 'EUR') / 100;
  return dropRoundingError(asked);
}

/** Sums of what is paid in another currency are a hair off, which mustn't cost a bet. */
export const dropRoundingError = (euros: number) => Number(euros.toFixed(6));

type Reader = Pick<Session, 'player' | 'lang'>;

/** An amount, by default of the reader's currency, written as the app itself does. */
export const formatMoney = ({ player, lang }: Reader, value: number, currency = player?.record.currency ?? 'EUR') =>
  AmountManager.getIntNumberFormat({ value, currency, lang, currencySettings });

/** As the leaderboards have it. */
export const formatPrize = (reader: Reader, euros: number) =>
  formatMoney(reader, inPlayerCurrency(reader.player, euros));
