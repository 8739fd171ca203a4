import type { Call, Data, Demo, Player, Session } from '../../feature';
import { withLanguage } from '../../languages';
import { isOver } from '../../time';
import { recordSignIn } from '../profile/signIns';

export const ACCOUNT_CLOSED = 'You have closed your account for a while. It opens again by itself';

/** Until when a player is on a break, or excluded, as they wished it. */
export const breakKeys = ['taking_break_until', 'self_excluded_until'];

export const isOnBreak = ({ record: { casino_limits: limits = {} } }: Player) =>
  breakKeys.some((key) => limits[key] && !isOver(limits[key]));

/** Whoever the session belongs to: the platform hears nothing of them. */
export const isLockedOut = (player: Player) =>
  (player.record.blocked && !player.isBlockNotEnforced) || isOnBreak(player);

/** Stands before every way in: the text for whoever has to stay out, or nothing. */
export function rejectionReason(player: Player, { player: signedIn, pendingPlayer }: Partial<Session> = {}) {
  if (isOnBreak(player)) return ACCOUNT_CLOSED;
  if (player === signedIn) return undefined;
  const isVerified = player === pendingPlayer || !player.record.is_two_factor_verification_enabled;
  return isVerified && !player.unconfirmed ? undefined : 'Please sign in by password';
}

/** Signs the player in, and gives what the app needs to go on, in the player's language. Of a blocked player it only tells. */
export function signInPlayer({ buildInitData, translationsOf }: Demo, call: Call, player: Player): Data {
  const { session, t } = call;
  const reason = rejectionReason(player, session);
  if (reason) return { errors: { account: [t(reason)] } };

  const { lang } = player.record;
  if (!isLockedOut(player)) {
    if (session.player !== player) recordSignIn(player);
    Object.assign(session, { player, lang, pendingPlayer: undefined });
  }
  const own = withLanguage(call, lang, translationsOf(lang));
  return { user: player.record, init_data_change: buildInitData({ ...own, player }) };
}
