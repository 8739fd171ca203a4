import type { RealityCheckData } from '@/_services/responsible-gaming/records';
import type { Feature, Player } from '../../feature';
import { exchange } from '../site/currencies';

/** Nobody waits a quarter of an hour here to see a check: the first comes this many times sooner. */
const SPEED_UP = 15;

interface Play {
  /** When the next check is due, whatever games the player opens until then. */
  due: number;
  /** In euros. */
  bets: number;
  wins: number;
  /** When the player was asked, until there is an answer. */
  asked?: number;
}

const plays = new WeakMap<Player, Play>();

function playOf(player: Player) {
  const play = plays.get(player) ?? { due: 0, bets: 0, wins: 0 };
  plays.set(player, play);
  return play;
}

const periodOf = ({ record }: Player): number => record.casino_limits?.reality_check_period ?? 0;

/** What a starting game says of the checks, in seconds; 0 for none. */
export function realityCheckOf(player: Player, speedUp = SPEED_UP) {
  const interval = periodOf(player) * 60;
  if (!interval) return { rc_next: 0, rc_interval: 0 };
  const wait = (interval * 1000) / speedUp;
  const asked = plays.get(player)?.asked;
  // Who leaves without an answer may have taken a break, or only have loaded the app anew.
  if (asked && Date.now() - asked < wait) return { rc_next: 1, rc_interval: interval };
  if (asked) plays.delete(player);
  const play = playOf(player);
  // One that fell due while no game was open has gone by.
  if (play.due < Date.now()) play.due = Date.now() + wait;
  return { rc_next: Math.max(Math.ceil((play.due - Date.now()) / 1000), 1), rc_interval: interval };
}

/** Holds the open games while the player is asked. */
export const realityCheck: Feature = ({ post, rounds }) => {
  rounds.subscribe(({ player, euros }) => {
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
    const play = playOf(player);
    play.asked ??= Date.now();
    const inUnits = (euros: number) => exchange(euros, 'EUR', player.record.currency) / 100;
    return {
      play_time: periodOf(player),
      wins_sum: inUnits(play.wins),
      bets_sum: inUnits(play.bets),
    } satisfies RealityCheckData;
  });
  answer('resume', (player, sessions) => {
    hold(sessions, false);
    plays.delete(player);
    realityCheckOf(player, 1);
    return { success: true };
  });
  answer('exit', (player, sessions) => {
    plays.delete(player);
    for (const id of sessions) rounds.close(id);
    return { success: true };
  });
};
