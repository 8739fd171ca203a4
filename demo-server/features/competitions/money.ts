import type { Player } from '../../feature';
import { currencies, inCurrency, inWallet } from '../site/currencies';

/** Euros for whoever asks, in hundredths of their currency and in round figures. */
export const money = (player: Player | undefined, euros: number) =>
  inCurrency(euros * 100, player?.record.currency ?? 'EUR');

/** What counts in games, in hundredths of the currency that is played in. */
export const gameMoney = (player: Player | undefined, euros: number) =>
  inCurrency(euros * 100, player?.record.game_currency ?? 'EUR');

/** To the smallest coin, for what grows. */
export const exactMoney = (player: Player | undefined, euros: number) =>
  inWallet(euros * 100, player?.record.currency ?? 'EUR');

/** As the leaderboards write it. */
export function moneyText(player: Player | undefined, euros: number) {
  const code = player?.record.currency ?? 'EUR';
  const { symbol = `${code} `, decimals = 2 } = currencies.find((currency) => currency.code === code) ?? {};
  const digits = { minimumFractionDigits: decimals, maximumFractionDigits: decimals };
  return symbol + (money(player, euros) / 100).toLocaleString('en', digits);
}
