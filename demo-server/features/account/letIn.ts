import type { Call, Data, Demo, Player, Session } from '../../feature';
import { inLanguage } from '../../languages';
import { isOver } from '../../time';
import { noteSignIn } from '../profile/signIns';

export const CLOSED = 'You have closed your account for a while. It opens again by itself';

/** Until when a player is on a break, or excluded, as they wished it. */
export const closing = ['taking_break_until', 'self_excluded_until'];

export const isAway = ({ record: { casino_limits: limits = {} } }: Player) =>
  closing.some((key) => limits[key] && !isOver(limits[key]));

/** Whoever the session belongs to: the platform hears nothing of them. */
export const isShutOut = (player: Player) => (player.record.blocked && !player.isBlockOnlyTold) || isAway(player);

/** Stands before every way in: the text for whoever has to stay out, or nothing. */
export function whyNot(player: Player, { player: signedIn, expected }: Partial<Session> = {}) {
  if (isAway(player)) return CLOSED;
  if (player === signedIn) return undefined;
  const isProven = player === expected || !player.record.is_two_factor_verification_enabled;
  return isProven && !player.unconfirmed ? undefined : 'Please sign in by password';
}

/** Signs the player in, and gives what the app needs to go on, in the player's language. Of a blocked player it only tells. */
export function letIn({ buildInitData, translationsOf }: Demo, call: Call, player: Player): Data {
  const { session, t } = call;
  const reason = whyNot(player, session);
  if (reason) return { errors: { account: [t(reason)] } };

  const { lang } = player.record;
  if (!isShutOut(player)) {
    if (session.player !== player) noteSignIn(player);
    Object.assign(session, { player, lang, expected: undefined });
  }
  const own = inLanguage(call, lang, translationsOf(lang));
  return { user: player.record, init_data_change: buildInitData({ ...own, player }) };
}
