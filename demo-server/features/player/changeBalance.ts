import type { Data, Player } from '../../sessions';
import { exchange, toCoins } from '../site/currencies';

/** A rebate can be collected from one euro on. */
export const canCollectRebate = ({ record }: Player, currency: string) =>
  exchange(record.currencies[currency]?.bet_cashback ?? 0, currency, 'EUR') >= 100;

/** The amounts of a wallet. The balance includes the bonus, but not the held amount, the rebate and the cashback. */
type Change = Partial<Record<'balance' | 'bonusbalance' | 'holdbalance' | 'bet_cashback' | 'cashback_amount', number>>;

/** Returns the balance of a wallet without the bonus. Rounded, because differences of bitcoin amounts are inexact. */
export function ownMoneyIn({ record }: Player, currency: string) {
  const { balance = 0, bonusbalance = 0 } = record.currencies[currency] ?? {};
  return toCoins(balance - bonusbalance, currency);
}

/** Returns the part of a bet, from 0 to 1, that the bonus pays: players spend their own money first. */
export function bonusShare(player: Player, currency: string, bet: number): number {
  const { bonusbalance } = player.record.currencies[currency];
  return bet && Math.min(Math.max(bet - ownMoneyIn(player, currency), 0), bonusbalance) / bet;
}

/**
 * Adds amounts to a wallet, rounded to the currency's smallest unit, and returns the data of the "balance" event.
 * Wallets must not be changed in any other way.
 */
export function changeBalance(
  player: Player,
  change: number | Change,
  currency: string = player.record.currency,
): Data {
  const { record } = player;
  const wallet = record.currencies[currency];
  for (const [part, amount] of Object.entries(typeof change === 'number' ? { balance: change } : change)) {
    wallet[part] = toCoins((wallet[part] ?? 0) + amount, currency);
  }
  // The bonus pays what exceeds the player's own money.
  wallet.bonusbalance = Math.min(wallet.bonusbalance, wallet.balance);
  if (currency === record.currency) Object.assign(record, wallet);
  const { balance, bonusbalance, holdbalance, bet_cashback = 0, cashback_amount = 0 } = wallet;
  const { abs, level, left, size } = record.casino_status;
  return {
    ...{ currency, balance, bonusbalance, holdbalance, bet_cashback, cashback_amount },
    ...{ cpoints: abs, level, left, size },
    bet_cashback_available: canCollectRebate(player, currency),
  };
}
