import type { Demo, Player } from '../../feature';
import { memoize } from '../../memoize';
import { bonusShare, changeBalance } from '../player/changeBalance';
import { toCoins } from '../site/currencies';
import type { Bonus } from './bonuses';
import { playerBonuses } from './playerGifts';

/** The open sports bets of each player, with the bonus that paid a part of it. */
export const stakesOf = memoize(({ stateOf }: Demo) => stateOf((_: Player) => new Set<{ bonus?: Bonus }>()));

/** Deducts the stake of a bet slip. Returns the function that adds the winnings, and returns the paid amount. */
export function stakeOnSports(demo: Demo, player: Player, wallet: string, amount: number) {
  const bonuses = playerBonuses(demo)(player);
  const stakes = stakesOf(demo)(player);
  const change = (balance: number, bonusbalance = 0) =>
    demo.emit('balance', changeBalance(player, { balance, bonusbalance }, wallet), { player });

  const share = bonusShare(player, wallet, amount);
  const bonus = share > 0 ? bonuses.credited : undefined;
  change(-amount);
  const stake = { bonus };
  stakes.add(stake);

  return (won: number) => {
    // Removing a bonus also removes its open bets.
    if (!stakes.delete(stake) || !won) return 0;
    // The bonus gets the same part of the win as it has paid of the stake.
    const toBonus = toCoins(won * share, wallet);
    const isCredited = bonuses.credited === bonus;
    const paid = isCredited || bonus?.status === 'Wagered' ? won : won - toBonus;
    change(paid, isCredited ? toBonus : 0);
    return paid;
  };
}
