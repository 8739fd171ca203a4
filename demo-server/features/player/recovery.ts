import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Feature, Player } from '../../feature';
import { HOUR } from '../../time';
import { checkCaptcha } from '../account/captcha';
import { findPlayer } from '../account/findPlayer';

const SEND_DELAY = 60;
/** The platform's own page, which the letter leads to. */
const newPasswordPage = readFileSync(join(__dirname, 'newPassword.html'), 'utf8');

/** A new password for who has forgotten the old one. */
export const recovery: Feature = ({ post, http, players, mailbox }) => {
  /** The letters that still open an account. */
  const letters = new Map<unknown, { player: Player; until: number }>();
  const ownerOf = (code: unknown) => {
    const letter = letters.get(code);
    return letter && letter.until > Date.now() ? letter.player : undefined;
  };

  post('/jsapi/user/password/recovery', ({ body, session, address, t }) => {
    if (!checkCaptcha(session, body.captcha)) {
      return { errors: { captcha: [t('The characters are wrong')] } };
    }
    const player = findPlayer(players, body.email);
    if (!player) return { errors: { email: [t('We know no account with this')] } };
    const code = randomUUID();
    letters.set(code, { player, until: Date.now() + HOUR });
    mailbox.send(player.login, 'Set a new password', { code, link: `${address}/new-password?code=${code}` });
    return { send_delay: SEND_DELAY };
  });

  http.get('/new-password', (_, reply) => reply.type('text/html').send(newPasswordPage));

  post('/jsapi/user/password/check_token', ({ body }) => ({ success: Boolean(ownerOf(body.code)) }));

  post('/jsapi/user/password/change', ({ body, t }) => {
    const player = ownerOf(body.code);
    if (!player) return { errors: { code: [t('The code has expired')] } };
    if (String(body.password).length < 8) return { errors: { password: [t('The password is too short')] } };
    for (const [code, letter] of letters) if (letter.player === player) letters.delete(code);
    player.password = body.password;
    if (player.signInError !== 'recaptcha') player.signInError = undefined;
    return { success: true };
  });
};
