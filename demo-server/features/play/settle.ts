import type { Demo, Player } from '../../feature';
import { playableIn } from '../gifts/playerGifts';
import { bonusShare, changeBalance } from '../player/changeBalance';
import { exchange, toCoins } from '../site/currencies';
import type { GameSession } from './rounds';

/** Returns the amount available for bets, in the game's currency. */
export function creditOf(demo: Demo, { player, currency, wallet, credit }: GameSession) {
  if (!player) return credit;
  return toCoins(exchange(playableIn(demo, player, wallet), wallet, currency), currency, Math.floor);
}

/** Deducts a bet, pays its win, and notifies the listeners of `rounds`. */
export function settle(
  { emit, rounds }: Pick<Demo, 'emit' | 'rounds'>,
  session: GameSession,
  bet: number,
  win: number,
) {
  const { player, currency, wallet, slug } = session;
  const paid = Math.max(bet - rounds.freeBet(session), 0);
  session.netPosition += win - paid;
  if (!player) {
    session.credit += win - bet;
    return;
  }
  const inWallet = (amount: number) => toCoins(exchange(amount, currency, wallet), wallet);
  const [deducted, won] = [inWallet(paid), inWallet(win)];
  // The bonus gets the same part of the win as it has paid of the bet.
  const bonusbalance = (won - deducted) * bonusShare(player, wallet, deducted);
  const change = changeBalance(player, { balance: won - deducted, bonusbalance }, wallet);
  emit('balance', { ...change, game_session: session.id, net_position: session.netPosition }, { player });

  const inEuros = (amount: number) => exchange(amount, currency, 'EUR');
  const euros = { bet: inEuros(bet), paid: inEuros(paid), win: inEuros(win) };
  rounds.notify({
    player,
    session,
    slug,
    bet: inWallet(bet),
    paid: deducted,
    win: won,
    currency: wallet,
    euros,
    at: Date.now(),
  });
}

/** Simulates a round with a bet of one euro. The win is in hundredths of a euro. */
export function simulateWin(demo: Demo, player: Player, slug: string, win: number) {
  const { rounds } = demo;
  const currencies = { currency: 'EUR', wallet: player.record.currency };
  const session = rounds.start({ slug, address: '', player, ...currencies, minBet: 100, credit: 0 });
  settle(demo, session, 100, win);
  rounds.close(session.id);
}
