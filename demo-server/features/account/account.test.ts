/*
 * Runs the sign-in routes of a real server over HTTP, with every `createSession` acting as a
 * separate device. `server` and `emma` are replaced before each test, and the helpers read them
 * when they are called, so they see the current ones. The large matrix combines `methods` with
 * `obstacles`: a method prepares itself, the obstacle changes the account, the sign-in runs, and
 * then a second device tries the password. The tests after it cover single rules, such as which
 * logins are accepted and what a closed account still allows.
 */
import { io } from 'socket.io-client';
import { createKeyPair, sign } from '@/platform/rsaKeys';
import type { Data, Player } from '../../feature';
import { type DemoServer, startServer } from '../../server';
import { createKey } from '../profile/authenticator';

const EMAIL = 'emma@velmora.example';
/**
 * The normalized form from `phoneOf`, a plus sign and digits. A later test signs in with "+49 151
 * 1234 5678" and "4915112345678", which both come down to this.
 */
const PHONE = '+4915112345678';
let server: DemoServer;
let emma: Player;

// Tests change Emma's account directly in the server's memory, so each one needs a new server.
beforeEach(async () => {
  server = await startServer({ isStill: true });
  emma = server.players.find(({ login }) => login === EMAIL) as Player;
});
afterEach(() => server.close());

/** Creates a new session, like a phone that hasn't been used yet. */
function createSession() {
  // Each response's `meta` replaces this id, so the next request follows when a route has switched
  // the session. Await the requests of one device one after another, or a later one still sends
  // the old id.
  let sid = '';
  const request = async (path: string, body?: object): Promise<Data> => {
    // Any body makes it a POST, even the empty object that `/jsapi/cash/url` gets. Without one it
    // is a GET.
    const response = await fetch(server.address + path, {
      method: body ? 'POST' : 'GET',
      headers: { 'Content-Type': 'application/json', 'X-Sid': sid },
      body: body && JSON.stringify(body),
    });
    const { data, meta } = (await response.json()) as Data;
    sid = meta.sid;
    return data;
  };
  // Reads `emma.password` at the time of the call, so it still works after a test has changed the
  // password. Fields in `more` come last and win.
  const signIn = (more = {}) => request('/jsapi/user/login', { login: EMAIL, password: emma.password, ...more });
  // Tests ask for the user instead of trusting the sign-in's own response. Without a signed-in
  // player this is `undefined`.
  const signedInEmail = async () => (await request('/jsapi/user/info')).user?.email;
  return { request, signIn, signedInEmail };
}
type TestSession = ReturnType<typeof createSession>;

const obstacles = {
  nothing: async () => {},
  exclusion: async () => {
    // Takes a device of its own, because the limit needs a signed-in player and the session under
    // test must not get signed in on the way.
    const { request, signIn } = createSession();
    await signIn();
    await request('/jsapi/user/profile/update_casino_limits', { key: 'self_excluded_until', value: 60 });
  },
  block: async () => {
    emma.record.blocked = true;
  },
  'second factor': async () => {
    // No sign-in in these tests sends a second factor's code, so turning it on is enough to stop
    // the password.
    emma.record.is_two_factor_verification_enabled = true;
    emma.authenticatorKey = createKey();
  },
  'unconfirmed address': async () => {
    emma.unconfirmed = 'emailCode';
  },
  'unconfirmed phone': async () => {
    emma.unconfirmed = 'phoneCode';
  },
};
type Obstacle = keyof typeof obstacles;

/** The sign-in methods. Each one first prepares what it needs, and returns the function that signs in. */
const methods: Record<string, (session: TestSession) => Promise<() => Promise<unknown>>> = {
  'by password': async (session) => () => session.signIn(),
  'by a new password':
    async ({ request, signIn }) =>
    async () => {
      const { captcha_img } = await request('/jsapi/captcha/get');
      // Drops the part up to the comma of the data URL and decodes the SVG. The solution is
      // readable there: `draw` puts each character right before a `</text>`, so four matches such
      // as ">K</text>" join to the four characters.
      const drawing = Buffer.from(captcha_img.split(',')[1], 'base64').toString();
      const captcha = [...drawing.matchAll(/>(\w)<\/text>/g)].map(([, character]) => character).join('');
      await request('/jsapi/user/password/recovery', { email: EMAIL, captcha });
      const code = server.mailbox.codeOf(EMAIL);
      // The same code is sent again on the next request, so this also checks that a refused
      // password doesn't use up the code.
      const blank = await request('/jsapi/user/password/change', { code, password: ' '.repeat(8) });
      expect(blank).toHaveProperty('errors.password');
      expect(await request('/jsapi/user/password/change', { code, password: 'Salon-1925' })).toEqual({ success: true });
      await signIn({ password: 'Salon-1925' });
    },
  'by fingerprint': async ({ request }) => {
    // Only the public key goes to the server, from a device that is already signed in. The session
    // under test later signs the token with the private key and trades the sid it gets for a
    // sign-in. A refusal contains no sid, so the trade fails, too.
    const { publicKey, privateKey } = await createKeyPair();
    const other = createSession();
    await other.signIn();
    const { token } = await other.request('/login/biometric', { key: publicKey });
    return async () => {
      const { sid } = await request('/login/biometric/callback', { token, signature: sign(privateKey, token) });
      await request('/jsapi/user/setup_session_with_sid', { sid });
    };
  },
  'by a social network':
    async ({ request }) =>
    async () => {
      const page = await (await fetch(`${server.address}/login/social/google`)).text();
      // The link on the simulated page carries the sid of a session prepared for Emma. If the page
      // has no such link, `sid` is undefined and the next request signs nobody in.
      const [, sid] = /sid=([\w-]+)">Go on as Emma/.exec(page) ?? [];
      await request('/jsapi/user/setup_session_with_sid', { sid });
    },
  'by a session that was open': async ({ request }) => {
    const other = createSession();
    await other.signIn();
    // Read during preparation, while the other device is still signed in. The obstacle only comes
    // afterwards.
    const { sid } = (await other.request('/jsapi/init_data')).init_data;
    return () => request('/jsapi/user/setup_session_with_sid', { sid });
  },
  'by a code from a letter': async ({ request }) => {
    emma.record.can_change_email = true;
    return async () => {
      await request('/jsapi/user/resend_confirmation_email', { email: EMAIL });
      await request('/jsapi/user/confirm_reg_digit_code', { email: EMAIL, code: server.mailbox.codeOf(EMAIL) });
    };
  },
  'by a code from an SMS':
    async ({ request, signIn }) =>
    async () => {
      // The password comes first because the `user_id` below proves nothing by itself, as a later
      // test shows. With an unconfirmed phone this doesn't complete the sign-in yet, and the code
      // from the SMS does.
      await signIn();
      await request('/jsapi/user/account/phone_v3/verify', { phone: PHONE, user_id: 'player-emma' });
      await request('/jsapi/user/account/code/verify', { code: server.mailbox.codeOf(PHONE), user_id: 'player-emma' });
    },
  'at the console': async ({ request }) => {
    // Gets a sid first, so that the console request and the later check concern the same session.
    await request('/jsapi/init_data');
    // A response that can't be read as JSON with `meta` is ignored, and the device keeps its sid.
    // Whether it worked shows in `signedInEmail`.
    return () => request('/console/session', { player: EMAIL }).catch(() => {});
  },
};

/** Obstacles that don't prevent a sign-in by this method. */
const passes: Record<string, Obstacle[]> = {
  'by fingerprint': ['second factor'],
  // Open sessions stay valid, except when the account is closed.
  'by a session that was open': ['second factor', 'unconfirmed address', 'unconfirmed phone'],
  'by a code from a letter': ['unconfirmed address'],
  'by a code from an SMS': ['unconfirmed phone'],
  'at the console': ['second factor', 'unconfirmed address', 'unconfirmed phone'],
};
/** Obstacles that a sign-in by this method removes. */
const removes: Record<string, Obstacle> = {
  'by a code from a letter': 'unconfirmed address',
  'by a code from an SMS': 'unconfirmed phone',
};

// 8 methods times 6 obstacles make 48 tests, each with its own server.
describe.each(Object.keys(methods))('Sign-in %s', (method) => {
  it.each(Object.keys(obstacles) as Obstacle[])('handles this obstacle, now and next time: %s', async (obstacle) => {
    const [session, next] = [createSession(), createSession()];
    // Preparation has to come before the obstacle: some methods sign in on another device here,
    // which the obstacle could prevent.
    const signIn = await methods[method]?.(session);
    await obstacles[obstacle]();
    await signIn?.();
    const hasObstacle = obstacle !== 'nothing';
    // For example, "by fingerprint" passes the "second factor" and expects the address, while "by
    // password" has no entry in `passes` and expects `undefined` for every real obstacle.
    expect(await session.signedInEmail()).toBe(!hasObstacle || passes[method]?.includes(obstacle) ? EMAIL : undefined);

    // A new device with just the password shows whether the obstacle is still there. A fingerprint
    // gets past the second factor without removing it, so this device stays out. The code from an
    // SMS confirms the phone for good, so it gets in.
    await next.signIn();
    expect(await next.signedInEmail()).toBe(!hasObstacle || removes[method] === obstacle ? EMAIL : undefined);
  });
});

it('doesn’t accept a player’s id as authentication', async () => {
  const { request, signedInEmail } = createSession();
  const phone = '+4915199999999';
  const user_id = emma.record._id;
  await request('/jsapi/user/account/phone_v3/verify', { phone, user_id });
  await request('/jsapi/user/account/code/verify', { code: server.mailbox.codeOf(phone), user_id });
  await request('/jsapi/user/save_and_resend_confirmation_email', { email: 'me@velmora.example', user_id });
  // Nobody is signed in, the account keeps its address, and nothing was sent to the address that
  // the stranger chose.
  expect([await signedInEmail(), emma.record.email, server.mailbox.letters]).toEqual([undefined, EMAIL, []]);
});

it('doesn’t let players confirm another phone number than the one of their account', async () => {
  const { request, signIn, signedInEmail } = createSession();
  const phone = '+4915199999999';
  emma.unconfirmed = 'phoneCode';
  await signIn();
  // The right password came before, so only the number is wrong: confirming a different one must
  // not count for the number that is still unconfirmed.
  await request('/jsapi/user/account/phone_v3/verify', { phone });
  await request('/jsapi/user/account/code/verify', { code: server.mailbox.codeOf(phone) });
  expect(await signedInEmail()).toBe(undefined);
});

it('accepts e-mail addresses in capitals and phone numbers with spaces', async () => {
  for (const login of [' EMMA@Velmora.example', '+49 151 1234 5678', '4915112345678']) {
    const { signIn, signedInEmail } = createSession();
    await signIn({ login });
    expect(await signedInEmail()).toBe(EMAIL);
  }
  // Emma's address is taken in any spelling, so a registration with it in capitals is refused.
  const { valid } = await createSession().request('/jsapi/form/validate_field', {
    field: 'email',
    value: 'EMMA@velmora.example',
  });
  expect(valid).toBe(false);
});

it('accepts the previous e-mail address until the new one is confirmed', async () => {
  const { request, signIn } = createSession();
  const email = 'emna@velmora.example';
  await signIn();
  await request('/jsapi/user/save_and_resend_confirmation_email', { email });
  const next = createSession();
  await next.signIn();
  // The account already shows the new address, but the old one still worked: `findPlayer` compares
  // with `login` as well as `record.email`, and `login` only changes with the code below.
  expect(await next.signedInEmail()).toBe(email);
  await request('/jsapi/user/confirm_reg_digit_code', { email, code: server.mailbox.codeOf(email) });
  expect(emma.login).toBe(email);
});

it('accepts a phone number that the player has added, and refuses it to others', async () => {
  const { request, signIn } = createSession();
  const phone = '+4915199999999';
  await signIn();
  await request('/jsapi/user/account/phone_v3/verify', { phone });
  await request('/jsapi/user/account/code/verify', { code: server.mailbox.codeOf(phone) });

  const next = createSession();
  expect(await next.request('/jsapi/form/validate_field', { field: 'phone', value: phone })).toEqual({ valid: false });
  await next.signIn({ login: phone });
  expect(await next.signedInEmail()).toBe(EMAIL);

  // The number of another player's registration still signs that player in.
  const noah = server.players.find(({ login }) => login.startsWith('noah')) as Player;
  // Now both accounts have this number. `findPlayer` goes through all registrations before any
  // confirmed numbers, so Noah is found although Emma has it, too.
  emma.record.confirmed_phones.push(noah.record.phone);
  const other = createSession();
  await other.signIn({ login: noah.record.phone, password: noah.password });
  expect(await other.signedInEmail()).toBe(noah.record.email);
});

it('closes an account on all devices at once, including its games and payments', async () => {
  const { request, signIn, signedInEmail } = createSession();
  await signIn();
  const { game_url, game_session } = await request('/jsapi/game/start/neon-ronin');
  const { cash_url } = await request('/jsapi/cash/url', {});
  // Sends no `X-Sid`, unlike `request`. The game, the cashier and the bank page must therefore
  // notice the closed account by themselves, from their own addresses.
  const post = async (url: string, body: object): Promise<Data> => {
    const response = await fetch(url, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    return { status: response.status, ...((await response.json()) as Data) };
  };
  const bet = () => post(`${new URL(game_url).origin}/play/${game_session}`, { bet: 100 });
  const order = { amount: 50, currency: 'EUR', method: 'cardiva' };
  // Turns the address of the cashier page into the one for deposits: the query goes, and
  // "/cashier/" becomes "/cashier/deposit/".
  const deposit = () => post(cash_url.split('?')[0].replace('/cashier/', '/cashier/deposit/'), order);
  expect(await bet()).toMatchObject({ status: 200 });
  // The deposit is started but not paid, so that its bank page is still open when the account
  // closes. The balance is noted after the bet, and paying later must leave it unchanged.
  const { url: bank } = await deposit();
  const { balance } = emma.record;

  await obstacles.exclusion();
  expect(await signedInEmail()).toBe(undefined);
  expect(await bet()).toMatchObject({ status: 410 });
  expect(await deposit()).toMatchObject({ error: expect.stringContaining('closed your account') });
  expect(await post(server.outsideAddress + bank, {})).toMatchObject({ status: 410 });
  expect(emma.record.balance).toBe(balance);
});

it('signs the player out on other devices after a new password, and on all devices after a reset', async () => {
  const [phone, tablet] = [createSession(), createSession()];
  for (const { signIn } of [phone, tablet]) await signIn();
  const sidOf = async ({ request }: TestSession) => (await request('/jsapi/init_data')).init_data.sid;
  const extraHeaders = { 'X-Sid': await sidOf(tablet) };
  const socket = io(server.address, { path: '/stream', transports: ['websocket'], extraHeaders });
  // The tablet has to be connected, and listening, before the phone changes the password, or the
  // event could be missed.
  await new Promise<void>((resolve) => socket.once('connect', resolve));
  const event = new Promise((resolve) => socket.once('logout_from_sessions', resolve));

  const passwords = { old_password: emma.password, new_password: 'Salon-1924', confirm_password: 'Salon-1924' };
  await phone.request('/jsapi/user/profile/password/save', passwords);
  // The event names the session that stays signed in, the phone's, not the one that is signed out.
  await expect(event).resolves.toEqual({ sid: await sidOf(phone) });
  socket.close();
  expect([await phone.signedInEmail(), await tablet.signedInEmail()]).toEqual([EMAIL, undefined]);

  // The reset starts on the signed-out tablet and ends with a sign-in there, so now the phone is
  // the one that is out.
  const reset = await methods['by a new password']?.(tablet);
  await reset?.();
  expect([await phone.signedInEmail(), await tablet.signedInEmail()]).toEqual([undefined, EMAIL]);
});

it('repeats a reality check if the app was reloaded before the player responded', async () => {
  const { request, signIn } = createSession();
  await signIn();
  const open = async () => (await request('/jsapi/game/start/neon-ronin')).rc_next;
  const post = (what: string) => request(`/jsapi/game/reality_check/${what}/`, { sessions: [] });
  // `rc_next` is 60 at first. After a "stop" without a "resume", reopening the game gives 1, so
  // the check returns almost at once. Only the response brings the long interval of 900.
  expect(await open()).toBe(60);
  await post('stop');
  expect(await open()).toBe(1);
  await post('resume');
  expect(await open()).toBe(900);
});

it('lets only one device set a required password', async () => {
  emma.record.need_fill_password = true;
  const [phone, tablet] = [createSession(), createSession()];
  // Both devices sign in while the password is still required, so the tablet's attempt comes from
  // a valid session and fails only because the phone was first.
  for (const { signIn } of [phone, tablet]) await signIn();
  const set = ({ request }: TestSession, password: string) =>
    request('/jsapi/user/profile/password/change', { new_password: password, confirm_password: password });
  expect(await set(phone, 'Salon-1925')).toEqual({ success: true });
  expect(await set(tablet, 'Salon-1926')).toHaveProperty('errors');
  expect(await tablet.request('/jsapi/user/set_nick_and_currency', { password: 'Salon-1926' })).toHaveProperty(
    'errors',
  );
  expect(emma.password).toBe('Salon-1925');
});
