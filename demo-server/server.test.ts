import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { md, pki, util } from 'node-forge';
import { io } from 'socket.io-client';
import { request } from 'undici';
import { eventActionMap } from '@/app/features';
import { mirrorKeys } from './keys';
import { type Data, type DemoServer, startServer } from './server';

let server: DemoServer;

beforeEach(async () => {
  server = await startServer({
    extra: [
      ({ get, stateOf }) => {
        const visits = stateOf(() => ({ count: 0 }));
        get('/jsapi/test/visits', ({ session }) => ({ visits: ++visits(session).count }));
      },
    ],
  });
});
afterEach(() => server.close());

async function fetchJson(path: string, { body, ...headers }: { body?: object } & Record<string, unknown> = {}) {
  const response = await fetch(server.address + path, {
    method: body ? 'POST' : 'GET',
    headers: { 'Content-Type': 'application/json', ...headers } as Record<string, string>,
    body: body && JSON.stringify(body),
  });
  return { status: response.status, body: (await response.json()) as Data };
}

/** Starts a session, and returns the header for its requests. */
const startSession = async () => ({ 'X-Sid': (await fetchJson('/jsapi/user/info')).body.meta.sid as string });

const soon = (milliseconds: number) =>
  new Promise<string>((resolve) => setTimeout(resolve, milliseconds, `nothing within ${milliseconds} ms`));

function isSigned(signature: string, text: string) {
  const key = pki.certificateFromPem(mirrorKeys().certificate).publicKey as pki.rsa.PublicKey;
  return key.verify(md.sha1.create().update(text).digest().bytes(), util.decode64(signature));
}

describe('mirrors', () => {
  it('sign with the key of the certificate, unless they are set to "wrong"', async () => {
    server.faults.mirrors[1] = 'wrong';
    const [first, fifth] = await Promise.all(
      ['', '/mirror-5'].map((mirror) => fetchJson(`${mirror}/signature/?x=1700000000123`)),
    );
    expect(isSigned(first?.body.x, '1700000000123')).toBe(false);
    expect(isSigned(fifth?.body.x, '1700000000123')).toBe(true);
  });

  it('can refuse connections or not respond, independently of each other', async () => {
    server.faults.mirrors[2] = 'refusing';
    server.faults.mirrors[3] = 'silent';
    await expect(fetchJson('/mirror-2/jsapi/init_data')).rejects.toThrow();
    await expect(Promise.race([fetchJson('/mirror-3/jsapi/init_data').catch(() => 'cut'), soon(300)])).resolves.toMatch(
      'nothing',
    );
    const { body } = await fetchJson('/mirror-4/jsapi/init_data');
    expect(body.data.init_data.MEDIA_URL).toBe(`${server.address}/mirror-4`);
  });
});

it('keeps separate state for each session', async () => {
  const mine = await startSession();
  await fetchJson('/jsapi/test/visits', mine);
  await fetchJson('/console/session', { ...mine, body: { player: server.players[0]?.login } });

  const again = await fetchJson('/jsapi/test/visits', mine);
  expect(again.body).toEqual({ data: { visits: 2 }, meta: { _xsrf: expect.any(String), sid: mine['X-Sid'] } });

  const start = async (headers = {}) => (await fetchJson('/jsapi/init_data', headers)).body.data.init_data;
  expect((await start(mine)).user.email).toBe(server.players[0]?.login);
  expect((await start()).user).toBe(undefined);
});

it('simulates delayed, failed and lost responses', async () => {
  const mine = await startSession();
  server.faults.add({ path: '/jsapi/test', status: 500, times: 1 });
  expect((await fetchJson('/jsapi/test/visits')).status).toBe(500);
  expect((await fetchJson('/jsapi/test/visits')).status).toBe(200);

  const mend = server.faults.add({ path: '/jsapi/test', delay: 400 });
  const late = fetchJson('/jsapi/test/visits');
  await expect(Promise.race([late, soon(200)])).resolves.toMatch('nothing');
  expect((await late).status).toBe(200);
  mend();

  const { visits } = (await fetchJson('/jsapi/test/visits', mine)).body.data;
  for (const isDone of [true, false]) {
    server.faults.add({ path: '/jsapi/test', status: 0, isDone, times: 1 });
    await expect(fetchJson('/jsapi/test/visits', mine)).rejects.toThrow();
  }
  server.faults.add({ path: '/jsapi/test', status: 502, isDone: true, times: 1 });
  expect((await fetchJson('/jsapi/test/visits', mine)).status).toBe(502);
  expect((await fetchJson('/jsapi/test/visits', mine)).body.data).toEqual({ visits: visits + 3 });
});

it('can write ids as numbers, which it only accepts as numbers, except in a path', async () => {
  const own = await startServer({
    jsonStyle: 'numeric',
    extra: [
      ({ get, post }) => {
        get('/jsapi/test/parcel', () => ({ _id: 'blue', weight: 7 }));
        get('/jsapi/test/parcel/:id', ({ params }) => params);
        post('/jsapi/test/parcel', ({ body }) => body);
      },
    ],
  });
  const path = `${own.address}/jsapi/test/parcel`;
  const read = async (answer: Promise<Response>) => ((await (await answer).json()) as Data).data;
  const { _id, weight } = await read(fetch(path));
  const isFound = async (parcel: unknown) => {
    const headers = { 'Content-Type': 'application/json' };
    const { parcel_id } = await read(
      fetch(path, { method: 'POST', headers, body: JSON.stringify({ parcel_id: parcel }) }),
    );
    return parcel_id === _id;
  };
  expect([typeof _id, weight]).toEqual(['number', 7]);
  expect([await isFound(_id), await isFound(String(_id))]).toEqual([true, false]);
  expect(await read(fetch(`${path}/${_id}`))).toEqual({ id: _id });
  await own.close();
});

it('returns an error for unknown API paths', async () => {
  expect(await fetchJson('/jsapi/nowhere')).toEqual({
    status: 404,
    body: { error: 'Nothing answers GET /jsapi/nowhere' },
  });
});

it('closes open connections at once, and can restart on the same port', async () => {
  server.faults.add({ path: '/jsapi/test', delay: Infinity });
  const hanging = fetchJson('/jsapi/test/visits').catch(() => 'cut');
  const socket = io(server.address, { path: '/stream', transports: ['websocket'], reconnectionDelay: 50 });
  await new Promise<void>((resolve) => socket.once('connect', resolve));

  const port = Number(new URL(server.address).port);
  await expect(Promise.race([server.close(), soon(1_000)])).resolves.toBe(undefined);
  await expect(hanging).resolves.toBe('cut');

  server = await startServer({ port });
  await new Promise<void>((resolve) => socket.once('connect', resolve));
  const balance = new Promise((resolve) => socket.once('balance', resolve));
  server.emit('balance', { balance: 5 });
  await expect(balance).resolves.toEqual({ balance: 5 });
  socket.close();
});

it('returns from a social network to the installed app or to the browser', async () => {
  const backTo = async (query: string) =>
    /href="(.*?)sid=/.exec(await (await fetch(`${server.address}/login/social/google${query}`)).text())?.[1];
  expect(await backTo('?app=velmora')).toBe('velmora://app/?');
  expect(await backTo('')).toBe('/?');
});

it('rejects sports bets while the player’s play is paused', async () => {
  const mine = await startSession();
  const [player] = server.players;
  await fetchJson('/console/session', { ...mine, body: { player: player?.login } });
  const { game_session: token } = (await fetchJson('/jsapi/start/sbtech/', mine)).body.data;
  const bet = async () => {
    const body = new URLSearchParams({ token, bets: '[2]' });
    return (await fetch(`${server.outsideAddress}/sport/bets`, { method: 'POST', body })).json();
  };
  const { balance } = player?.record ?? {};
  await fetchJson('/jsapi/user/profile/update_casino_limits', { ...mine, body: { key: 'pause_my_play', value: true } });
  expect(await bet()).toEqual({ error: 'Your play is paused' });
  expect(player?.record.balance).toBe(balance);
});

describe('the app’s page', () => {
  const build = mkdtempSync(join(tmpdir(), 'velmora-'));
  beforeAll(() => writeFileSync(join(build, 'index.html'), '<head></head>The app'));
  afterAll(() => rmSync(build, { recursive: true }));

  it.each([
    ['redirects to the console on this machine', {}, true],
    ['doesn’t redirect other devices, which can’t use the console', { Host: '192.168.0.7:4100' }, false],
  ])('%s', async (_, headers, isLed) => {
    const own = await startServer({ build });
    for (const path of ['/', '/casino/', '/account/promo/shop']) {
      // Unlike `fetch`, this doesn't accept compressed responses.
      const { statusCode, body } = await request(own.address + path, { headers });
      const page = await body.text();
      expect([statusCode, page.includes('The app'), page.includes('/console/')]).toEqual([200, true, isLed]);
    }
    await own.close();
  });
});

describe('console', () => {
  it('can send every event that the app handles', async () => {
    const { situations } = (await fetchJson('/console/state')).body;
    const events = situations.flatMap(({ event = [] }: Data) => event);
    expect(Object.keys(eventActionMap).filter((event) => !events.includes(event))).toEqual([]);
  });

  it('rejects requests from other origins', async () => {
    const response = await fetchJson('/console/session', {
      Origin: 'https://elsewhere.example',
      body: { language: 'de' },
    });
    expect(response.status).toBe(403);
  });
});

it('has an image for every table, slide and promotion, and for all games but one', async () => {
  const { casino } = (await fetchJson('/jsapi/games/get_by_section', { body: { section: 'casino', limit: 1_000 } }))
    .body.data;
  const { games } = (await fetchJson('/jsapi/games/get_live_dealers')).body.data;
  const { promo } = (await fetchJson('/jsapi/v2/promo/get/slider')).body.data;
  const lobbies = await Promise.all(['casino', 'livedealers'].map((lobby) => fetchJson(`/jsapi/${lobby}/all-promo`)));
  const promotions = lobbies.flatMap(({ body }) => [...body.data.row_0, ...body.data.row_1]);
  const files = [
    ...[...casino.all, ...games].map((game: Data) => game.game_vertical_image),
    ...promo.map((slide: Data) => slide.image_uploaded.en),
    ...promotions.flatMap((one) => one.image_icon_id?.en ?? one.widget_image ?? []),
  ];
  const load = async (file: string) => {
    const response = await fetch(`${server.address}/media/n_thumbs/384x448/${file}`);
    await response.arrayBuffer();
    return response.ok ? [] : [file];
  };
  expect((await Promise.all(files.map(load))).flat()).toEqual(['']);
});
