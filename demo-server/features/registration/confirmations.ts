import type { Call, Data, Feature, Player } from '../../feature';
import { checkCaptcha } from '../account/captcha';
import { emailOf, findByEmail } from '../account/findPlayer';
import { signInPlayer } from '../account/signInPlayer';
import { sendConfirmation } from '../account/signInSteps';
import { isFree } from './checks';

const MAX_WRONG_CODES = 5;
/** Seconds between two codes for a phone. */
const PAUSES = [60, 2];

interface Tries {
  wrong: number;
  sentAt: number;
  sent: number;
  /** Where the last code went, unless to the number of the record. */
  phone?: string;
}

/** The codes and links by which a player proves that an address or phone is theirs. */
export const confirmations: Feature = (demo) => {
  const { post, http, players, mailbox, stateOf, situations } = demo;
  let [pause = 0, otherPause = 0] = PAUSES;
  const tries = stateOf((_: Player): Tries => ({ wrong: 0, sentAt: 0, sent: 0 }));

  /** Ids are known to others, so the one in the request counts for nothing. */
  const playerOf = ({ player, session }: Call) => player ?? session.pendingPlayer;

  post('/jsapi/user/confirm_reg_digit_code', (call) => {
    const { code, email } = call.body;
    const player = findByEmail(players, email);
    if (!player || tries(player).wrong >= MAX_WRONG_CODES) return { errors: { code: 'attempts_limit_reached' } };
    if (!mailbox.accept(player.record.email, code)) {
      tries(player).wrong += 1;
      return { errors: { code: call.t('The code you entered isn’t correct') } };
    }
    confirmEmail(player);
    return { ...signInPlayer(demo, call, player), redirect_url: '/account/cashier/deposit' };
  });

  post('/jsapi/user/resend_confirmation_email', (call) => {
    const player = findByEmail(players, call.body.email);
    if (!player) return { success: false };
    const { should_confirm_email, can_change_email } = player.record;
    if (!player.unconfirmed && !should_confirm_email && !can_change_email)
      return { errors: { email: 'already confirmed' } };
    return sendEmail(player, call);
  });

  post('/jsapi/user/save_and_resend_confirmation_email', (call) => {
    const email = emailOf(call.body.email);
    const player = playerOf(call);
    if (!player || !isFree(demo, { ...call, player }, 'email', email)) return { error: 'GENERAL_ERROR' };
    if (player.login === player.record.email) player.login = email;
    Object.assign(player.record, { email, should_confirm_email: true });
    return sendEmail(player, call);
  });

  /** What the link in a letter opens. */
  http.get<{ Querystring: { email?: string; token?: string } }>('/confirm-email', ({ query }, reply) => {
    const player = findByEmail(players, query.email);
    const isRight = player && mailbox.accept(player.record.email, query.token);
    if (isRight) confirmEmail(player);
    const text = isRight ? 'Your address is confirmed. Go back to the app and sign in.' : 'This link has expired.';
    reply.type('text/html').send(`<!doctype html>
<title>Velmora</title>
<meta name="viewport" content="width=device-width" />
<body style="font: 18px/1.5 sans-serif; padding: 10vh 24px; text-align: center">${text}</body>`);
  });

  post('/jsapi/user/account/phone_v3/verify', (call) => {
    const { phone, captcha } = call.body;
    const player = playerOf(call);
    // Before the sign-in a code proves the number of the account, not just any.
    const isOwn = call.player || player?.record.phone === phone;
    if (!player || !isOwn || !/^\+\d{8,15}$/.test(phone)) return { success: false, error_code: 'INVALID_PHONE' };

    const state = tries(player);
    if (Date.now() - state.sentAt < pause * 1000) {
      const phoneErrors = [call.t('Please wait a minute before you ask for another SMS')];
      return { success: false, error_code: 'MIN_SMS_SEND_TIMEOUT', errors: { phone: phoneErrors } };
    }
    if (state.sent > 1 && !captcha) return { success: false, error_code: 'NEED_CAPTCHA' };
    if (captcha && !checkCaptcha(call.session, captcha)) {
      return { success: false, errors: { captcha: [call.t('The characters are wrong')] } };
    }
    Object.assign(state, { sentAt: Date.now(), sent: state.sent + 1, wrong: 0, phone });
    savePhone(player, phone, 'unconfirmed');
    mailbox.sendCode(phone, 'Your confirmation code', 4);
    const label_type = call.body.otp_call ? 'voice' : 'sms';
    return { success: true, label_type, call_allowed: true, send_delay: pause };
  });

  post('/jsapi/user/account/code/verify', (call) => {
    const player = playerOf(call);
    if (!player) return { success: false, error_code: 'INVALID_PHONE' };
    const state = tries(player);
    if (state.wrong >= MAX_WRONG_CODES) return { success: false, error_code: 'TOO_MANY_FAILS' };
    const phone = state.phone ?? player.record.phone;
    if (!mailbox.accept(phone, call.body.code)) {
      state.wrong += 1;
      return { success: false, error_code: 'WRONG_CODE', errors: { code: call.t('The code is wrong') } };
    }
    Object.assign(state, { wrong: 0, sent: 0, sentAt: 0, phone: undefined });
    confirmPhone(player, phone);
    const answer = signInPlayer(demo, call, player);
    return { success: !answer.errors, ...answer, redirect_url: '/account/cashier/deposit' };
  });

  situations('Phones', [
    {
      title: 'Another code after 2 seconds, or after a minute',
      isOn: () => pause < otherPause,
      run: () => {
        [pause, otherPause] = [otherPause, pause];
      },
    },
  ]);

  function sendEmail(player: Player, call: Call) {
    tries(player).wrong = 0;
    sendConfirmation(player, call, demo);
    return { success: true, mailbox_link: 'https://mail.velmora.example' };
  }

  function confirmEmail(player: Player) {
    tries(player).wrong = 0;
    if (player.unconfirmed !== 'phoneCode') player.unconfirmed = undefined;
    Object.assign(player.record, { should_confirm_email: false, can_change_email: false, confirm_alert: false });
  }
};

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

/** Of the numbers that wait for their code only the newest is kept. */
function savePhone({ record }: Player, phone: string, confirmed: 'sms' | 'unconfirmed') {
  const others = record.phones.filter((one: Data) => one.phone !== phone && one.confirmed !== 'unconfirmed');
  if (confirmed === 'sms' || !record.confirmed_phones.includes(phone))
    record.phones = [...others, { phone, confirmed }];
}
