import type { Call, Data, Demo, Player } from '../../feature';
import type { Confirmation, SignInError } from '../../sessions';
import { accepts, codeOf, createKey } from '../profile/authenticator';
import { isOnBreak } from './signInPlayer';

type Step = (player: Player, call: Call, demo: Demo) => Data | undefined;

export const emailConfirmationErrors = ({ record }: Player, confirm_by_code: boolean) => ({
  should_confirm_email: true,
  confirm_by_code,
  confirm_attempts_limit_reached: false,
  user_email: record.email,
  can_change_email: true,
  user_id: record._id,
  mailbox_link: 'https://mail.velmora.example',
});

/** Sends an e-mail with both a code and a link: some screens ask for the code, others wait for the link. */
export function sendConfirmation({ record: { email } }: Player, { address, lang }: Call, { mailbox }: Demo) {
  const linkOf = (token: string) => `${address}/confirm-email?${new URLSearchParams({ email, token, lang })}`;
  mailbox.sendCode(email, 'Confirm your address', 6, linkOf);
}

/** Sends the code or link of each confirmation, and returns the response that asks for it. */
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
} satisfies Record<Confirmation, Step>;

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
} satisfies Record<SignInError, Step>;

function checkSecondFactor(player: Player, { body, t }: Call, { mailbox }: Demo) {
  if (!player.record.is_two_factor_verification_enabled) return undefined;
  player.authenticatorKey ??= createKey();
  if (accepts(player.authenticatorKey, body.two_fv_code)) return undefined;
  // So that you don't need an authenticator app to try this.
  mailbox.send(player.login, 'The authenticator app shows', { code: codeOf(player.authenticatorKey) });
  const text = body.two_fv_code ? 'The code is wrong' : 'Enter the code of your authenticator app';
  return { errors: { two_factor_verification: [t(text)] } };
}

/**
 * Stores the authenticated player in the session. Returns the response that asks for a confirmation, if one is missing.
 */
export function requestConfirmation(player: Player, call: Call, demo: Demo): Data | undefined {
  call.session.pendingPlayer = player;
  return player.unconfirmed && confirmationRequests[player.unconfirmed](player, call, demo);
}

/** Returns the next step after a correct password, or undefined. `signInPlayer` rejects players on a break. */
export function checkSignIn(player: Player, call: Call, demo: Demo) {
  if (isOnBreak(player)) return undefined;
  return (
    (player.signInError && signInErrors[player.signInError](player, call)) ??
    checkSecondFactor(player, call, demo) ??
    requestConfirmation(player, call, demo)
  );
}
