import { startServer } from '@demo/server';
import { crashReports, measureScripts, SCRIPT_LIMIT } from '../scripts/firstPage';
import { startPhone } from './phone';

const phone = startPhone();

const probes = ['/signature/', ...[2, 3, 4, 5].map((mirror) => `/mirror-${mirror}/signature/`)];

it('starts on the first mirror that is ours, and stays there', async () => {
  Object.assign(phone.server.faults.mirrors, { 1: 'silent', 2: 'refusing', 3: 'wrong', 4: 'refusing' });
  // A silent mirror is given 15 seconds: here time limits are a tenth of that.
  await phone.page.addInitScript(() => {
    const limit = AbortSignal.timeout;
    AbortSignal.timeout = (time) => limit.call(AbortSignal, time / 10);
  });
  await phone.open();
  await phone.page.getByText('Menu').waitFor();

  const asked = phone.asked.filter((path) => /signature|translations|jsapi/.test(path));
  expect(asked.slice(0, 5)).toEqual(probes);
  expect(asked).toContain('/mirror-5/static/translations/en/messages.json');
  expect(asked.slice(5).filter((path) => !path.startsWith('/mirror-5/'))).toEqual([]);
});

it('turns the visitor away when no mirror is ours, and asks for nothing more', async () => {
  Object.assign(phone.server.faults.mirrors, { 1: 'wrong', 2: 'wrong', 3: 'wrong', 4: 'wrong', 5: 'wrong' });
  await phone.open();
  const alert = phone.page.getByRole('alertdialog');
  await alert.waitFor();

  expect((await alert.innerText()).split(/\n+/)).toEqual([
    'Hello There!',
    'We are so sorry but we do not allow visitors from your country.',
    'Close',
  ]);
  // The app's files may have come: they don't run.
  const asked = phone.asked.filter((path) => path !== '/' && !path.startsWith('/_expo/'));
  expect(new Set(asked)).toEqual(new Set([...probes, '/ping']));

  await alert.getByRole('button').click();
  await phone.page.waitForURL('about:blank');
});

it('loads little script before the first page, for players too', async () => {
  const server = await startServer({ build: process.env.BUILD, extra: [crashReports] });
  const visitor = await measureScripts(phone.page, server.address);
  await phone.page.request.post(`${server.address}/console/session`, { data: { player: server.players[0]?.login } });
  const player = await measureScripts(phone.page, server.address);
  await server.close();
  expect(visitor).toBeLessThan(SCRIPT_LIMIT);
  expect(player).toBeLessThan(SCRIPT_LIMIT);
});

it('opens "/de" in German, and changes to Spanish', async () => {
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

it('takes up the realtime channel and its rooms when the server is back', async () => {
  const heard: string[] = [];
  phone.page.on('websocket', (socket) => socket.on('framereceived', ({ payload }) => heard.push(String(payload))));
  await phone.signIn();
  await phone.open();
  await phone.hearing();

  await phone.restartServer();
  await phone.hearing();
  phone.server.emit('balance', { currency: 'EUR', balance: 98_765 }, { room: 'exchange_rates' });

  await phone.page.getByText('987.65').waitFor();
  expect(heard.filter((message) => message.includes('"balance"'))).toHaveLength(1);
});

it('stays where it is when the player asks for a refresh without a network', async () => {
  const { page } = phone;
  await phone.open();
  await phone.says('Menu');
  await page.context().setOffline(true);
  const refresh = page.getByRole('button', { name: 'Press to refresh' });
  const asked = page.waitForEvent('requestfailed', (request) => request.method() === 'HEAD');
  await refresh.tap();
  await asked;
  await refresh.and(page.locator(':not([aria-busy])')).waitFor();

  await page.context().setOffline(false);
  await phone.says('Menu');
});
