import type { Feature, Player } from '../../feature';
import { rebateShare } from '../games/records';
import { canCollectRebate, changeBalance } from '../player/changeBalance';
import { toCoins } from '../site/currencies';

/** A share of every bet comes back, for the player to collect. */
export const rebate: Feature = ({ post, emit, rounds, catalogue }) => {
  const change = (player: Player, currency: string, amount: number) => {
    const { record } = player;
    const wallet = record.currencies[currency];
    wallet.bet_cashback = (wallet.bet_cashback ?? 0) + amount;
    if (currency === record.currency) record.bet_cashback = wallet.bet_cashback;
  };

  rounds.follow(({ player, slug, bet, currency }) => {
    change(player, currency, bet * rebateShare(catalogue.find(slug)));
    emit('balance', changeBalance(player, 0, currency), { player });
  });

  post('/jsapi/user/check_rebate_exchange', ({ player, body }) => ({
    available: Boolean(player && canCollectRebate(player, body.chosen_currency)),
  }));

  post('/jsapi/user/accept_rebate', ({ player, body: { chosen_currency: currency } }) => {
    if (!player || !canCollectRebate(player, currency)) return { success: false };
    const amount = toCoins(player.record.currencies[currency].bet_cashback, currency, Math.floor);
    change(player, currency, -amount);
    emit('balance', changeBalance(player, amount, currency), { player });
    return { success: true };
  });
};
