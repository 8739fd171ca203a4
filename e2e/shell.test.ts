import { startPhone, until } from './phone';

const phone = startPhone();

const openMenu = () => phone.page.getByText('Menu', { exact: true }).last().tap();
const menuItem = () => phone.page.getByRole('navigation').getByRole('button', { name: 'Lotteries' });
const menuIsGone = () => menuItem().waitFor({ state: 'detached' });

it('shows the header and menu of the other layout version', async () => {
  const { page, server } = phone;
  const signUp = page.getByRole('button', { name: 'Sign Up', exact: true });
  await phone.open();
  await openMenu();
  await menuItem().waitFor();
  expect([await signUp.count(), await page.getByText('Explore').count()]).toEqual([0, 0]);

  await page.request.post(`${server.address}/console/session`, { data: { layout: 'b2b_2' } });
  await page.reload();
  await signUp.tap();
  await page.getByRole('button', { name: 'Sign In', exact: true }).waitFor();
  await openMenu();
  await page.getByText('Explore').waitFor();
  await menuItem().tap();
  await menuIsGone();
  await signUp.waitFor();
});

it('closes only the menu by Escape and by a tap outside it', async () => {
  const { page } = phone;
  await phone.open('/language');
  const language = page.getByRole('radio', { name: 'Deutsch' });
  await language.waitFor();
  for (const close of [() => page.keyboard.press('Escape'), () => page.touchscreen.tap(195, 150)]) {
    await openMenu();
    await menuItem().waitFor();
    await close();
    await menuIsGone();
    await page.getByRole('radio', { name: 'English', checked: true }).waitFor();
  }
});

it('traps the focus in the open menu, and restores it afterwards', async () => {
  const { page } = phone;
  const focused = page.locator(':focus');
  await phone.open();
  await page.getByRole('tab', { name: 'Menu' }).press('Enter');
  await page.getByRole('navigation', { name: 'Menu' }).and(focused).waitFor();
  // Leaving the menu backwards returns to it.
  await page.keyboard.press('Shift+Tab');
  await page.getByRole('navigation').and(focused).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: 'Menu' }).and(focused).waitFor();
});

it('returns to the foot of a page from a page without footer links', async () => {
  const { page } = phone;
  await phone.open();
  const link = page.getByText('Contact Us');
  // The lobby grows while one scrolls, and the footer loads only nearby.
  await until(async () => {
    await phone.scroll(5_000);
    return link.isVisible();
  });
  // Scrolls to the link, as the press would.
  await link.tap({ trial: true });
  const before = await phone.scrollTop();
  await link.tap();
  await link.waitFor({ state: 'detached' });
  await page.goBack();
  await link.waitFor();
  await until(async () => (await phone.scrollTop()) === before);
});

it('switches the currency, and back if the server rejects it', async () => {
  const { page, server } = phone;
  const wallet = (currency: string) => page.getByRole('button', { name: `Currency: ${currency}` });
  await phone.signIn();
  await phone.open();
  await wallet('EUR').tap();
  await page.getByRole('radio', { name: 'USDT' }).tap();
  await wallet('USDT').waitFor();
  await page.getByRole('link', { name: '320.00' }).waitFor();

  const path = '/jsapi/user/set_currency/chosen';
  server.faults.add({ path, status: 500 });
  const rejected = page.waitForResponse(`**${path}`);
  await wallet('USDT').tap();
  await page.getByRole('radio', { name: 'BTC' }).tap();
  await rejected;
  await wallet('USDT').waitFor();
});

it('adds one currency, and makes it the active one', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open();
  await page.getByRole('button', { name: 'Currency: EUR' }).tap();
  await page.getByRole('button', { name: 'Add Currency' }).tap();
  const window = page.getByRole('dialog');
  await window.getByRole('checkbox', { checked: false }).first().tap();
  await window.getByRole('button', { name: 'Save' }).tap();
  await window.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: /^Currency: (?!EUR)/ }).waitFor();
});

it('asks for consent to new terms and to the privacy policy, and signs out players who decline', async () => {
  const { page, server } = phone;
  const record = server.players[0]?.record;
  Object.assign(record ?? {}, { terms_accepted: false, privacypolicy_accepted: false });
  await phone.signIn();
  await phone.open();
  const submit = page.getByRole('button', { name: 'Continue' });

  await page.getByRole('checkbox', { name: 'Terms and Conditions' }).tap();
  // The link isn't part of the checkbox, where screen readers would skip it. A tap beside it ticks the box.
  const agreement = page.getByRole('checkbox', { name: 'Data Protection' });
  expect(await agreement.getByText('Data Protection').count()).toBe(0);
  await page.getByText('I agree with Data Protection').tap({ position: { x: 8, y: 8 } });
  await page.getByRole('checkbox', { name: 'Data Protection', checked: true }).waitFor();
  server.faults.add({ path: '/jsapi/user/accept_terms', status: 500, times: 1 });
  await submit.tap();
  await phone.waitForText('This did not go through');
  // The boxes are still ticked.
  await submit.tap();
  await page.getByRole('checkbox', { name: 'I agree with Privacy Policy' }).waitFor();
  expect(record).toMatchObject({ terms_accepted: true, privacypolicy_accepted: false });

  await submit.tap();
  await page.getByRole('alert').getByText('Privacy Policy').waitFor();
  await page.getByText('Log in').waitFor();
  expect(record).toMatchObject({ privacypolicy_accepted: false });
});

it('doesn’t sign out a player who has accepted the new terms on another device', async () => {
  const { page, server } = phone;
  const record = server.players[0]?.record;
  Object.assign(record ?? {}, { terms_accepted: false });
  await phone.signIn();
  await phone.open();
  await page.getByRole('checkbox', { name: 'Terms and Conditions' }).waitFor();
  Object.assign(record ?? {}, { terms_accepted: true });
  await page.getByRole('button', { name: 'Continue' }).tap();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(phone.requestedPaths).not.toContain('/jsapi/user/logout');
});

it('shows new terms after a window about others was closed', async () => {
  const { page, server } = phone;
  const record = server.players[0]?.record;
  Object.assign(record ?? {}, { terms_accepted: true, privacypolicy_accepted: false });
  await phone.signIn();
  await phone.open();
  await page.getByRole('checkbox', { name: 'I agree with Privacy Policy' }).waitFor();
  await phone.waitForRealtime();
  Object.assign(record ?? {}, { privacypolicy_accepted: true });
  await page.getByRole('button', { name: 'Continue' }).tap();
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  Object.assign(record ?? {}, { terms_accepted: false });
  server.emit('terms_has_been_changed', {}, { player: server.players[0] });
  await phone.waitForText('We have made our terms easier to read');
});

it('covers a game until new terms are accepted, also while they load, after an error, and once closed', async () => {
  const { page, server } = phone;
  const path = '/jsapi/user/popup_accept_terms_settings';
  const changeTerms = () => {
    Object.assign(server.players[0]?.record ?? {}, { terms_accepted: false });
    server.emit('terms_has_been_changed', {}, { player: server.players[0] });
  };
  const agreement = page.getByRole('checkbox', { name: 'Terms and Conditions' });
  await phone.signIn();
  await phone.open('/game/neon-ronin');
  await phone.waitForRealtime();
  server.faults.add({ path, status: 500, times: 1 });
  changeTerms();
  await agreement.tap();
  await page.keyboard.press('Escape');
  await page.getByRole('checkbox', { name: 'Terms and Conditions', checked: false }).waitFor();
  expect(phone.countRequests(path)).toBe(2);

  server.faults.add({ path, delay: 1_000 });
  changeTerms();
  await page.getByRole('dialog').getByRole('progressbar').waitFor();
  await agreement.waitFor();
});

it('closes new terms that were accepted in another tab', async () => {
  const { page, server } = phone;
  Object.assign(server.players[0]?.record ?? {}, { terms_accepted: false });
  await phone.signIn();
  await phone.open();
  const other = await page.context().newPage();
  await other.goto(server.address);
  await page.getByRole('checkbox', { name: 'Terms and Conditions' }).waitFor();
  for (const name of ['Terms and Conditions', 'Data Protection']) {
    await other.getByRole('checkbox', { name }).tap({ position: { x: 8, y: 8 } });
  }
  await other.getByRole('button', { name: 'Continue' }).tap();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});

it('cancels the animations of a page that was left, which would keep its elements in memory', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open('/account/profile/security');
  await page.getByRole('switch').first().waitFor();
  const animations = await page.evaluateHandle(() => document.getAnimations());
  await page.getByText('Casino', { exact: true }).tap();
  await page.getByRole('switch').first().waitFor({ state: 'detached' });
  const states = await animations.evaluate((all) =>
    all.filter(({ effect }) => !(effect as KeyframeEffect).target?.isConnected).map(({ playState }) => playState),
  );
  expect(new Set(states)).toEqual(new Set(['idle']));
});

it('loads pages without layout shifts', async () => {
  const { page } = phone;
  await phone.signIn();
  const network = await page.context().newCDPSession(page);
  const conditions = { offline: false, latency: 150, downloadThroughput: -1, uploadThroughput: -1 };
  await network.send('Network.emulateNetworkConditions', conditions);
  await page.addInitScript(() => {
    const shifts = { sum: 0 };
    Object.assign(window, { shifts });
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries()) shifts.sum += (entry as PerformanceEntry & { value: number }).value;
    }).observe({ type: 'layout-shift', buffered: true });
  });

  const shiftsByPath: Record<string, number> = {};
  for (const [path, text] of [
    ['/termsandconditions', 'Who may play'],
    ['/games/contributions', 'Rebate:'],
    ['/account/promo/active-bonuses', 'Bonus history'],
    ['/casino-promo/lotteries', 'Friday Draw'],
  ] as const) {
    await phone.open(path);
    await phone.waitForText(text);
    shiftsByPath[path] = await page.evaluate(() => (window as unknown as { shifts: { sum: number } }).shifts.sum);
  }
  expect(Object.entries(shiftsByPath).filter(([, sum]) => sum > 0.1)).toEqual([]);
});
