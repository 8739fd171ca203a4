import type { Call, Data, Demo, Player } from '../../feature';
import type { Obstacle } from '../../sessions';
import { accepts, codeOf, createKey } from '../profile/authenticator';

type Answer = (player: Player, call: Call, demo: Demo) => Data | undefined;

export const emailDemand = ({ record }: Player, confirm_by_code: boolean) => ({
  should_confirm_email: true,
  confirm_by_code,
  confirm_attempts_limit_reached: false,
  user_email: record.email,
  can_change_email: true,
  user_id: record._id,
  mailbox_link: 'https://mail.velmora.example',
});

/** The app asks for the code where it has a window for it, and waits for the link elsewhere: the letter has both. */
function sendConfirmation({ record: { email } }: Player, { address }: Call, { mailbox }: Demo) {
  const linkOf = (token: string) => `${address}/confirm-email?${new URLSearchParams({ email, token })}`;
  mailbox.sendCode(email, 'Confirm your address', 6, linkOf);
}

/** What the platform answers, in place of letting a player in whose password is right. Nothing: the player is in. */
export const obstacles = {
  emailCode(player, call, demo) {
    call.session.unconfirmed = player;
    sendConfirmation(player, call, demo);
    return { errors: emailDemand(player, true) };
  },

  emailLink(player, call, demo) {
    sendConfirmation(player, call, demo);
    return { errors: emailDemand(player, false) };
  },

  phoneCode({ record }, _, { mailbox }) {
    mailbox.sendCode(record.phone, 'Your confirmation code', 4);
    return {
      sms_result: { success: true, data: { label_type: 'sms', call_allowed: false, send_delay: 60 } },
      errors: { should_confirm_phone: true, user_phone: record.phone, user_id: record._id },
    };
  },

  twoFactor(player, { body, t }, { mailbox }) {
    player.authenticatorKey ??= createKey();
    if (accepts(player.authenticatorKey, body.two_fv_code)) return undefined;
    // For who has no app at hand.
    mailbox.send(player.login, 'The authenticator app shows', { code: codeOf(player.authenticatorKey) });
    const text = body.two_fv_code ? 'The code is wrong' : 'Enter the code of your authenticator app';
    return { errors: { two_factor_verification: [t(text)] } };
  },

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

  /** On a break, or excluded, as the player wished it. */
  away({ record }, { t }) {
    const { taking_break_until = '', self_excluded_until = '', ...limits } = record.casino_limits;
    const until = [taking_break_until, self_excluded_until].sort().at(-1);
    if (Date.parse(`${until.replace(' ', 'T')}Z`) > Date.now()) {
      return { errors: { account: [t('You have closed your account for a while. It opens again by itself')] } };
    }
    record.casino_limits = limits;
    return undefined;
  },
} satisfies Record<Obstacle, Answer>;
