import type { Feature } from '../../feature';
import { readsPicture } from '../account/captcha';

const SEND_DELAY = 60;

/** A new password for who has forgotten the old one. */
export const recovery: Feature = ({ post, players, mailbox }) => {
  const find = (login: unknown) => players.find((one) => login && [one.login, one.record.phone].includes(login));
  const ownerOf = (code: unknown) => players.find(({ login }) => code && mailbox.codeOf(login) === code);

  post('/jsapi/user/password/recovery', ({ body, session, t }) => {
    if (!readsPicture(session, body.captcha)) {
      return { errors: { captcha: [t('The characters are wrong')] } };
    }
    const player = find(body.email);
    if (!player) return { errors: { email: [t('We know no account with this')] } };
    mailbox.sendCode(player.login, 'Set a new password with this code', 6);
    return { send_delay: SEND_DELAY };
  });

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
