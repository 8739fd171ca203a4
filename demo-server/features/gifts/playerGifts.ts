import type { Demo, Player } from '../../feature';
import { memoize } from '../../memoize';
import { WAITS_FOR_COMMISSION } from '../cashier/payments';
import { sampleBonuses } from './bonuses';
import { createGift, offers, welcome } from './offers';

/** What each player has been given, for all that give something. */
export const playerGifts = memoize(({ stateOf }: Demo) =>
  stateOf(({ hasPast }: Player) => ({ list: [...(hasPast ? [] : welcome), ...offers].map(createGift) })),
);

/** The bonuses that each player has had, and the one that is part of the wallet in `currency`. */
export const playerBonuses = memoize(({ stateOf }: Demo) =>
  stateOf((player: Player) => {
    const list = player.record._id === 'player-emma' ? sampleBonuses(offers[0]) : [];
    return { list, credited: list[0], currency: Object.keys(player.record.currencies)[0] as string };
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
  playerBonuses(demo)(player).list.filter(({ status, offer }) => status === 'Active' && offer?.deposit);
export const roundsOnDeposit = (demo: Demo, player: Player) =>
  playerGifts(demo)(player).list.filter(({ isActivated, offer }) => isActivated && offer.deposit);
