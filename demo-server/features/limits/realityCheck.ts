import type { RealityCheckData } from '@/_services/responsible-gaming/records';
import type { Feature, Player } from '../../feature';
import { exchange } from '../site/currencies';

/** The first check appears this many times sooner than set, so that it can be tried. */
const SPEED_UP = 15;

/** A player's play since the last check. */
interface Play {
  /** Timestamp of the next check, for all games. */
  due: number;
  /** Paid bets and all wins, in hundredths of a euro. */
  bets: number;
  wins: number;
  /** Timestamp of the open check, until the player responds. */
  shownAt?: number;
}

const plays = new WeakMap<Player, Play>();

function playOf(player: Player) {
  const play = plays.get(player) ?? { due: 0, bets: 0, wins: 0 };
  plays.set(player, play);
  return play;
}

const periodOf = ({ record }: Player): number => record.casino_limits?.reality_check_period ?? 0;

/** Returns when a starting game shows its first check, and the interval, in seconds. 0: never. */
export function realityCheckOf(player: Player, speedUp = SPEED_UP) {
  const interval = periodOf(player) * 60;
  if (!interval) return { rc_next: 0, rc_interval: 0 };
  const wait = (interval * 1000) / speedUp;
  const shownAt = plays.get(player)?.shownAt;
  // The app was closed during a check: it is repeated, unless the player has taken a break since.
  if (shownAt && Date.now() - shownAt < wait) return { rc_next: 1, rc_interval: interval };
  if (shownAt) plays.delete(player);
  const play = playOf(player);
  // A check that was due while no game was open is skipped, and a new session begins.
  if (play.due < Date.now()) Object.assign(play, { due: Date.now() + wait, bets: 0, wins: 0 });
  return { rc_next: Math.max(Math.ceil((play.due - Date.now()) / 1000), 1), rc_interval: interval };
}

/** Reality checks: they pause all open games until the player responds. */
export const realityCheck: Feature = ({ post, rounds }) => {
  rounds.subscribe(({ player, euros }) => {
    const play = playOf(player);
    play.bets += euros.paid;
    play.wins += euros.win;
  });

  const route = (path: string, handle: (player: Player, sessions: string[]) => object) =>
    post(`/jsapi/game/reality_check/${path}/`, ({ player, body }) => {
      if (!player) return { success: false };
      const ids = (body.sessions as { session: string }[]).map(({ session }) => session);
      const ownIds = ids.filter((id) => rounds.find(id)?.player === player);
      return handle(player, ownIds);
    });
  const setStopped = (sessions: string[], isStopped: boolean) => {
    for (const id of sessions) Object.assign(rounds.find(id) ?? {}, { isStopped });
  };

  route('stop', (player, sessions) => {
    setStopped(sessions, true);
    const play = playOf(player);
    play.shownAt ??= Date.now();
    const inUnits = (euros: number) => exchange(euros, 'EUR', player.record.currency) / 100;
    return {
      play_time: periodOf(player),
      wins_sum: inUnits(play.wins),
      bets_sum: inUnits(play.bets),
    } satisfies RealityCheckData;
  });
  route('resume', (player, sessions) => {
    setStopped(sessions, false);
    plays.delete(player);
    realityCheckOf(player, 1);
    return { success: true };
  });
  route('exit', (player, sessions) => {
    plays.delete(player);
    for (const id of sessions) rounds.close(id);
    return { success: true };
  });
};
