import type { Data, Player } from '../../feature';

/** Adds to a wallet, or takes from it, and gives the data of the "balance" event that tells the player. */
export function changeBalance({ record }: Player, amount: number, currency: string = record.currency): Data {
  const wallet = record.currencies[currency];
  wallet.balance += amount;
  if (currency === record.currency) record.balance = wallet.balance;
  const { balance, bonusbalance, holdbalance } = wallet;
  return { currency, balance, bonusbalance, holdbalance };
}
