import type { Demo, Player } from '../../feature';
import { playerOf } from '../../sessions';
import { DAY, SECOND } from '../../time';
import { isOnBreak } from '../account/signInPlayer';
import { notifyPayment } from '../competitions/prizes';
import { changeBalance } from './changeBalance';

const WEEK = 7 * DAY;

/** Returns the next Monday at 00:00 UTC. The offsets are needed because timestamps start on a Thursday. */
export const nextPayday = () => Math.floor((Date.now() + 3 * DAY) / WEEK) * WEEK + 4 * DAY;

/** Returns a part of the player's losses every week. Players on a break lose it. */
export function cashback(demo: Demo, percentOf: (player: Player) => number) {
  const { emit, every, stateOf, rounds, payments, players, situations } = demo;
  /** Exact amounts by currency. Negative if the player is winning. */
  const earnedOf = stateOf((_: Player) => new Map<string, number>());

  rounds.subscribe(({ player, paid, win, currency }) => {
    // Free rounds don't count.
    if (!paid) return;
    const lost = paid - win;
    const earned = earnedOf(player);
    const { cashback_amount } = player.record.currencies[currency];
    const sum = (earned.get(currency) ?? cashback_amount) + (lost * percentOf(player)) / 100;
    earned.set(currency, sum);
    const change = { cashback_amount: Math.max(sum, 0) - cashback_amount };
    const balance = changeBalance(player, change, currency);
    if (balance.cashback_amount !== cashback_amount) emit('balance', balance, { player });
  });

  function pay(player: Player) {
    earnedOf(player).clear();
    const { currencies } = player.record;
    for (const currency of Object.keys(currencies)) {
      const amount: number = currencies[currency].cashback_amount;
      if (!amount) continue;
      changeBalance(player, { cashback_amount: -amount }, currency);
      if (isOnBreak(player)) continue;
      payments.award(player, amount, currency, 'Cashback');
      notifyPayment(demo, player, 'Your cashback for the week: {{amount}}', amount, currency);
    }
  }

  let payday = nextPayday();
  every(SECOND, () => {
    if (Date.now() < payday) return;
    payday = nextPayday();
    players.forEach(pay);
  });
  situations('Player', [
    {
      title: 'The week’s cashback is paid',
      run: (session) => pay(playerOf(session)),
    },
  ]);
}
