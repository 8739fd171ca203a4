import type { Call, Data, Demo, Player } from '../../feature';
import type { Confirmation, SignInError } from '../../sessions';
import { accepts, codeOf, createKey } from '../profile/authenticator';
import { isOnBreak } from './signInPlayer';

type Answer = (player: Player, call: Call, demo: Demo) => Data | undefined;

export const emailConfirmationErrors = ({ record }: Player, confirm_by_code: boolean) => ({
  should_confirm_email: true,
  confirm_by_code,
  confirm_attempts_limit_reached: false,
  user_email: record.email,
  can_change_email: true,
  user_id: record._id,
  mailbox_link: 'https://mail.velmora.example',
});

/** The app asks for the code where it has a window for it, and waits for the link elsewhere: the letter has both. */
export function sendConfirmation({ record: { email } }: Player, { address }: Call, { mailbox }: Demo) {
  const linkOf = (token: string) => `${address}/confirm-email?${new URLSearchParams({ email, token })}`;
  mailbox.sendCode(email, 'Confirm your address', 6, linkOf);
}

/** What the player has to do for each. */
export const confirmationRequests = {
  emailCode(player, call, demo) {
    sendConfirmation(player, call, demo);
    return { errors: emailConfirmationErrors(player, true) };
  },

  emailLink(player, call, demo) {
    sendConfirmation(player, call, demo);
    return { errors: emailConfirmationErrors(player, false) };
  },

  phoneCode({ record }, _, { mailbox }) {
    mailbox.sendCode(record.phone, 'Your confirmation code', 4);
    return {
      sms_result: { success: true, data: { label_type: 'sms', call_allowed: false, send_delay: 60 } },
      errors: { should_confirm_phone: true, user_phone: record.phone, user_id: record._id },
    };
  },
} satisfies Record<Confirmation, Answer>;

export const signInErrors = {
  recaptcha(_, { body, t }) {
    if (body.captcha_type === 'google' && body.captcha) return undefined;
    return { google_captcha_key: 'site-key-of-velmora', errors: { captcha: [t('Please confirm that you are human')] } };
  },

  tooManyAttempts: (_, { t }) => ({ errors: { attempts_exceed: [t('Too many attempts. Try again in 10 minutes')] } }),

  passwordForgotten: (_, { t }) => ({
    errors: {
      wrong_multiple_attempts: [t('You have entered a wrong password several times. You can set a new one here')],
    },
  }),
} satisfies Record<SignInError, Answer>;

function checkSecondFactor(player: Player, { body, t }: Call, { mailbox }: Demo) {
  if (!player.record.is_two_factor_verification_enabled) return undefined;
  player.authenticatorKey ??= createKey();
  if (accepts(player.authenticatorKey, body.two_fv_code)) return undefined;
  // For who has no app at hand.
  mailbox.send(player.login, 'The authenticator app shows', { code: codeOf(player.authenticatorKey) });
  const text = body.two_fv_code ? 'The code is wrong' : 'Enter the code of your authenticator app';
  return { errors: { two_factor_verification: [t(text)] } };
}

/** Expects the player in this session, and gives what they have yet to confirm for it, or nothing. */
export function requestConfirmation(player: Player, call: Call, demo: Demo): Data | undefined {
  call.session.pendingPlayer = player;
  return player.unconfirmed && confirmationRequests[player.unconfirmed](player, call, demo);
}

/** What the platform asks of a player whose password is right; nothing of who has to stay out anyway. */
export function checkSignIn(player: Player, call: Call, demo: Demo) {
  if (isOnBreak(player)) return undefined;
  return (
    (player.signInError && signInErrors[player.signInError](player, call)) ??
    checkSecondFactor(player, call, demo) ??
    requestConfirmation(player, call, demo)
  );
}
