import { randomUUID } from 'node:crypto';
import { createKeyPair, sign } from '@/platform/rsaKeys';
import type { Data, Player } from '../../feature';
import { type DemoServer, startServer } from '../../server';
import { createKey } from '../profile/authenticator';

const EMAIL = 'emma@velmora.example';
const PHONE = '+4915112345678';
let server: DemoServer;
let emma: Player;

beforeEach(async () => {
  server = await startServer({ isStill: true });
  emma = server.players.find(({ login }) => login === EMAIL) as Player;
});
afterEach(() => server.close());

/** A phone or a browser that nobody has used yet. */
function newVisit() {
  let sid: string = randomUUID();
  const ask = async (path: string, body?: object): Promise<Data> => {
    const answer = await fetch(server.address + path, {
      method: body ? 'POST' : 'GET',
      headers: { 'Content-Type': 'application/json', 'X-Sid': sid },
      body: body && JSON.stringify(body),
    });
    const { data, meta } = (await answer.json()) as Data;
    sid = meta.sid;
    return data;
  };
  const signIn = (more = {}) => ask('/jsapi/user/login', { login: EMAIL, password: emma.password, ...more });
  const whoIsIn = async () => (await ask('/jsapi/user/info')).user?.email;
  return { ask, signIn, whoIsIn };
}
type Visit = ReturnType<typeof newVisit>;

const obstacles = {
  nothing: async () => {},
  exclusion: async () => {
    const { ask, signIn } = newVisit();
    await signIn();
    await ask('/jsapi/user/profile/update_casino_limits', { key: 'self_excluded_until', value: 60 });
  },
  block: async () => {
    emma.record.blocked = true;
  },
  'second factor': async () => {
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

/** Each prepares what the player needs before the obstacle appears, and gives the way in. */
const ways: Record<string, (visit: Visit) => Promise<() => Promise<unknown>>> = {
  'by password': async (visit) => () => visit.signIn(),
  'by a new password':
    async ({ ask, signIn }) =>
    async () => {
      const { captcha_img } = await ask('/jsapi/captcha/get');
      const drawing = Buffer.from(captcha_img.split(',')[1], 'base64').toString();
      const captcha = [...drawing.matchAll(/>(\w)<\/text>/g)].map(([, character]) => character).join('');
      await ask('/jsapi/user/password/recovery', { email: EMAIL, captcha });
      const code = server.mailbox.codeOf(EMAIL);
      expect(await ask('/jsapi/user/password/change', { code, password: 'Salon-1925' })).toEqual({ success: true });
      await signIn({ password: 'Salon-1925' });
    },
  'by fingerprint': async ({ ask }) => {
    const { publicKey, privateKey } = await createKeyPair();
    const other = newVisit();
    await other.signIn();
    const { token } = await other.ask('/login/biometric', { key: publicKey });
    return async () => {
      const { sid } = await ask('/login/biometric/callback', { token, signature: sign(privateKey, token) });
      await ask('/jsapi/user/setup_session_with_sid', { sid });
    };
  },
  'by a social network':
    async ({ ask }) =>
    async () => {
      const page = await (await fetch(`${server.address}/login/social/google`)).text();
      const [, sid] = /sid=([\w-]+)">Go on as Emma/.exec(page) ?? [];
      await ask('/jsapi/user/setup_session_with_sid', { sid });
    },
  'by a session that was open': async ({ ask }) => {
    const other = newVisit();
    await other.signIn();
    const { sid } = (await other.ask('/jsapi/init_data')).init_data;
    return () => ask('/jsapi/user/setup_session_with_sid', { sid });
  },
  'by a code from a letter': async ({ ask }) => {
    emma.record.can_change_email = true;
    return async () => {
      await ask('/jsapi/user/resend_confirmation_email', { email: EMAIL });
      await ask('/jsapi/user/confirm_reg_digit_code', { email: EMAIL, code: server.mailbox.codeOf(EMAIL) });
    };
  },
  'by a code from an SMS':
    async ({ ask, signIn }) =>
    async () => {
      await signIn();
      await ask('/jsapi/user/account/phone_v3/verify', { phone: PHONE, user_id: 'player-emma' });
      await ask('/jsapi/user/account/code/verify', { code: server.mailbox.codeOf(PHONE), user_id: 'player-emma' });
    },
  'at the console': async (visit) => () => visit.ask('/console/session', { player: EMAIL }).catch(() => {}),
};

/** What each way proves, or doesn't ask for. */
const passes: Record<string, Obstacle[]> = {
  'by fingerprint': ['second factor'],
  // Who is in stays in while the account changes, but not once it is closed.
  'by a session that was open': ['second factor', 'unconfirmed address', 'unconfirmed phone'],
  'by a code from a letter': ['unconfirmed address'],
  'by a code from an SMS': ['unconfirmed phone'],
  'at the console': ['second factor', 'unconfirmed address', 'unconfirmed phone'],
};
/** What is over with it for good. */
const settles: Record<string, Obstacle> = {
  'by a code from a letter': 'unconfirmed address',
  'by a code from an SMS': 'unconfirmed phone',
};

describe.each(Object.keys(ways))('A player who comes %s', (way) => {
  it.each(Object.keys(obstacles) as Obstacle[])('meets %s, and leaves it to the next one', async (obstacle) => {
    const [visit, next] = [newVisit(), newVisit()];
    const enter = await ways[way]?.(visit);
    await obstacles[obstacle]();
    await enter?.();
    const isFree = obstacle === 'nothing';
    expect(await visit.whoIsIn()).toBe(isFree || passes[way]?.includes(obstacle) ? EMAIL : undefined);

    await next.signIn();
    expect(await next.whoIsIn()).toBe(isFree || settles[way] === obstacle ? EMAIL : undefined);
  });
});

it('gives nobody an account for its id', async () => {
  const { ask, whoIsIn } = newVisit();
  const phone = '+4915199999999';
  const user_id = emma.record._id;
  await ask('/jsapi/user/account/phone_v3/verify', { phone, user_id });
  await ask('/jsapi/user/account/code/verify', { code: server.mailbox.codeOf(phone), user_id });
  await ask('/jsapi/user/save_and_resend_confirmation_email', { email: 'me@velmora.example', user_id });
  expect([await whoIsIn(), emma.record.email, server.mailbox.letters]).toEqual([undefined, EMAIL, []]);
});

it('takes another number than that of the account from nobody who has yet to confirm it', async () => {
  const { ask, signIn, whoIsIn } = newVisit();
  const phone = '+4915199999999';
  emma.unconfirmed = 'phoneCode';
  await signIn();
  await ask('/jsapi/user/account/phone_v3/verify', { phone });
  await ask('/jsapi/user/account/code/verify', { code: server.mailbox.codeOf(phone) });
  expect(await whoIsIn()).toBe(undefined);
});

it('knows an address in capitals, and a number with blanks', async () => {
  for (const login of [' EMMA@Velmora.example', '+49 151 1234 5678', '4915112345678']) {
    const { signIn, whoIsIn } = newVisit();
    await signIn({ login });
    expect(await whoIsIn()).toBe(EMAIL);
  }
  const { valid } = await newVisit().ask('/jsapi/form/validate_field', {
    field: 'email',
    value: 'EMMA@velmora.example',
  });
  expect(valid).toBe(false);
});

it('closes an account on all phones at once, with its games and payments', async () => {
  const { ask, signIn, whoIsIn } = newVisit();
  await signIn();
  const { game_url, game_session } = await ask('/jsapi/game/start/neon-ronin');
  const { cash_url } = await ask('/jsapi/cash/url', {});
  const post = async (url: string, body: object): Promise<Data> => {
    const answer = await fetch(url, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    return { status: answer.status, ...((await answer.json()) as Data) };
  };
  const bet = () => post(`${new URL(game_url).origin}/play/${game_session}`, { bet: 100 });
  const order = { amount: 50, currency: 'EUR', method: 'cardiva' };
  const deposit = () => post(cash_url.split('?')[0].replace('/cashier/', '/cashier/deposit/'), order);
  expect(await bet()).toMatchObject({ status: 200 });
  const { url: bank } = await deposit();
  const { balance } = emma.record;

  await obstacles.exclusion();
  expect(await whoIsIn()).toBe(undefined);
  expect(await bet()).toMatchObject({ status: 410 });
  expect(await deposit()).toMatchObject({ error: expect.stringContaining('closed your account') });
  expect(await post(server.outsideAddress + bank, {})).toMatchObject({ status: 410 });
  expect(emma.record.balance).toBe(balance);
});

it('asks again after the reality check when the app was loaded anew in place of an answer', async () => {
  const { ask, signIn } = newVisit();
  await signIn();
  const open = async () => (await ask('/jsapi/game/start/neon-ronin')).rc_next;
  const tell = (what: string) => ask(`/jsapi/game/reality_check/${what}/`, { sessions: [] });
  expect(await open()).toBe(60);
  await tell('stop');
  expect(await open()).toBe(1);
  await tell('resume');
  expect(await open()).toBe(900);
});

it('has a demanded password set once, and keeps the first of two phones', async () => {
  emma.record.need_fill_password = true;
  const [phone, tablet] = [newVisit(), newVisit()];
  for (const { signIn } of [phone, tablet]) await signIn();
  const set = ({ ask }: Visit, password: string) =>
    ask('/jsapi/user/profile/password/change', { new_password: password, confirm_password: password });
  expect(await set(phone, 'Salon-1925')).toEqual({ success: true });
  expect(await set(tablet, 'Salon-1926')).toHaveProperty('errors');
  expect(await tablet.ask('/jsapi/user/set_nick_and_currency', { password: 'Salon-1926' })).toHaveProperty('errors');
  expect(emma.password).toBe('Salon-1925');
});
