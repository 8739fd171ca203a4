import type { Call, Data, Feature, Player } from '../../feature';
import { checkCaptcha } from '../account/captcha';
import { emailOf, findByEmail } from '../account/findPlayer';
import { signInPlayer } from '../account/signInPlayer';
import { sendConfirmation } from '../account/signInSteps';
import { isFree } from './checks';

const MAX_WRONG_CODES = 5;
/** Minimum time between two SMS, in seconds: the usual one, and a shorter one for the console. */
const RESEND_DELAYS = [60, 2];

/** A player's attempts to confirm an address or phone. */
interface Attempts {
  wrong: number;
  sentAt: number;
  sent: number;
  /** Recipient of the last code, if it isn't the number in the player's record. */
  phone?: string;
  /** Whether the address to confirm replaces the one for signing in, which works until then. */
  isNewLogin?: boolean;
}

/** Confirmation of e-mail addresses and phone numbers by code or link. */
export const confirmations: Feature = (demo) => {
  const { post, http, players, mailbox, stateOf, situations, translationsOf } = demo;
  let [delay = 0, otherDelay = 0] = RESEND_DELAYS;
  const attemptsOf = stateOf((_: Player): Attempts => ({ wrong: 0, sentAt: 0, sent: 0 }));

  /** Identifies the player by session, because others know the id in the request. If there is an id, it has to match. */
  const playerOf = ({ player, session, body }: Call) => {
    const found = player ?? session.pendingPlayer;
    return [undefined, found?.record._id].includes(body.user_id) ? found : undefined;
  };

  post('/jsapi/user/confirm_reg_digit_code', (call) => {
    const { code, email } = call.body;
    const player = findByEmail(players, email);
    // A mail scanner may have opened the link before the player entered the code.
    if (player && isConfirmed(player)) return { errors: { code: call.t('Your address is already confirmed') } };
    if (!player || attemptsOf(player).wrong >= MAX_WRONG_CODES) return { errors: { code: 'attempts_limit_reached' } };
    if (!mailbox.accept(player.record.email, code)) {
      attemptsOf(player).wrong += 1;
      return { errors: { code: call.t('The code you entered isn’t correct') } };
    }
    confirmEmail(player);
    // New accounts continue with a deposit, signed-in players with their profile.
    const redirect_url = call.player ? '/account/profile/info' : '/account/cashier/deposit';
    return { ...signInPlayer(demo, call, player), redirect_url };
  });

  post('/jsapi/user/resend_confirmation_email', (call) => {
    const player = findByEmail(players, call.body.email);
    if (!player) return { success: false };
    if (isConfirmed(player)) return { errors: { email: 'already confirmed' } };
    return sendEmail(player, call);
  });

  post('/jsapi/user/save_and_resend_confirmation_email', (call) => {
    const email = emailOf(call.body.email);
    const player = playerOf(call);
    if (!player || !isFree(demo, { ...call, player }, 'email', email)) return { error: 'GENERAL_ERROR' };
    attemptsOf(player).isNewLogin ||= player.login === player.record.email;
    Object.assign(player.record, { email, should_confirm_email: true });
    return sendEmail(player, call);
  });

  /** The page that the link in the e-mail opens. */
  http.get<{ Querystring: { email?: string; token?: string; lang?: string } }>('/confirm-email', ({ query }, reply) => {
    const player = findByEmail(players, query.email);
    if (player && mailbox.accept(player.record.email, query.token)) confirmEmail(player);
    const text =
      player && isConfirmed(player)
        ? 'Your address is confirmed. Go back to the app and sign in.'
        : 'This link has expired';
    reply.type('text/html').send(`<!doctype html>
<meta charset="utf-8" />
<title>Velmora</title>
<meta name="viewport" content="width=device-width" />
<body style="font: 18px/1.5 sans-serif; padding: 10vh 24px; text-align: center">${translationsOf(String(query.lang))[text] ?? text}</body>`);
  });

  post('/jsapi/user/account/phone_v3/verify', (call) => {
    const { phone, captcha } = call.body;
    const player = playerOf(call);
    // Before signing in, players can only confirm the number of their account.
    const isOwn = call.player || player?.record.phone === phone;
    if (!player || !isOwn || !/^\+\d{8,15}$/.test(phone)) return { success: false, error_code: 'INVALID_PHONE' };

    const attempts = attemptsOf(player);
    if (Date.now() - attempts.sentAt < delay * 1000) {
      const phoneErrors = [call.t('Please wait a minute before you ask for another SMS')];
      return { success: false, error_code: 'MIN_SMS_SEND_TIMEOUT', errors: { phone: phoneErrors } };
    }
    if (attempts.sent > 1 && !captcha) return { success: false, error_code: 'NEED_CAPTCHA' };
    if (captcha && !checkCaptcha(call.session, captcha)) {
      return { success: false, errors: { captcha: [call.t('The characters are wrong')] } };
    }
    Object.assign(attempts, { sentAt: Date.now(), sent: attempts.sent + 1, wrong: 0, phone });
    savePhone(player, phone, 'unconfirmed');
    mailbox.sendCode(phone, 'Your confirmation code', 4);
    const label_type = call.body.otp_call ? 'voice' : 'sms';
    return { success: true, label_type, call_allowed: true, send_delay: delay };
  });

  post('/jsapi/user/account/code/verify', (call) => {
    const player = playerOf(call);
    if (!player) return { success: false, error_code: 'INVALID_PHONE' };
    const attempts = attemptsOf(player);
    if (attempts.wrong >= MAX_WRONG_CODES) return { success: false, error_code: 'TOO_MANY_FAILS' };
    const phone = attempts.phone ?? player.record.phone;
    if (!mailbox.accept(phone, call.body.code)) {
      attempts.wrong += 1;
      return { success: false, error_code: 'WRONG_CODE', errors: { code: call.t('The code is wrong') } };
    }
    Object.assign(attempts, { wrong: 0, sent: 0, sentAt: 0, phone: undefined });
    confirmPhone(player, phone);
    const result = signInPlayer(demo, call, player);
    return { success: !result.errors, ...result, redirect_url: '/account/cashier/deposit' };
  });

  situations('Phones', [
    {
      title: 'Another code after 2 seconds, or after a minute',
      isOn: () => delay < otherDelay,
      run: () => {
        [delay, otherDelay] = [otherDelay, delay];
      },
    },
  ]);

  function sendEmail(player: Player, call: Call) {
    attemptsOf(player).wrong = 0;
    sendConfirmation(player, call, demo);
    return { success: true, mailbox_link: 'https://mail.velmora.example' };
  }

  function confirmEmail(player: Player) {
    if (attemptsOf(player).isNewLogin) player.login = player.record.email;
    Object.assign(attemptsOf(player), { wrong: 0, isNewLogin: false });
    if (player.unconfirmed !== 'phoneCode') player.unconfirmed = undefined;
    Object.assign(player.record, { should_confirm_email: false, can_change_email: false, confirm_alert: false });
  }
};

const isConfirmed = ({ unconfirmed, record }: Player) =>
  !unconfirmed && !record.should_confirm_email && !record.can_change_email;

function confirmPhone(player: Player, phone: string) {
  const { record } = player;
  if (player.unconfirmed === 'phoneCode') player.unconfirmed = undefined;
  savePhone(player, phone, 'sms');
  Object.assign(record, {
    phone: record.phone || phone,
    confirmed_phones: [...new Set([...record.confirmed_phones, phone])],
    has_confirmed_phone: true,
  });
}

/** Adds a phone number to the record. It replaces other unconfirmed numbers. */
function savePhone({ record }: Player, phone: string, confirmed: 'sms' | 'unconfirmed') {
  const others = record.phones.filter((one: Data) => one.phone !== phone && one.confirmed !== 'unconfirmed');
  if (confirmed === 'sms' || !record.confirmed_phones.includes(phone))
    record.phones = [...others, { phone, confirmed }];
}
