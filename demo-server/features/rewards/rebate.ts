import type { Demo, Feature, Player } from '../../feature';
import { memoize } from '../../memoize';
import { SECOND } from '../../time';
import { rebateShare } from '../games/records';
import { canCollectRebate, changeBalance } from '../player/changeBalance';
import { exchange, toCoins } from '../site/currencies';

/** The total rebate of all players in euros. Simulated players increase it continuously. */
export const totalRebates = memoize(({ every }: Demo) => {
  const collected = { euros: 482_150 };
  every(4 * SECOND, () => {
    collected.euros += 1 + Math.random() * 4;
  });
  return collected;
});

/** The rebate: a share of each bet, which players can collect at any time. */
export const rebate: Feature = (demo) => {
  const { post, emit, stateOf, rounds, payments, catalogue } = demo;
  /** Fractions of the smallest unit that aren't in the wallet yet, by currency. */
  const fractionsOf = stateOf((_: Player) => new Map<string, number>());

  rounds.subscribe(({ player, slug, paid, currency }) => {
    const fractions = fractionsOf(player);
    const earned = (fractions.get(currency) ?? 0) + paid * rebateShare(catalogue.find(slug));
    const bet_cashback = toCoins(earned, currency, Math.floor);
    fractions.set(currency, earned - bet_cashback);
    if (bet_cashback) emit('balance', changeBalance(player, { bet_cashback }, currency), { player });
  });

  post('/jsapi/user/check_rebate_exchange', ({ player, body }) => ({
    available: Boolean(player && canCollectRebate(player, body.chosen_currency)),
  }));

  post('/jsapi/user/accept_rebate', ({ player, body: { chosen_currency: currency } }) => {
    if (!player || !canCollectRebate(player, currency)) return { success: false };
    const amount = player.record.currencies[currency].bet_cashback;
    changeBalance(player, { bet_cashback: -amount }, currency);
    payments.award(player, amount, currency, 'Rebate');
    totalRebates(demo).euros += exchange(amount, currency, 'EUR') / 100;
    return { success: true };
  });
};
