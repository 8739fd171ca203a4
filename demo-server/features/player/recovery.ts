import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Feature } from '../../feature';
import { readsPicture } from '../account/captcha';

const SEND_DELAY = 60;
/** The platform's own page, which the letter leads to. */
const newPasswordPage = readFileSync(join(__dirname, 'newPassword.html'), 'utf8');

/** A new password for who has forgotten the old one. */
export const recovery: Feature = ({ post, http, players, mailbox }) => {
  const find = (login: unknown) => players.find((one) => login && [one.login, one.record.phone].includes(login));
  const ownerOf = (code: unknown) => players.find(({ login }) => code && mailbox.codeOf(login) === code);

  post('/jsapi/user/password/recovery', ({ body, session, address, t }) => {
    if (!readsPicture(session, body.captcha)) {
      return { errors: { captcha: [t('The characters are wrong')] } };
    }
    const player = find(body.email);
    if (!player) return { errors: { email: [t('We know no account with this')] } };
    const code = randomUUID();
    mailbox.send(player.login, 'Set a new password', { code, link: `${address}/new-password?code=${code}` });
    return { send_delay: SEND_DELAY };
  });

  http.get('/new-password', (_, reply) => reply.type('text/html').send(newPasswordPage));

  post('/jsapi/user/password/check_token', ({ body }) => ({ success: Boolean(ownerOf(body.code)) }));

  post('/jsapi/user/password/change', ({ body, t }) => {
    const player = ownerOf(body.code);
    if (!player) return { errors: { code: [t('The code has expired')] } };
    if (String(body.password).length < 8) return { errors: { password: [t('The password is too short')] } };
    mailbox.accept(player.login, body.code);
    player.password = body.password;
    player.obstacle = undefined;
    return { success: true };
  });
};
