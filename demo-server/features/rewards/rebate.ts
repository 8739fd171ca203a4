import type { Feature, Player } from '../../feature';
import { rebateShare } from '../games/records';
import { canCollectRebate, changeBalance } from '../player/changeBalance';
import { toCoins } from '../site/currencies';

/** A share of what players pay for their bets comes back, for them to collect. */
export const rebate: Feature = ({ post, emit, stateOf, rounds, payments, catalogue }) => {
  /** What small bets have brought that is no whole coin yet, by currency. */
  const restsOf = stateOf((_: Player) => new Map<string, number>());

  rounds.follow(({ player, slug, paid, currency }) => {
    const rests = restsOf(player);
    const earned = (rests.get(currency) ?? 0) + paid * rebateShare(catalogue.find(slug));
    const bet_cashback = toCoins(earned, currency, Math.floor);
    rests.set(currency, earned - bet_cashback);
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
    return { success: true };
  });
};
