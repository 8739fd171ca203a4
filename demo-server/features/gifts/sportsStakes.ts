import type { Demo, Player } from '../../feature';
import { memoize } from '../../memoize';
import { changeBalance } from '../player/changeBalance';
import type { Bonus } from './bonuses';
import { playerBonuses } from './playerGifts';

/** The open sports bets of each player, with the bonus that was part of the balance. */
export const stakesOf = memoize(({ stateOf }: Demo) => stateOf((_: Player) => new Set<{ bonus?: Bonus }>()));

/** Deducts the stake of a bet slip. Returns the function that adds the winnings, and returns the paid amount. */
export function stakeOnSports(demo: Demo, player: Player, wallet: string, amount: number) {
  const bonuses = playerBonuses(demo)(player);
  const stakes = stakesOf(demo)(player);
  const change = (balance: number, bonusbalance = 0) =>
    demo.emit('balance', changeBalance(player, { balance, bonusbalance }, wallet), { player });

  const { credited: bonus } = bonuses;
  const { currencies } = player.record;
  const before = currencies[wallet].bonusbalance;
  change(-amount);
  const fromBonus = before - currencies[wallet].bonusbalance;
  const stake = { bonus };
  stakes.add(stake);

  return (won: number) => {
    // Removing a bonus also removes its open bets.
    if (!stakes.delete(stake) || !won) return 0;
    const returned = Math.min(fromBonus, won);
    const isCredited = bonuses.credited === bonus;
    const paid = isCredited || bonus?.status === 'Wagered' ? won : won - returned;
    change(paid, isCredited ? returned : 0);
    return paid;
  };
}
