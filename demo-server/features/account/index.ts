/*
 * Handles sign-in by password, by fingerprint and by the sid of another session, and the sign-out.
 * A fingerprint only yields a sid: its session has a `pendingPlayer`, who is signed in once the
 * app sends that sid to `setup_session_with_sid`. The password and sid routes both end in
 * `signInPlayer`. The registered keys are kept in memory, separately for each server.
 */
import { createPublicKey, randomUUID, verify } from 'node:crypto';
import type { Feature, Player } from '../../feature';
import { fullResponse } from '../../response';
import { checkCaptcha } from './captcha';
import { findPlayer } from './findPlayer';
import { screenTexts } from './screenTexts';
import { rejectionReason, signInPlayer } from './signInPlayer';
import { checkSignIn } from './signInSteps';
import { accountTexts } from './texts';

/** Sign-in by all methods, and sign-out. `players.ts` contains the accounts. */
export const account: Feature = (demo) => {
  const { get, post, players, sessions, situations, faults, translate } = demo;
  /** Players with biometric sign-in, by the token stored on their phone. */
  const biometricKeys = new Map<string, { player: Player; key: string }>();

  translate({ ...accountTexts, ...screenTexts });

  post('/jsapi/user/login', (call) => {
    const { body, session, player: signedIn, t } = call;
    if (signedIn) return fullResponse({ data: {}, meta: { auth: true } });
    // The captcha was already checked before the second factor was requested.
    if (body.captcha_type === 'internal' && !body.two_fv_code && !checkCaptcha(session, body.captcha)) {
      return { errors: { captcha: [t('The characters are wrong')] } };
    }

    const player = findPlayer(players, body.login);
    // An unknown login and a wrong password get the same answer, so it doesn't reveal which
    // accounts exist.
    if (!player || player.password !== body.password) {
      return { errors: { login: [t('Wrong login or password')] } };
    }
    // A result of `checkSignIn` is a step that the player still has to take, and becomes the
    // response. Only without one does the sign-in go on.
    return checkSignIn(player, call, demo) ?? signInPlayer(demo, call, player);
  });

  post('/jsapi/user/setup_session_with_sid', (call) => {
    const session = sessions.find(call.body.sid);
    const player = session?.player ?? session?.pendingPlayer;
    if (!session || !player) return { errors: { sid: [call.t('This link has expired')] } };
    // The copy lets `signInPlayer` work on the session that was found. `call.session` changes only
    // after success, so a refused attempt leaves the device with its own session and cookie.
    const data = signInPlayer(demo, { ...call, session }, player);
    if ('errors' in data) return data;
    sessions.setCookie(session, call.reply);
    call.session = session;
    return data;
  });

  get('/jsapi/user/logout', (call) => {
    call.session = sessions.end(call.session, call.reply);
    // `call.player` still holds the player from before the sign-out, so it is cleared for the new
    // data.
    return { init_data_change: demo.buildInitData({ ...call, player: undefined }) };
  });

  situations('Player', [
    {
      title: 'The answer to the next sign-in gets lost',
      run: (session) => {
        // Signed out first, or the login route would return early. The fault then lets the sign-in
        // happen and breaks off its response, so a repeated request finds the player signed in and
        // gets `auth: true`.
        session.player = undefined;
        faults.add({ path: '/jsapi/user/login', status: 0, isDone: true, times: 1 });
      },
      path: () => '/login',
    },
    {
      title: 'The server forgets who is signed in, without a word',
      run: (session) => {
        session.player = undefined;
      },
    },
    { title: 'All sessions expire, those of visitors, too', run: () => sessions.clear() },
  ]);

  post('/jsapi/user/profile/password/change', ({ player, body, t }) => {
    if (!player) return { errors: { auth: [t('Please sign in')] } };
    // Only for players without a password. Others, such as those who just set one on another device, need the old one.
    if (!player.record.need_fill_password) return { errors: { auth: [t('Please sign in by password')] } };
    if (body.new_password !== body.confirm_password) {
      return { errors: { confirm_password: [t('The passwords differ')] } };
    }
    player.password = body.new_password;
    // From now on this route refuses the player's other devices, too.
    player.record.need_fill_password = false;
    return { success: true };
  });

  post('/login/biometric', ({ player, body, t }) => {
    if (!player) return { errors: { auth: [t('Please sign in')] } };
    const token = randomUUID();
    // Each registration has its own token, so a player can use several phones.
    biometricKeys.set(token, { player, key: body.key });
    return { token };
  });

  post('/login/biometric/callback', ({ body, t }) => {
    const registered = biometricKeys.get(body.token);
    if (!registered || !isSignedBy(registered.key, body))
      return { errors: { signature: [t('Please sign in by password')] } };
    // The phone's key and the fingerprint already count as two factors.
    const session = Object.assign(sessions.open(), { pendingPlayer: registered.player });
    // A closed account is refused here already, before the sid is handed out.
    const reason = rejectionReason(registered.player, session);
    return reason ? { errors: { account: [t(reason)] } } : { sid: session.sid };
  });

  for (const wallet of ['metamask', 'wallet_connect']) {
    get(`/login/${wallet}`, ({ query }) =>
      fullResponse({ message: `Sign in to Velmora with ${query.addr}`, token: randomUUID() }),
    );
  }
};

function isSignedBy(key: string, { token, signature }: { token?: string; signature?: string }) {
  // The phone signs the token itself. A match proves that it has the private key for the public
  // key registered with this token.
  return verify('sha512', Buffer.from(String(token)), createPublicKey(key), Buffer.from(String(signature), 'base64'));
}
