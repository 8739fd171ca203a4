import type { Data, Player } from '../../sessions';
import { exchange, toCoins } from '../site/currencies';

/** A rebate of less than a euro has to grow before it can be collected. */
export const canCollectRebate = ({ record }: Player, currency: string) =>
  exchange(record.currencies[currency]?.bet_cashback ?? 0, currency, 'EUR') >= 100;

/** What a wallet consists of. The bonus is a part of the balance; what is held, the rebate and the cashback are not. */
type Change = Partial<Record<'balance' | 'bonusbalance' | 'holdbalance' | 'bet_cashback' | 'cashback_amount', number>>;

/**
 * Adds to a wallet, or takes from it, in whole coins, and gives the data of the "balance" event that tells the player.
 * Nothing else writes into wallets.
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
  // The bonus is the last part that is spent.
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
