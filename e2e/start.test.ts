/*
 * Checks how the app starts: which mirror it chooses, what it shows while loading or without a
 * valid mirror, how it copes with failed scripts and old browsers, and which language it opens in.
 * It also limits the size of the first scripts and restarts the server under a running app.
 * Faults, routes and init scripts have to be in place before the page opens, because the app
 * chooses its mirror during the load. Many checks read the paths that the phone has recorded.
 */
import { startServer } from '@demo/server';
import type { Route } from 'playwright-core';
import { crashReports, measureScripts, SCRIPT_LIMIT } from '../scripts/firstPage';
import { startPhone } from './phone';

const phone = startPhone();

/**
 * The first mirror is the server's root, the others have a prefix, so the list runs from
 * “/signature/” to “/mirror-5/signature/”.
 */
const probes = ['/signature/', ...[2, 3, 4, 5].map((mirror) => `/mirror-${mirror}/signature/`)];

it('uses the first mirror with a valid signature for all requests', async () => {
  // Spoils the first four mirrors in three different ways, so that the fifth is the first valid
  // one.
  Object.assign(phone.server.faults.mirrors, { 1: 'silent', 2: 'refusing', 3: 'wrong', 4: 'refusing' });
  // Divides all timeouts by ten, since the app waits 15 seconds for each mirror.
  await phone.page.addInitScript(() => {
    // Keeps the native function, because the replacement would otherwise call itself. A wait of
    // 15,000 ms becomes 1,500 ms.
    const timeout = AbortSignal.timeout.bind(AbortSignal);
    AbortSignal.timeout = (time) => timeout(time / 10);
  });
  await phone.open();
  await phone.page.getByText('Menu').waitFor();

  const paths = phone.requestedPaths.filter((path) => /signature|translations|jsapi/.test(path));
  // Compares the order, too: all five probes come before the first request for translations or
  // data. Whatever follows them must go to the fifth mirror.
  expect(paths.slice(0, 5)).toEqual(probes);
  expect(paths).toContain('/mirror-5/static/translations/en/messages.json');
  expect(paths.slice(5).filter((path) => !path.startsWith('/mirror-5/'))).toEqual([]);
});

it('shows a message and sends no further requests if no mirror has a valid signature', async () => {
  Object.assign(phone.server.faults.mirrors, { 1: 'wrong', 2: 'wrong', 3: 'wrong', 4: 'wrong', 5: 'wrong' });
  await phone.open();
  const alert = phone.page.getByRole('alertdialog');
  await alert.waitFor();

  expect((await alert.innerText()).split(/\n+/)).toEqual([
    'Hello There!',
    'We are so sorry but we do not allow visitors from your country.',
    'Close',
  ]);
  // The app's files may be preloaded, but don't run.
  const paths = phone.requestedPaths.filter((path) => path !== '/' && !path.startsWith('/_expo/'));
  // Sets ignore order and repetition, so a path may be requested twice, but an additional path
  // fails the test.
  expect(new Set(paths)).toEqual(new Set([...probes, '/ping']));

  await alert.getByRole('button').click();
  await phone.page.waitForURL('about:blank');
});

it('repeats the choice if the network was silent meanwhile', async () => {
  const { page, server } = phone;
  server.faults.mirrors = { 1: 'wrong', 2: 'wrong', 3: 'wrong', 4: 'wrong', 5: 'wrong' };
  const isChoiceOver = page.waitForResponse('**/mirror-5/signature/*');
  // Holds the ping back until the last mirror has failed, then repairs all mirrors. The first
  // choice thus finds nothing, and the page can open only if the app chooses again after the ping.
  await page.route('**/ping', async (route) => {
    await isChoiceOver;
    server.faults.mirrors = {};
    await route.continue();
  });
  await phone.open();
  await page.getByText('Menu').waitFor();
});

it('shows a launch screen until the first page is there', async () => {
  const { page } = phone;
  const launchScreen = page.locator('#splash');
  // Lets a request continue only once the launch screen is visible. Without a launch screen the
  // request would hang and the test would time out.
  const showFirst = async (route: Route) => {
    await launchScreen.waitFor();
    await route.continue();
  };
  await page.route('**/index-*.js', showFirst, { times: 1 });
  await page.route('**/jsapi/init_data*', showFirst, { times: 1 });
  // The first page doesn't wait for the video.
  await page.route('**/splashscreen*', () => {});
  await phone.open();
  await page.getByText('Menu').tap();
  await launchScreen.waitFor({ state: 'detached' });
});

it('reloads the page if one of its first scripts fails to load, but not for a blocked script of others', async () => {
  const { page } = phone;
  let loads = 0;
  page.on('load', () => (loads += 1));
  // Adds the foreign script to the document itself, so that it is blocked again after the reload.
  // If its failure also caused reloads, the count would exceed two.
  await page.route(`${phone.server.address}/`, async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace('</body>', '<script defer src="/blocked.js"></script></body>');
    await route.fulfill({ response, body });
  });
  await page.route('**/blocked.js', (route) => route.abort());
  // Fails once, so the reloaded page gets the script and can start.
  await page.route('**/__common-*.js', (route) => route.abort(), { times: 1 });
  await phone.open();
  await page.getByText('Menu').waitFor();
  // Leaves time for an unwanted third load, which the count would otherwise miss. The two expected
  // ones are the first load and its single repetition.
  await page.waitForTimeout(6_000);
  expect(loads).toBe(2);
});

it('works without what the oldest browsers named in the README lack', async () => {
  // Runs before the app's own scripts, which therefore find these functions missing from the
  // beginning.
  await phone.page.addInitScript(() => {
    for (const name of ['with', 'toReversed', 'toSorted', 'toSpliced']) Reflect.deleteProperty(Array.prototype, name);
    for (const name of ['timeout', 'any']) Reflect.deleteProperty(AbortSignal, name);
    Reflect.deleteProperty(globalThis, 'structuredClone');
    Reflect.deleteProperty(Object, 'groupBy');
    Reflect.deleteProperty(Promise, 'withResolvers');
  });
  await phone.open();
  await phone.page.getByText('Log in').tap();
  await phone.page.getByPlaceholder('Password').waitFor();
});

it('opens the links of advertisements, with the menu', async () => {
  await phone.open('/Casino?trackingId=spring26');
  await phone.page.getByText('on your first deposit').waitFor();
  await phone.page.getByText('Menu').waitFor();
});

it('limits the size of the scripts before the first page, for visitors and players', async () => {
  const server = await startServer({ build: process.env.BUILD, extra: [crashReports] });
  const visitor = await measureScripts(phone.page, server.address);
  // Requests made through the page share its cookies, so the second measurement loads the same
  // address as a player. The visitor has to be measured first.
  await phone.page.request.post(`${server.address}/console/session`, { data: { player: server.players[0]?.login } });
  const player = await measureScripts(phone.page, server.address);
  // Closes the server before the comparisons, since a failing one would skip everything after it.
  await server.close();
  expect(visitor).toBeLessThan(SCRIPT_LIMIT);
  expect(player).toBeLessThan(SCRIPT_LIMIT);
});

it('opens "/de" in German, and switches to Spanish', async () => {
  const { page } = phone;
  await phone.open('/de');
  await page.getByText('auf deine erste Einzahlung').waitFor();

  await page.getByText('Menü').tap();
  await page.getByText('Sprache').tap();
  await page.getByRole('radio', { name: 'Deutsch', checked: true }).waitFor();
  await page.getByText('Español').tap();
  await page.getByText('en tu primer depósito').waitFor();
  await page.getByText('Menú').waitFor();
});

it('reconnects and rejoins its realtime rooms after a restart of the server', async () => {
  const received: string[] = [];
  // Listens from before the first load, and to each socket the page opens, so the connection after
  // the restart is recorded as well.
  phone.page.on('websocket', (socket) => socket.on('framereceived', ({ payload }) => received.push(String(payload))));
  await phone.signIn();
  await phone.open();
  await phone.waitForRealtime();

  await phone.restartServer();
  // The new server has no sessions. Without one, the app would soon sign the player out.
  await phone.signIn();
  // The message below goes only to members of the room, so the app has to be back in it before the
  // server sends.
  await phone.waitForRealtime();
  // The amount is in cents: 98,765 appears as 987.65.
  phone.server.emit('balance', { currency: 'EUR', balance: 98_765 }, { room: 'exchange_rates' });

  await phone.page.getByText('987.65').waitFor();
  // One message means that the app rejoined the room and doesn't receive its messages twice.
  expect(received.filter((message) => message.includes('"balance"'))).toHaveLength(1);
});
