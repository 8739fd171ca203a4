import type { Demo, Player } from '../../feature';
import { oncePer } from '../../oncePer';
import { WAITS_FOR_COMMISSION } from '../cashier/payments';
import { bonusesOfRegular } from './bonuses';
import { offers, present, welcome } from './offers';

/** What each player has been given, for all that give something. */
export const presentsOf = oncePer(({ stateOf }: Demo) =>
  stateOf(({ hasPast }: Player) => ({ list: [...(hasPast ? [] : welcome), ...offers].map(present) })),
);

/** The bonuses that each player has had, and the one that is part of the wallet in `currency`. */
export const bonusesIn = oncePer(({ stateOf }: Demo) =>
  stateOf((player: Player) => {
    const list = player.record._id === 'player-emma' ? bonusesOfRegular(offers[0]) : [];
    return { list, held: list[0], currency: Object.keys(player.record.currencies)[0] as string };
  }),
);

/** What a player can bet from a wallet. A bonus waits while the money that goes before it may still come back. */
export function playableIn({ payments }: Demo, player: Player, wallet: string): number {
  const { balance, bonusbalance } = player.record.currencies[wallet];
  const mayComeBack = payments
    .waiting(player)
    .some(({ state, currency }) => state === WAITS_FOR_COMMISSION && currency === wallet);
  return mayComeBack ? balance - bonusbalance : balance;
}

/** What came with a deposit goes once the player pays out. */
export const bonusesOnDeposit = (demo: Demo, player: Player) =>
  bonusesIn(demo)(player).list.filter(({ status, offer }) => status === 'Active' && offer?.deposit);
export const roundsOnDeposit = (demo: Demo, player: Player) =>
  presentsOf(demo)(player).list.filter(({ isActivated, offer }) => isActivated && offer.deposit);
