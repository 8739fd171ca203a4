/*
 * Changes the password, lists sign-ins and switches payment confirmation and the second factor. To
 * set up an authenticator app, the player first fetches a pending secret as a QR code and then
 * posts a code made from it, whereupon the secret moves to `authenticatorKey`. The situation at
 * the end mails the code that an app would show.
 */
import type { Feature, Player, Session } from '../../feature';
import { playerOf } from '../../sessions';
import { signOutEverywhere } from '../account/signOutEverywhere';
import { accepts, codeOf, createKey, drawKey } from './authenticator';
import { signInsOf } from './signIns';

/** Password, second factor and the list of sign-ins. */
export const security: Feature = (demo) => {
  const { get, post, initData, stateOf, situations, mailbox } = demo;
  /** The secret for a new authenticator app, until the player confirms it with a code. */
  const pendingKeyOf = stateOf((_: Player) => ({ key: createKey() }));

  initData(() => ({
    feature_flags: { T5067_enable_two_factor_verification: true, T4189_purse_confirmation: true },
  }));

  post('/jsapi/user/profile/password/save', ({ player, session, body, t }) => {
    if (!player) return { success: false };
    const { old_password, new_password, confirm_password } = body;
    if (old_password !== player.password) return { errors: { old_password: [t('The password is wrong')] } };
    if (new_password !== confirm_password) return { errors: { confirm_password: [t('Passwords do not match')] } };
    if (new_password === old_password) {
      return { errors: { new_password: [t('Choose a password that you have not used before')] } };
    }
    // Reached after the checks above, which report just the first mistake, so a rejected request
    // changes nothing.
    player.password = new_password;
    signOutEverywhere(demo, player, session);
    return { success: true };
  });

  post('/jsapi/profile/security', ({ player, body: { page_num, page_size }, t }) => {
    const all = player ? signInsOf(player) : [];
    // Pages count from 1: page 2 with 10 rows takes entries 10 to 19, and 25 entries make 3 pages.
    const rows = all.slice((page_num - 1) * page_size, page_num * page_size);
    return {
      auth_history: rows.map((row) => ({ ...row, country: t(row.country) })),
      page_count: Math.ceil(all.length / page_size),
    };
  });

  post('/jsapi/user/profile/new_payment_confirm/save', ({ player, body }) => {
    if (!player) return { success: false };
    player.record.payment_confirmation_enabled = body.status;
    return { payment_confirmation_enabled: body.status };
  });

  get('/jsapi/user/2fa/get_qr_code', ({ player }) => {
    if (!player) return { success: false };
    const { key } = pendingKeyOf(player);
    return { qr_code: drawKey(key, player.login), otp_code: key };
  });

  post('/jsapi/user/2fa/set_status', ({ player, body: { status, two_fv_code }, t }) => {
    if (!player) return { success: false };
    // Once an app is set up, its own secret decides, also for switching it off. A wrong code
    // leaves the pending secret unchanged, so the QR code already scanned still works.
    const key = player.authenticatorKey ?? pendingKeyOf(player).key;
    if (!accepts(key, two_fv_code)) return { errors: [t('The code is wrong')] };

    const is_enabled = status === 'enabled';
    player.record.is_two_factor_verification_enabled = is_enabled;
    player.authenticatorKey = is_enabled ? key : undefined;
    // A fresh secret makes sure that the next set-up doesn't reuse this one.
    pendingKeyOf(player).key = createKey();
    return { is_enabled };
  });

  situations('Security', [
    {
      title: 'The code that the authenticator app shows now (see the letters)',
      run(session: Session) {
        const player = playerOf(session);
        // Picks the secret in the same order as `set_status`, so that the mailed code matches
        // there.
        const code = codeOf(player.authenticatorKey ?? pendingKeyOf(player).key);
        mailbox.send(player.login, 'The authenticator app shows', { code });
      },
    },
  ]);
};
