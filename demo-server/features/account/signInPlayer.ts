import type { Call, Data, Demo, Player, Session } from '../../feature';
import { withLanguage } from '../../languages';
import { isOver } from '../../time';
import { recordSignIn } from '../profile/signIns';

export const ACCOUNT_CLOSED = 'You have closed your account for a while. It opens again by itself';

/** The limits that close an account until a date: breaks and self-exclusions. */
export const breakKeys = ['taking_break_until', 'self_excluded_until'];

export const isOnBreak = ({ record: { casino_limits: limits = {} } }: Player) =>
  breakKeys.some((key) => limits[key] && !isOver(limits[key]));

/** Whether the server treats the player as signed out, even with a valid session. */
export const isLockedOut = (player: Player) =>
  (player.record.blocked && !player.isBlockNotEnforced) || isOnBreak(player);

/** Returns why a player may not sign in, or undefined. Every sign-in method has to check this. */
export function rejectionReason(player: Player, { player: signedIn, pendingPlayer }: Partial<Session> = {}) {
  if (isOnBreak(player)) return ACCOUNT_CLOSED;
  if (player === signedIn) return undefined;
  const isVerified = player === pendingPlayer || !player.record.is_two_factor_verification_enabled;
  return isVerified && !player.unconfirmed ? undefined : 'Please sign in by password';
}

/**
 * Signs the player in, and returns the response, in the player's language. Blocked players aren't signed in, but get
 * the same response: the app reads the block from their record.
 */
export function signInPlayer({ buildInitData, translationsOf }: Demo, call: Call, player: Player): Data {
  const { session, t } = call;
  const reason = rejectionReason(player, session);
  if (reason) return { errors: { account: [t(reason)] } };

  const { lang } = player.record;
  if (!isLockedOut(player)) {
    if (session.player !== player) recordSignIn(player);
    Object.assign(session, { player, lang, pendingPlayer: undefined });
  }
  const localizedCall = withLanguage(call, lang, translationsOf(lang));
  return { user: player.record, init_data_change: buildInitData({ ...localizedCall, player }) };
}
