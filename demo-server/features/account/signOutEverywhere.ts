import type { Demo, Player, Session } from '../../feature';

/** Signs the player out on all devices, and closes their games. If `kept` is given, that session stays signed in. */
export function signOutEverywhere({ emit, rounds, sessions }: Demo, player: Player, kept?: Session) {
  if (kept) emit('logout_from_sessions', { sid: kept.sid }, { player });
  else emit('user_logout', undefined, { player });
  rounds.closeAll(player);
  for (const session of sessions.all()) {
    if (session === kept) continue;
    if (session.player === player) session.player = undefined;
    if (session.pendingPlayer === player) session.pendingPlayer = undefined;
  }
}
