/*
 * Lets a player who forgot the password set a new one through a link. A request that passes the
 * captcha stores a random code for one hour and mails a link with it; the page behind the link
 * then checks the code and sends it back with the new password. The recoveries map connects these
 * steps, so codes last only as long as this feature's memory. Changing the password uses up the
 * code and ends the player's sessions.
 */
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Feature, Player } from '../../feature';
import { HOUR } from '../../time';
import { checkCaptcha } from '../account/captcha';
import { findPlayer, loginOf } from '../account/findPlayer';
import { signOutEverywhere } from '../account/signOutEverywhere';
import { isPassword, PASSWORD_RULES } from '../registration/checks';

const SEND_DELAY = 60;
/** The page that the e-mail links to. */
const newPasswordPage = readFileSync(join(__dirname, 'newPassword.html'), 'utf8');

/** Password recovery by a link, sent by e-mail or SMS. */
export const recovery: Feature = (demo) => {
  const { post, http, players, mailbox, translationsOf } = demo;
  /** Requested recoveries by the code in the e-mail. */
  const recoveries = new Map<unknown, { player: Player; expiresAt: number }>();
  // Unknown and expired codes both give undefined, so callers handle them alike.
  const ownerOf = (code: unknown) => {
    const recovery = recoveries.get(code);
    return recovery && recovery.expiresAt > Date.now() ? recovery.player : undefined;
  };

  post('/jsapi/user/password/recovery', ({ body, session, address, lang, t }) => {
    if (!checkCaptcha(session, body.captcha)) {
      return { errors: { captcha: [t('The characters are wrong')] } };
    }
    const player = findPlayer(players, body.email);
    if (!player) return { errors: { email: [t('We know no account with this')] } };
    const code = randomUUID();
    recoveries.set(code, { player, expiresAt: Date.now() + HOUR });
    const { email, confirmed_phones } = player.record;
    const typed = loginOf(body.email);
    // Sends the link to the address or phone that was typed if it is the player's login, e-mail or
    // a confirmed phone. Otherwise it goes to the e-mail on record, or to the login if there is
    // none.
    const recipient = [player.login, email, ...confirmed_phones].includes(typed) ? typed : email || player.login;
    mailbox.send(recipient, 'Set a new password', { code, link: `${address}/new-password?code=${code}&lang=${lang}` });
    return { send_delay: SEND_DELAY };
  });

  http.get<{ Querystring: { lang?: string } }>('/new-password', ({ query }, reply) => {
    const texts = translationsOf(String(query.lang));
    // Each placeholder holds the English text itself, which is both the lookup key and the
    // fallback. The lazy match keeps two placeholders on one line apart.
    return reply.type('text/html').send(newPasswordPage.replace(/{{(.+?)}}/g, (_, text) => texts[text] ?? text));
  });

  // Only looks the code up, so it can still be used for the change afterwards.
  post('/jsapi/user/password/check_token', ({ body }) => ({ success: Boolean(ownerOf(body.code)) }));

  post('/jsapi/user/password/change', ({ body, session, t }) => {
    const player = ownerOf(body.code);
    if (!player) return { errors: { code: [t('The code has expired')] } };
    // A rejected password leaves the code in place, so the player can try again with the same
    // link.
    if (!isPassword(body.password)) return { errors: { password: [t(PASSWORD_RULES)] } };
    // Removes all codes of this player, so links from earlier requests stop working too.
    for (const [code, recovery] of recoveries) if (recovery.player === player) recoveries.delete(code);
    player.password = body.password;
    signOutEverywhere(demo, player);
    // Another player may be signed in on this device.
    session.player = undefined;
    // A new password clears any sign-in error except recaptcha, which stays in force.
    if (player.signInError !== 'recaptcha') player.signInError = undefined;
    return { success: true };
  });
};
