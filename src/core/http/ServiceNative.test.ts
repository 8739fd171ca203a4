import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setApiUrl } from '@/core/global/apiUrl';
import { G } from '@/core/global/G';
import { openUrl } from '@/platform/openUrl';
import { ServiceNative } from './ServiceNative';

jest.mock('@/platform/openUrl', () => ({ openUrl: jest.fn() }));

const requests: { method?: string; url?: string; headers: IncomingMessage['headers']; body: string }[] = [];
type Answer = { status?: number; headers?: Record<string, string>; body?: string };
const answers: Record<string, Answer | (() => Answer)> = {};

const server = createServer(async (request, response) => {
  let body = '';
  for await (const part of request) body += part;
  requests.push({ method: request.method, url: request.url, headers: request.headers, body });
  const planned = answers[request.url?.split('?')[0] ?? ''] ?? { body: '{}' };
  const answer = typeof planned === 'function' ? planned() : planned;
  if (answer.body === 'never') return;
  response.writeHead(answer.status ?? 200, { 'Content-Type': 'application/json', ...answer.headers });
  response.end(answer.body);
});

const json = (value: unknown) => ({ body: JSON.stringify(value) });
let address = '';
let service: ServiceNative;
let errors: jest.SpyInstance;

beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  setApiUrl(address);
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

beforeEach(() => {
  requests.length = 0;
  service = new ServiceNative();
  errors = jest.spyOn(console, 'error').mockImplementation(() => {});
});

afterEach(() => errors.mockRestore());

it('sends the newest CSRF token and, with `takeSid`, the newest session id', async () => {
  answers['/first'] = json({ meta: { _xsrf: 'token-1', sid: 'unwanted' } });
  answers['/sign-in'] = json({ meta: { _xsrf: 'token-2', sid: 'session' } });

  await service.getData('/first');
  await service.postData('/sign-in', { login: 'anna', _xsrf: 'stale' }, undefined, true);
  await service.getData('/last');

  const [first, signIn, last] = requests;
  expect(first?.headers).toMatchObject({ 'x-xsrftoken': '', referer: address, 'x-requested-with': 'XMLHttpRequest' });
  expect(JSON.parse(signIn?.body ?? '')).toEqual({ login: 'anna', _xsrf: 'token-1' });
  expect(signIn?.headers).toMatchObject({ 'x-xsrftoken': 'token-1' });
  expect(signIn?.headers).not.toHaveProperty('x-sid');
  expect(last?.headers).toMatchObject({ 'x-xsrftoken': 'token-2', 'x-sid': 'session' });
});

it('sends no session headers to other hosts', async () => {
  service.sid = 'session';
  service.xsrfToken = 'token';
  const other = address.replace('127.0.0.1', 'localhost');
  await service.getDataRaw(`${other}/footer.json`);
  await service.getData('/page', other);
  await service.getData('/page');
  expect(requests.map(({ headers }) => [headers['x-sid'], headers['x-xsrftoken']])).toEqual([
    [undefined, undefined],
    [undefined, undefined],
    ['session', 'token'],
  ]);
});

it('gives each POST an id of its own, by which the server can refuse a repeated one', async () => {
  for (const path of ['/buy', '/buy']) await service.postData(path);
  await service.getData('/list');
  const [first, second, load] = requests.map(({ headers }) => headers['x-request-id']);
  expect(first).toMatch(/\d/);
  expect(second).toMatch(/\d/);
  expect(second).not.toBe(first);
  expect(load).toBeUndefined();
});

it('returns responses with any status, but rejects error statuses without an error text', async () => {
  const errorBodies = [{ errors: ['no'] }, { data: { errors: { code: 'no' } } }, { data: { password_match: false } }];
  for (const body of [...errorBodies, { meta: { not_allowed: true } }]) {
    answers['/error'] = { status: 403, ...json(body) };
    await expect(service.getData('/error')).resolves.toEqual(body);
  }
  for (const body of [{}, { data: {} }, { data: { success: true } }, { errors: {} }, { error: 'at line 3' }, null]) {
    answers['/broken'] = { status: 500, ...json(body) };
    await expect(service.getData('/broken?code=secret')).rejects.toThrow(`GET ${address}/broken was answered with 500`);
  }
  answers['/missing'] = { status: 404, ...json({ data: 'Not found' }) };
  await expect(service.getData('/missing')).rejects.toThrow(`GET ${address}/missing was answered with 404`);
});

describe('after the server has refused the CSRF token', () => {
  const refused = { status: 403, headers: { 'Content-Type': 'text/html' }, body: 'XSRF' };
  const sent = () => requests.map(({ url, headers }) => `${url?.split('?')[0]} ${headers['x-xsrftoken']}`);
  const visitor = { data: {}, meta: { _xsrf: 'new', sid: 'new-session' } };

  beforeEach(() => {
    service.isVisitor = () => true;
    service.sid = 'expired';
    service.xsrfToken = 'old';
    answers['/jsapi/user/info'] = json(visitor);
    answers['/games'] = () => (service.xsrfToken === 'new' ? json({ data: { games: [1] } }) : refused);
  });
  afterEach(() => {
    G.LOGOUT_REQUESTS_BLOCKED = false;
  });

  it('sends a visitor’s requests once more, with one new token for all', async () => {
    const loads = [service.postData('/games'), service.postData('/games')];
    expect(await Promise.all(loads)).toEqual([{ data: { games: [1] } }, { data: { games: [1] } }]);
    expect(sent()).toEqual(['/games old', '/games old', '/jsapi/user/info old', '/games new', '/games new']);
    expect(new Set(requests.flatMap(({ headers }) => headers['x-request-id'] ?? [])).size).toBe(4);
    expect(service.sid).toBe('new-session');
  });

  it.each<[string, () => void]>([
    ['the app has a signed-in player', () => Object.assign(service, { isVisitor: () => false })],
    [
      'the session is now a player’s',
      () => Object.assign(answers, { '/jsapi/user/info': json({ ...visitor, data: { user: { _id: 1 } } }) }),
    ],
    ['the server can’t tell', () => Object.assign(answers, { '/jsapi/user/info': { status: 502, ...json(visitor) } })],
    [
      'the session has changed meanwhile',
      () => {
        answers['/jsapi/user/info'] = () => {
          service.sid = 'of-a-player';
          return json(visitor);
        };
      },
    ],
    [
      'the sign-in was cancelled meanwhile',
      () => {
        answers['/jsapi/user/info'] = () => {
          G.LOGOUT_REQUESTS_BLOCKED = true;
          return json(visitor);
        };
      },
    ],
  ])('repeats nothing if %s', async (_, prepare) => {
    prepare();
    await expect(service.postData('/games')).rejects.toThrow('403');
    expect(requests.filter(({ url }) => url === '/games')).toHaveLength(1);
  });
});

it('rejects responses that are not JSON', async () => {
  answers['/html'] = { headers: { 'Content-Type': 'text/html' }, body: '<html>' };
  answers['/moved'] = { status: 302, headers: { Location: '/elsewhere' }, body: '{}' };

  await expect(service.getData('/html')).rejects.toThrow();
  await expect(service.getData('/moved')).rejects.toThrow();
  expect(errors.mock.calls).toEqual([['response not json'], ['response not json']]);
  expect(requests.map(({ url }) => url)).not.toContain('/elsewhere');
});

describe('while the player signs out', () => {
  beforeEach(() => {
    G.LOGOUT_REQUESTS_BLOCKED = true;
  });

  afterEach(() => {
    G.LOGOUT_REQUESTS_BLOCKED = false;
  });

  it('delays all requests except the sign-out and raw ones', async () => {
    const held = service.getData('/held');
    await service.getData('/jsapi/user/logout?all=1');
    await service.getDataRaw(`${address}/raw`);
    expect(requests.map(({ url }) => url)).toEqual(['/jsapi/user/logout?all=1', '/raw']);

    G.LOGOUT_REQUESTS_BLOCKED = false;
    await held;
    expect(requests.at(-1)?.url).toBe('/held');
  });

  it('stops waiting after a hundred checks', async () => {
    jest.useFakeTimers();
    const wait = ServiceNative.awaitForBlockDown().then(() => 'over');
    await jest.advanceTimersByTimeAsync(98 * 200);
    expect(await Promise.race([wait, 'waiting'])).toBe('waiting');
    await jest.advanceTimersByTimeAsync(200);
    expect(await wait).toBe('over');
    jest.useRealTimers();
  });
});

it('never rejects raw requests', async () => {
  answers['/missing'] = { status: 404, ...json({ errors: ['no'] }) };
  answers['/moved'] = { status: 302, headers: { Location: '/elsewhere', 'Content-Type': 'text/html' } };
  answers['/broken'] = { body: '{' };
  answers['/silent'] = { body: 'never' };

  expect(await service.getDataRaw(`${address}/missing`)).toMatchObject({ status: 404, body: { errors: ['no'] } });
  expect(await service.getDataRaw(`${address}/moved`)).toMatchObject({ status: 302 });
  expect(openUrl).not.toHaveBeenCalled();
  expect(errors).not.toHaveBeenCalled();

  expect(await service.getDataRaw(`${address}/broken`)).toMatchObject({ status: 200, statusText: 'OK' });
  const silent = { status: 0, statusText: 'Crashed', url: `${address}/silent?token=secret`, headers: new Headers() };
  expect(await service.postDataRaw(silent.url, { data: [] }, 1000)).toEqual(silent);
  expect(requests.at(-1)?.body).toBe('{"data":[]}');
  expect(errors.mock.calls).toEqual([
    [`Request GET ${address}/broken error:`, expect.anything()],
    [`Request POST ${address}/silent error:`, expect.anything()],
  ]);
});

it('aborts an upload after five minutes without progress', async () => {
  const upload = Object.assign(new EventTarget(), {
    DONE: 4,
    readyState: 1,
    upload: new EventTarget(),
    open: () => upload.dispatchEvent(new Event('readystatechange')),
    setRequestHeader: () => {},
    send: () => {},
    abort: jest.fn(),
  });
  const { XMLHttpRequest } = globalThis;
  Object.assign(globalThis, {
    XMLHttpRequest: function Request() {
      return upload;
    },
  });
  jest.useFakeTimers();
  await service.postNative('/upload', new FormData());
  for (let minutes = 0; minutes < 12; minutes += 4) {
    jest.advanceTimersByTime(240_000);
    upload.upload.dispatchEvent(new Event('progress'));
  }
  expect(upload.abort).not.toHaveBeenCalled();
  jest.advanceTimersByTime(300_000);
  expect(upload.abort).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
  Object.assign(globalThis, { XMLHttpRequest });
});

it.each([
  ['/login/callback?to=a', '/login/callback?to=a&app=velmora'],
  ['https://bank.example/start', 'https://bank.example/start?app=velmora'],
])('opens %s in the browser, with the name of the app', async (path, opened) => {
  // The URL of a mirror can contain a path.
  setApiUrl(`${address}/mirror-2`);
  await service.redirectToUrl(path);
  expect(openUrl).toHaveBeenLastCalledWith(opened.startsWith('/') ? `${address}/mirror-2${opened}` : opened);
});
