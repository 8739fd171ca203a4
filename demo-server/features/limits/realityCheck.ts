import type { Feature, Player } from '../../feature';
import { exchange } from '../site/currencies';

/** Nobody waits a quarter of an hour here to see a check: the first comes this many times sooner. */
const HASTE = 15;

interface Play {
  /** When the next check is due, whatever games the player opens until then. */
  due: number;
  /** In euros. */
  bets: number;
  wins: number;
}

const plays = new WeakMap<Player, Play>();

function playOf(player: Player) {
  const play = plays.get(player) ?? { due: 0, bets: 0, wins: 0 };
  plays.set(player, play);
  return play;
}

const periodOf = ({ record }: Player): number => record.casino_limits?.reality_check_period ?? 0;

/** What a starting game says of the checks, in seconds; 0 for none. */
export function realityCheckOf(player: Player, haste = HASTE) {
  const interval = periodOf(player) * 60;
  if (!interval) return { rc_next: 0, rc_interval: 0 };
  const play = playOf(player);
  // One that fell due while no game was open has gone by.
  if (play.due < Date.now()) play.due = Date.now() + (interval * 1000) / haste;
  return { rc_next: Math.max(Math.ceil((play.due - Date.now()) / 1000), 1), rc_interval: interval };
}

/** Holds the open games while the player is asked. */
export const realityCheck: Feature = ({ post, rounds }) => {
  rounds.follow(({ player, euros }) => {
    const play = playOf(player);
    play.bets += euros.bet;
    play.wins += euros.win;
  });

  const answer = (path: string, act: (player: Player, sessions: string[]) => object) =>
    post(`/jsapi/game/reality_check/${path}/`, ({ player, body }) => {
      if (!player) return { success: false };
      const own = (body.sessions as { session: string }[]).map(({ session }) => session);
      return act(
        player,
        own.filter((id) => rounds.find(id)?.player === player),
      );
    });
  const hold = (sessions: string[], isStopped: boolean) => {
    for (const id of sessions) Object.assign(rounds.find(id) ?? {}, { isStopped });
  };

  answer('stop', (player, sessions) => {
    hold(sessions, true);
    const { bets, wins } = playOf(player);
    const inUnits = (euros: number) => exchange(euros, 'EUR', player.record.currency) / 100;
    plays.delete(player);
    return {
      play_time: periodOf(player),
      wins_sum: inUnits(wins),
      bets_sum: inUnits(bets),
    };
  });
  answer('resume', (player, sessions) => {
    hold(sessions, false);
    realityCheckOf(player, 1);
    return { success: true };
  });
  answer('exit', (_, sessions) => {
    for (const id of sessions) rounds.close(id);
    return { success: true };
  });
};
