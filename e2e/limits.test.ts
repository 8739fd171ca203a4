/*
 * Tests the limits that players set for themselves: deposit limits, a pause from playing, reality
 * checks during a game, and self-exclusion. State is changed either through the page or directly
 * in the local server's record of the player, which allows a cool-off period to end without
 * waiting. The page's texts show the result, while request counts show that nothing was sent too
 * early or repeated. Some tests open a second page or browser context to act as another window or
 * device.
 */
import { startPhone, until } from './phone';

const phone = startPhone();
const { waitForText } = phone;

const LIMITS = '/jsapi/user/profile/update_casino_limits';

/**
 * `exact` concerns only names given as strings; a regular expression is matched as it is.
 */
const button = (name: string | RegExp) => phone.page.getByRole('button', { name, exact: true }).first();
/**
 * The record of the server's first player, which tests edit in place. Without a player it is an
 * empty object, so a test that goes on to its `casino_limits` fails.
 */
const record = () => phone.server.players[0]?.record ?? {};
/**
 * For checking that something does not happen, which leaves nothing to wait for.
 */
const pause = (ms: number) => phone.page.waitForTimeout(ms);

/**
 * Waits until the options have gone, since they could otherwise cover what the test uses next.
 */
async function selectPeriod(name: string) {
  await phone.page.getByRole('combobox').tap();
  await phone.page.getByRole('option', { name }).tap();
  await phone.page.getByRole('option').first().waitFor({ state: 'detached' });
}

describe('A deposit limit', () => {
  it('is set, raised, and confirmed after its cool-off period', async () => {
    await phone.signIn();
    await phone.open('/account/profile/limits');
    await phone.page.getByText('Deposit Limits').tap();
    await phone.page.getByLabel('Type amount').fill('0.5');
    await button('Save').tap();
    await waitForText('Please enter a valid value');
    // The page itself refuses the amount, before any request.
    expect(phone.countRequests(LIMITS)).toBe(0);
    await phone.page.getByLabel('Type amount').fill('150');
    await button('Save').tap();
    await waitForText('Limit has been saved');
    // The notice doesn't cover the button.
    await button('Back').tap({ trial: true });
    // Checked again because a trial tap waits until nothing covers the button. Had the notice gone
    // in the meantime, the tap would prove nothing.
    await waitForText('Limit has been saved');
    // `\s` also accepts a line break or a non-breaking space between the words.
    await waitForText(/monthly\slimit\s€150\.00/);

    await phone.page.getByLabel('Type amount').fill('300');
    await button('Save').tap();
    await waitForText('Confirm new limit in');
    // Accepts a countdown from 00:00:10 to 00:00:29, so the cool-off period on the local server is
    // far shorter than a minute.
    await waitForText(/^00:00:[12]\d$/);
    // The increase is only pending, and the lower limit stays in force until it is confirmed.
    await waitForText(/monthly\slimit\s€150\.00/);

    // Saving the current limit again drops the increase.
    await phone.page.getByLabel('Type amount').fill('150');
    await button('Save').tap();
    // Looks at the server's record, because the page shows a limit of €150.00 both before and
    // after this step. Only when the pending value has gone does the next saving start a new
    // increase.
    await until(() => !record().casino_limits.pending.cash_spend_limit);
    await phone.page.getByLabel('Type amount').fill('300');
    await button('Save').tap();
    await waitForText('Confirm new limit in');

    // Moves the end of the cool-off period into the past, so that opening the page confirms the
    // increase.
    record().casino_limits.pending.cash_spend_limit.due_date = '2020-01-01 00:00:00';
    await phone.open('/account/profile/limits/deposit-limits');
    await waitForText('Limit has been confirmed');
    await waitForText(/monthly\slimit\s€300\.00/);
  });

  it('is updated after a change on another device', async () => {
    await phone.signIn();
    await phone.open('/account/profile/limits');
    const entry = phone.page.getByText('Deposit Limits');
    await entry.waitFor();
    await phone.waitForRealtime();
    // Changes the record after the page has loaded, as another device would. The amount is in
    // cents: 15_000 is shown as €150.00.
    record().casino_limits.cash_spend_limit = { interval: 'monthly', amount: 15_000 };
    await entry.tap();
    await waitForText(/monthly\slimit\s€150\.00/);
  });

  it('isn’t confirmed if the server fails, until the player saves it', async () => {
    await phone.signIn();
    // Amounts are in cents, so the old limit is €50.00 and the pending one €900.00. As the due
    // date below has passed, the app tries to confirm the increase when the page opens.
    const old = { interval: 'daily', amount: 5_000 };
    const value = { interval: 'daily', amount: 90_000 };
    record().casino_limits.cash_spend_limit = old;
    record().casino_limits.pending = { cash_spend_limit: { value, due_date: '2020-01-01 00:00:00' } };
    const recover = phone.server.faults.add({ path: LIMITS, status: 500 });

    await phone.open('/account/profile/limits/deposit-limits');
    await waitForText('This did not go through');
    // Leaves time for an unwanted second attempt, which the count below would reveal.
    await pause(2500);
    expect(phone.countRequests(LIMITS)).toBe(1);
    await waitForText(/daily\slimit\s€50\.00/);

    recover();
    // No amount is typed here: saving is enough to confirm the pending limit.
    await button('Save').tap();
    await waitForText('Limit has been confirmed');
    await waitForText(/daily\slimit\s€900\.00/);
  });

  it('can be removed after a failed attempt', async () => {
    await phone.signIn();
    record().casino_limits.cash_spend_limit = { interval: 'monthly', amount: 15_000 };
    phone.server.faults.add({ path: LIMITS, status: 500, times: 1 });
    await phone.open('/account/profile/limits/deposit-limits');
    const remove = phone.page.getByText('remove limit');
    // Leaves unsaved values in the form, so that removing the limit is tried while the form
    // differs from what is saved. Only the first attempt meets the fault.
    await selectPeriod('Weekly');
    await phone.page.getByLabel('Type amount').fill('50');
    await remove.tap();
    await waitForText('This did not go through');
    await remove.tap();
    // Removing a limit loosens it, so it has to wait for confirmation just like an increase.
    await waitForText('Confirm new limit in');
  });

  it('isn’t removed by selecting another period after typing the amount', async () => {
    const { page } = phone;
    const field = page.getByLabel('Type amount');
    await phone.signIn();
    record().casino_limits.cash_spend_limit = { interval: 'daily', amount: 10_000 };
    await phone.open('/account/profile/limits/deposit-limits');
    await waitForText(/daily\slimit\s€100\.00/);
    await field.fill('50');
    // Selecting the period that is already set keeps the typed amount. Another period resets the
    // amount to 0 and disables "Save", so that the reset can't be sent as a new limit.
    await selectPeriod('Daily');
    expect(await field.inputValue()).toBe('50');
    await selectPeriod('Weekly');
    await until(async () => (await field.inputValue()) === '0');
    await page.getByRole('button', { name: 'Save', disabled: true }).waitFor();
  });

  it('resets the typed amount when the currency changes', async () => {
    const { page, server } = phone;
    const field = page.getByLabel('Type amount');
    await phone.signIn();
    await phone.open('/account/profile/limits/deposit-limits');
    await field.fill('50');
    // Pages of one context share their cookies, so this is the same player in a second window.
    const other = await page.context().newPage();
    await other.goto(`${server.address}/casino`);
    await other.getByRole('button', { name: 'Currency: EUR' }).tap();
    await other.getByRole('radio', { name: 'BTC' }).tap();
    await waitForText(/BTC\s/);
    await until(async () => (await field.inputValue()) === '0');

    // Disabled during the change, since the server may already use the new currency.
    await page.bringToFront();
    // Keeps the change pending for four seconds, long enough to see the disabled button. Its label
    // still names the old currency during that time.
    server.faults.add({ path: '/jsapi/user/set_currency', delay: 4_000 });
    await phone.open('/account/profile/balance');
    await page.getByRole('button', { name: 'Currency: BTC' }).tap();
    await page.getByRole('radio', { name: 'EUR' }).tap();
    await page.getByRole('button', { name: 'Currency: BTC', disabled: true }).waitFor();
  });
});

it('blocks open games while the player has paused playing', async () => {
  await phone.signIn();
  await phone.open('/game/neon-ronin');
  // Refers to the server's own object, so the edits here and below count at once, without opening
  // the game again.
  const limits = record().casino_limits;
  Object.assign(limits, { pause_my_play: true, pause_my_play_until_date: '2100-01-01 00:00:00' });
  const play = async () => {
    // Starts waiting before the tap, since a quick answer could otherwise be missed. `ok()` is
    // true only for a status from 200 to 299, so false means that the spin was refused.
    const answer = phone.page.waitForResponse((one) => one.request().method() === 'POST' && /\/play\//.test(one.url()));
    await phone.tapInFrame(phone.page.frameLocator('iframe').getByRole('button', { name: 'SPIN' }));
    return (await answer).ok();
  };
  await phone.waitForRealtime();
  expect(await play()).toBe(false);
  await waitForText(/you cannot play games or deposit right now/);

  limits.pause_my_play = false;
  expect(await play()).toBe(true);
});

describe('The reality check', () => {
  // Checks every three seconds.
  const playWithChecks = async () => {
    await phone.signIn();
    // The period is in minutes: 0.05 × 60 = 3 seconds.
    record().casino_limits.reality_check_period = 0.05;
    await phone.open('/game/neon-ronin');
  };
  const prompt = () => phone.page.getByRole('dialog').getByText('You have been playing for');

  it('interrupts the game repeatedly until the player leaves it', async () => {
    await playWithChecks();
    await prompt().waitFor();
    await button('Keep playing').tap();
    await prompt().waitFor({ state: 'detached' });
    // The second prompt shows that the period starts anew after an answer.
    await prompt().waitFor();
    await button('Take a break').tap();
    await phone.page.locator('iframe').waitFor({ state: 'detached' });
    // The back button doesn't reopen the game.
    await phone.page.evaluate(() => history.back());
    // Longer than the period of three seconds, so a check that is still running would open its
    // prompt by now.
    await pause(3500);
    expect(await prompt().count()).toBe(0);
  });

  it('stays open when an event redirects the player, and resumes the paused game once it is answered', async () => {
    await playWithChecks();
    await prompt().waitFor();
    phone.server.emit('go_to_verification');
    await waitForText('Payment Methods');
    await phone.page.locator('iframe').waitFor({ state: 'detached' });
    // Set up before the tap, so that the request can't slip through unnoticed.
    const answer = phone.page.waitForRequest(/reality_check\/resume/);
    await button('Keep playing').tap();
    // The page has already left the game, yet its session must still be named in the request to be
    // resumed.
    expect((await answer).postDataJSON().sessions).toHaveLength(1);
    await prompt().waitFor({ state: 'detached' });
  });

  it('stays open during a lost connection', async () => {
    await playWithChecks();
    await prompt().waitFor();
    await phone.page.context().setOffline(true);
    await waitForText('Offline');
    await phone.page.context().setOffline(false);
    await prompt().waitFor();
    // Another request would mean that a new check has opened.
    await phone.page.locator('iframe').waitFor();
    await pause(2000);
    expect(phone.countRequests('/jsapi/game/reality_check/stop')).toBe(1);
  });

  it('keeps interrupting the game even if the server fails', async () => {
    await playWithChecks();
    // The count itself serves as the condition: 0 keeps waiting, and the first launch of the game
    // ends the wait. Only then does the server begin to fail.
    await until(() => phone.countRequests('/jsapi/mobile_iframe_url/neon-ronin'));
    phone.server.faults.add({ path: '/jsapi/game/reality_check', status: 500 });
    // The first round shows that the prompt opens despite the fault, the second that the checks go
    // on after an answer.
    for (let check = 0; check < 2; check += 1) {
      await prompt().waitFor();
      await button('Keep playing').tap();
      await prompt().waitFor({ state: 'detached' });
    }
  });
});

describe('Self-exclusion', () => {
  // Stops at the password, before anything is sent. A test can therefore add a fault or try a
  // wrong password before `confirmWith` completes the exclusion.
  const exclude = async () => {
    await phone.signIn();
    await phone.open('/account/profile/limits/self-exclusion');
    await phone.page.getByText('6 months', { exact: true }).tap();
    await phone.page.getByRole('button', { name: 'Confirm', exact: true }).last().tap();
  };
  const confirmWith = async (password: string) => {
    await phone.page.getByPlaceholder('Password').fill(password);
    await button('OK').tap();
  };

  it.each([
    ['', () => {}],
    [
      ', even if the sign-out request fails',
      () => phone.server.faults.add({ path: '/jsapi/user/logout', status: 500 }),
    ],
  ])('prevents a sign-in after a restart%s', async (_, fail) => {
    await exclude();
    await confirmWith('wrong');
    await waitForText('Incorrect password');
    // A wrong password must stop the process before the limits are changed.
    expect(phone.countRequests(LIMITS)).toBe(0);
    fail();
    await confirmWith('Velmora1');
    // Waits for the attempt to sign out, whether or not it succeeds. Either way the page has to
    // show the visitor's view, and the server has to refuse the next sign-in.
    await until(() => phone.countRequests('/jsapi/user/logout'));
    await waitForText('Sign up');

    await phone.open('/login');
    await phone.page.getByPlaceholder('Email').fill('emma@velmora.example');
    await phone.page.getByPlaceholder('Password').fill('Velmora1');
    await phone.page.getByRole('button', { name: 'Sign In' }).last().tap();
    await waitForText('You have closed your account for a while');
  });

  it.each([
    ['', false],
    [' once it is online again', true],
  ])('closes the game on another device%s', async (_, isOffline) => {
    const { page, server } = phone;
    // A new context has cookies of its own, so it acts as a separate device and needs its own
    // sign-in.
    const context = await page.context().browser()?.newContext({ viewport: page.viewportSize() });
    const other = await context?.newPage();
    if (!context || !other) throw new Error('The second browser window is missing');
    // Requests made through a page share the cookies of its context, so the game opened next
    // belongs to this player.
    await other.request.post(`${server.address}/console/session`, { data: { player: 'emma@velmora.example' } });
    await other.goto(`${server.address}/game/neon-ronin`);
    await other.frameLocator('iframe').getByText('SPIN').waitFor();
    await phone.waitForRealtime();

    // In the second case, the other device is offline during the exclusion and can learn of it
    // only after reconnecting. In the first case this changes nothing.
    await context.setOffline(isOffline);
    await exclude();
    await confirmWith('Velmora1');
    await waitForText('Sign up');
    await context.setOffline(false);
    await other.locator('iframe').waitFor({ state: 'detached' });
    // Only visitors have this tab.
    await other.getByText('Log in').waitFor();
    await context.close();
  });

  it('shows an error if it fails, and lets the player try again', async () => {
    await exclude();
    // Affects a single request, and is added before the password is entered so that it hits the
    // exclusion itself.
    phone.server.faults.add({ path: LIMITS, status: 500, times: 1 });
    await confirmWith('Velmora1');
    await waitForText('This did not go through');
    await waitForText('Take a Break');
  });
});
