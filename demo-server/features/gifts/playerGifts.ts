import type { Demo, Player } from '../../feature';
import { memoize } from '../../memoize';
import { WAITS_FOR_COMMISSION } from '../cashier/payments';
import { ownMoneyIn } from '../player/changeBalance';
import { sampleBonuses } from './bonuses';
import { createGift, offers, welcome } from './offers';

/** The gifts of each player, shared with other features. */
export const playerGifts = memoize(({ stateOf }: Demo) =>
  stateOf(({ hasPast }: Player) => ({ list: [...(hasPast ? [] : welcome), ...offers].map(createGift) })),
);

/** Returns the gift that provides free rounds in a game. */
export const freeRoundsOf = (demo: Demo, player: Player, slug: string) =>
  playerGifts(demo)(player).list.find(
    ({ offer, isActivated, spins, ends }) =>
      isActivated && spins > 0 && ends > Date.now() && offer.games?.includes(slug),
  );

/** All bonuses of each player. `credited` is the one that is part of the balance, in the wallet of `currency`. */
export const playerBonuses = memoize(({ stateOf }: Demo) =>
  stateOf((player: Player) => {
    const list = player.record._id === 'player-emma' ? sampleBonuses(offers[0]) : [];
    return { list, credited: list[0], currency: Object.keys(player.record.currencies)[0] as string };
  }),
);

/**
 * Returns the amount that a player can bet from a wallet. The bonus can't be played while a payout awaits confirmation,
 * because bets have to use the player's own money first.
 */
export function playableIn({ payments }: Demo, player: Player, wallet: string): number {
  const awaitsConfirmation = payments
    .waiting(player)
    .some(({ state, currency }) => state === WAITS_FOR_COMMISSION && currency === wallet);
  return awaitsConfirmation ? ownMoneyIn(player, wallet) : player.record.currencies[wallet].balance;
}

/** Bonuses and free rounds from deposits. A payout cancels them. */
export const bonusesOnDeposit = (demo: Demo, player: Player) =>
  playerBonuses(demo)(player).list.filter(({ status, offer }) => status === 'Active' && offer?.deposit);
export const roundsOnDeposit = (demo: Demo, player: Player) =>
  playerGifts(demo)(player).list.filter(({ isActivated, offer }) => isActivated && offer.deposit);
