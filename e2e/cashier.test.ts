/*
 * Tests payments in the cashier, a page that the app embeds as an iframe, from deposits and
 * withdrawals to cancelled payouts, lost responses and failed loads. `cashier` looks inside the
 * frame and `button` in the app around it, while `cash` reads the player's record straight from
 * the server. Tests therefore compare what the page shows with what the server has booked.
 * `withdraw` and `payInAndOut` are shared flows: the first opens the cashier itself, the second
 * needs it open. The server counts in hundredths, so €50 typed or tapped is 5,000 in an
 * expectation.
 */
import type { Route } from 'playwright-core';
import { pressTwice, startPhone, until } from './phone';

const phone = startPhone();
const { waitForText } = phone;

/**
 * Takes whatever iframe the page holds, which on a game page is the game. With two iframes on the
 * page, a narrower selector is needed, since Playwright accepts only one match.
 */
const cashier = () => phone.page.frameLocator('iframe');
const button = (name: string | RegExp) => phone.page.getByRole('button', { name, exact: typeof name === 'string' });
/**
 * Looked up at each call, so it gives the current record. Without a player, `cash` becomes `NaN`,
 * which equals no expected amount.
 */
const wallet = () => phone.server.players[0]?.record ?? {};
/** The balance without bonus money, in cents. */
const cash = (): number => wallet().balance - wallet().bonusbalance;
/**
 * For example, 123456 becomes "1,234.56", and 5000 becomes "50.00".
 */
const money = (hundredths: number) =>
  (hundredths / 100).toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

/** Waits until the server has this balance and the header shows it. */
async function expectCash(hundredths: number) {
  // Compares the money without the bonus, but then looks for the full balance, since that is what
  // the header shows.
  await until(() => cash() === hundredths);
  await phone.page.getByText(money(wallet().balance), { exact: true }).first().waitFor();
}

/**
 * Types `amount` in whole units, so '100' takes 10,000 from the balance. Pass `losesBonus` while
 * the player still has a bonus, as the app then asks to remove it. `isFree` selects the message to
 * wait for: with a fee, the payout is not confirmed yet when this returns.
 */
async function withdraw(amount: string, { losesBonus = false, isFree = true } = {}) {
  await phone.open('/account/cashier');
  await phone.tapInFrame(cashier().getByRole('tab', { name: 'Withdraw' }));
  // The hint above the page shifts it when it appears.
  await waitForText('Payout Rules');
  if (losesBonus) await button('Remove bonus').tap();
  await cashier().getByRole('textbox').fill(amount);
  await phone.tapInFrame(cashier().getByRole('button', { name: /^Withdraw €/ }));
  await cashier()
    .getByText(isFree ? 'Your withdrawal is on its way' : 'This withdrawal costs a fee')
    .waitFor();
}

it('deposits with a bonus, plays, withdraws, cancels the payout and withdraws again', async () => {
  await phone.signIn();
  await phone.open('/account/cashier');
  await payInAndOut();
});

/** Starts on the open cashier. */
async function payInAndOut() {
  const { page } = phone;
  // Later amounts are relative to this, so the flow works with whatever balance the player starts
  // with.
  const start = cash();
  await button(/Select Bonus/).tap();
  await page.getByRole('checkbox').first().tap();
  await button('Ok').tap();
  await phone.tapInFrame(cashier().getByRole('button', { name: '€50', exact: true }));
  await waitForText('Your bonus:');
  await phone.tapInFrame(cashier().getByRole('button', { name: 'Deposit €50' }));
  // The second press must not pay again: the balance below has to grow by 5,000, not by 10,000.
  await pressTwice(cashier().getByRole('button', { name: 'Confirm the payment' }));
  await cashier().getByText('Your deposit has arrived').waitFor();
  await waitForText('topped up by €50.00');
  expect(cash()).toBe(start + 5_000);

  await phone.open('/game/neon-ronin');
  // Listens before the tap, or a quick answer could be missed. The method and the path single out
  // the round among the game's other requests.
  const round = page.waitForResponse((answer) => answer.request().method() === 'POST' && /\/play\//.test(answer.url()));
  await phone.tapInFrame(cashier().getByRole('button', { name: 'SPIN' }));
  await round;
  // The round may win or lose, so the balance after it becomes the new base for the payouts.
  const afterPlay = cash();

  await withdraw('100', { losesBonus: true });
  await expectCash(afterPlay - 10_000);
  await phone.open('/account/cashier/transactionshistory');
  await waitForText('€100.00');
  await waitForText('€50.00');

  await pressTwice(button('Cancel payout'));
  await waitForText('Payout has been canceled');
  await expectCash(afterPlay);
  await button('Cancel payout').waitFor({ state: 'detached' });
  // Both presses together may send just one request, or a payout could be cancelled twice.
  expect(phone.countRequests('/jsapi/cash/cancel_payout')).toBe(1);

  // The first withdrawal has already removed the bonus, and cancelling it doesn't bring the bonus
  // back, so there is nothing to remove this time.
  await withdraw('100');
  await expectCash(afterPlay - 10_000);
  await phone.open('/account/cashier/payouts');
  await button('Cancel payout').waitFor();
}

it('shows the form in the currency of another wallet after "back" from the result of a payment', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open('/account/cashier');
  const amount = cashier().getByRole('button', { name: '€50', exact: true });
  await phone.tapInFrame(amount);
  await phone.tapInFrame(cashier().getByRole('button', { name: 'Deposit €50' }));
  await cashier().getByRole('button', { name: 'Confirm the payment' }).tap();
  await cashier().getByText('Your deposit has arrived').waitFor();
  await waitForText('A free bonus is available');
  // The first "back" closes this modal.
  await until(async () => {
    // Goes back step by step until the form is visible, with half a second for each step to take
    // effect. This way the test needn't know how many entries lie between the result and the form.
    await page.evaluate(() => history.back());
    await page.waitForTimeout(500);
    return amount.isVisible();
  });
  await button('Currency: EUR').tap();
  await page.getByText('USDT', { exact: true }).tap();
  await cashier().getByText('USDT', { exact: true }).waitFor();
});

it('shows the form after a payment that returns to any page of the app, instead of a second app', async () => {
  const { page, server } = phone;
  await phone.signIn();
  await phone.open('/account/cashier');
  await button(/Select Bonus/).waitFor();
  await phone.tapInFrame(cashier().getByRole('button', { name: '€50', exact: true }));
  await phone.tapInFrame(cashier().getByRole('button', { name: 'Deposit €50' }));
  await cashier().getByRole('button', { name: 'Confirm the payment' }).waitFor();
  // It would cover the bank's buttons.
  await button(/Select Bonus/).waitFor({ state: 'hidden' });
  // Frame 0 is the page itself, so 1 is the cashier, which is sent to a page of the app as a bank
  // would do on return. The navigation may be cut short when the app reacts, and that error is
  // ignored. If the app had loaded a second time within the frame, the €50 button would not be
  // found there.
  await page
    .frames()[1]
    ?.goto(`${server.address}/live-casino?status=ok`)
    .catch(() => {});
  await phone.tapInFrame(cashier().getByRole('button', { name: '€50', exact: true }));
  await button(/Select Bonus/).waitFor();
});

it('keeps a payment at a bank while the server confirms the e-mail address late', async () => {
  const { page, server } = phone;
  // `Object.assign` changes the server's own record and returns it, so the new flag and the
  // address come from the same player.
  const { email } = Object.assign(wallet(), { can_change_email: true });
  server.mailbox.sendCode(email, 'Your confirmation code', 6);
  // Resolves with the route but doesn't answer it, so the confirmation hangs until
  // `request.continue()` below, when the payment page is already open.
  const code = new Promise<Route>((resolve) => page.route('**/confirm_reg_digit_code', resolve));
  await phone.signIn();
  await phone.open('/casino?should_confirm_email=True&confirm_by_code=True');
  await page.getByLabel(/^Code 1 \//).tap();
  await page.keyboard.type(server.mailbox.codeOf(email) ?? '');
  const request = await code;
  await button('Cancel').tap();

  await button('Deposit').first().tap();
  await phone.tapInFrame(cashier().getByRole('button', { name: '€100', exact: true }));
  await phone.tapInFrame(cashier().getByRole('button', { name: 'Deposit €100' }));
  const payment = cashier().getByRole('button', { name: 'Confirm the payment' });
  await payment.waitFor();
  await request.continue();
  await waitForText('Your Email has been confirmed!');
  // Succeeds only if the late confirmation has left the frame at the bank's page.
  await phone.tapInFrame(payment);
  await cashier().getByText('Your deposit has arrived').waitFor();
});

it('warns of lost bonuses before a withdrawal beside a game, where the app shows no hints', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open('/game-iframe/neon-ronin');
  // Until the game page has loaded, the header has another button of this name.
  await page.locator('iframe').waitFor();
  await button('Deposit').tap();
  await page.getByRole('tab', { name: 'Deposit' }).tap();
  // The game has an iframe too, so the cashier's is told apart by its address.
  const frame = page.frameLocator('iframe[src*="/cashier/"]');
  await frame.getByRole('tab', { name: 'Withdraw' }).tap();
  await frame.getByText('these bonuses will be removed: Weekend reload').waitFor();
});

it('asks before charging a commission for a payout, and returns the money if the player cancels', async () => {
  await phone.signIn();
  const start = cash();
  await withdraw('100', { losesBonus: true });
  // This payout costs a fee, so it waits for the player's decision, who then cancels it. Only the
  // first €100 stay deducted, hence `start - 10_000` below.
  await withdraw('200', { isFree: false });
  await waitForText('Payout limit is exceeded');
  await button('Cancel payout').tap();
  await waitForText('Payout has been canceled');
  await expectCash(start - 10_000);
  await cashier()
    .getByText(`Available: €${money(start - 10_000)}`)
    .waitFor();
});

it.each([
  ['after the response', 0],
  ['before the response, because of an event', 2_000],
  ['because the first was cancelled on another phone', undefined],
])('cancels at most one payout on repeated taps, although the next one moves up %s', async (_, delay) => {
  const { page, server } = phone;
  await phone.signIn();
  await withdraw('100', { losesBonus: true });
  await withdraw('200', { isFree: false });
  await button('Confirm payout').tap();
  await cashier().getByText('Your withdrawal is on its way').waitFor();

  await phone.open('/account/cashier/payouts');
  await until(async () => (await button('Cancel payout').count()) === 2);
  // Remembers where the first button is. When its payout disappears, the next one moves up to this
  // place, and taps at fixed coordinates hit it without any of the checks that Playwright does for
  // a locator.
  const { x = 0, y = 0 } = (await button('Cancel payout').first().boundingBox()) ?? {};
  if (delay === undefined) {
    // Cancels through the API instead of the page, like another phone would. The page itself sends
    // no request in this case, hence the expected 0 at the end.
    const { data } = await (await page.request.get(`${server.address}/jsapi/cash/pending_payouts`)).json();
    const invoice_id = data.invoices[0]._id;
    await page.request.post(`${server.address}/jsapi/cash/cancel_payout`, { data: { invoice_id } });
  } else {
    server.faults.add({ path: '/jsapi/cash/cancel_payout', delay });
    await page.touchscreen.tap(x + 20, y + 5);
  }
  await until(async () => (await button('Cancel payout').count()) === 1);
  // Five taps 200 ms apart cover the first second after the next payout has moved up, in which an
  // impatient player may still be tapping.
  for (let tap = 0; tap < 5; tap++) {
    await page.touchscreen.tap(x + 20, y + 5);
    await page.waitForTimeout(200);
  }
  // Waits until the remaining button can be pressed again.
  await button('Cancel payout').tap({ trial: true });
  expect(phone.countRequests('/jsapi/cash/cancel_payout')).toBe(delay === undefined ? 0 : 1);
});

it('takes no press on the cashier page just after a panel has moved it down', async () => {
  await phone.signIn();
  await withdraw('100', { losesBonus: true });
  // Holds the list of payouts back for 3 s, so that its panel appears above the cashier page when
  // that has already loaded, and pushes it down.
  phone.server.faults.add({ path: '/jsapi/cash/pending_payouts', delay: 3_000 });
  await phone.open('/account/cashier');
  await cashier().getByRole('tab', { name: 'Withdraw' }).waitFor();
  const isReached = phone.page.evaluate(
    () =>
      new Promise<boolean>((resolve) => {
        const frame = document.querySelector('iframe') as Element;
        // Compares the position in each animation frame, since the guard may last too briefly to
        // be caught from outside the page. Once the top has moved, it asks which element lies 100
        // px below it, halfway across. Any other element than the iframe means that a press there
        // wouldn't reach the cashier.
        const { top: start } = frame.getBoundingClientRect();
        const check = () => {
          const { x, top, width } = frame.getBoundingClientRect();
          if (top === start) requestAnimationFrame(check);
          // React renders the guard after the browser has reported the new size.
          else setTimeout(() => resolve(document.elementFromPoint(x + width / 2, top + 100) === frame), 50);
        };
        check();
      }),
  );
  expect(await isReached).toBe(false);
  // The guard must be temporary: after it, the same page takes taps again.
  await phone.tapInFrame(cashier().getByRole('tab', { name: 'Withdraw' }));
});

it('finds out the outcome of a withdrawal whose response was lost', async () => {
  await phone.signIn();
  const start = cash();
  // The server carries the payout out, but the page gets no answer, once. The page still has to
  // report success, and the money must be deducted exactly once.
  phone.server.faults.add({ path: '/cashier/payout', status: 0, isDone: true, times: 1 });
  await withdraw('100', { losesBonus: true });
  await expectCash(start - 10_000);

  await phone.tapInFrame(cashier().getByRole('button', { name: 'Back to the cashier' }));
  // This time nothing is booked, so the balance stays at `start - 10_000` and the player is asked
  // to try again.
  phone.server.faults.add({ path: '/cashier/payout', status: 500, times: 1 });
  await cashier().getByRole('textbox').fill('50');
  await phone.tapInFrame(cashier().getByRole('button', { name: 'Withdraw €50' }));
  await cashier().getByText('Please try again').waitFor();
  await expectCash(start - 10_000);
});

it('parses amounts in the format of the language, and shows an error for others', async () => {
  const { page, server } = phone;
  await phone.signIn();
  const answer = await page.request.post(`${server.address}/jsapi/cash/url`, { data: {} });
  const { cash_url } = (await answer.json()).data;
  const read = async (lang: string, text: string) => {
    // Opens the cashier's address directly instead of within the app, so that only the language
    // differs between the cases.
    await page.goto(cash_url.replace('lang=en', `lang=${lang}`));
    await page.getByRole('textbox').fill(text);
    const pay = page.locator('#go');
    // An amount that can't be parsed leaves the button disabled, and then the text of the error is
    // returned instead.
    return (await pay.isEnabled()) ? pay.textContent() : page.getByRole('alert').textContent();
  };
  // The comma separates thousands in English and the point does so in German, so both of these
  // mean fifteen thousand.
  expect(await read('en', '15,000')).toBe('Deposit €15,000');
  expect(await read('de', '15.000')).toBe('Einzahlen €15.000');
  expect(await read('de', '1.500,50')).toBe('Einzahlen €1.500,50');
  // Some keyboards have no comma.
  expect(await read('de', '15.5')).toBe('Einzahlen €15,50');
  // In English the point starts the decimals, so this could mean 15 or a mistyped 15,000. It is
  // refused rather than guessed.
  expect(await read('en', '15.000')).toBe('Please write the amount like this: 1,234.00');
});

it('ignores messages from foreign frames, and works normally after a timeout and a retry', async () => {
  const { page } = phone;
  await phone.signIn();
  await page.clock.install();
  const pages = `${phone.server.outsideAddress}/cashier/**`;
  const message = JSON.stringify({
    action: '@cashier_iframe_init_success',
    action_info: { select_menu: 'deposit', height: 700 },
  });
  // Runs in a frame within the cashier's frame, so `top` and `parent.parent` are both the app. The
  // messages look like the cashier's own, but come from another window.
  const foreign = `<script>top.postMessage(${message}, '*'); parent.parent.postMessage({ contentLoad: 1 }, '*')</script>`;
  await page.route(pages, (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<iframe srcdoc="${foreign.replaceAll('"', '&quot;')}"></iframe>`,
    }),
  );
  await phone.open('/account/cashier');
  await page.locator('iframe').waitFor({ state: 'attached' });
  await page.clock.runFor(2_000);
  expect(phone.requestedPaths).not.toContain('/jsapi/check_cashier/speed/');
  // Had the app believed the message, the frame would have the announced height of 700.
  expect((await page.locator('iframe').boundingBox())?.height).toBe(0);

  await page.clock.runFor(10_000);
  // Lets the cashier load normally before the retry. The full flow then shows that nothing of the
  // failed attempt remains.
  await page.unroute(pages);
  await button('Try again').tap();
  await page.clock.runFor(1_000);
  await payInAndOut();
});

it('retries the page after it failed to load', async () => {
  const pages = `${phone.server.outsideAddress}/cashier/**`;
  await phone.signIn();
  await phone.page.route(pages, (route) => route.abort());
  await phone.open('/account/cashier');
  await button('Try again').waitFor();
  // Must come before the tap, or the retry would be aborted as well.
  await phone.page.unroute(pages);
  await button('Try again').tap();
  await cashier().getByRole('button', { name: '€50', exact: true }).waitFor();
});

it('receives messages from a page of the app’s origin that posts to its own window', async () => {
  const { page } = phone;
  await phone.signIn();
  await page.route('**/jsapi/init_data*', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    // Puts the cashier on the app's own origin, where the route below answers with a page that
    // posts to itself and not to its parent.
    json.data.init_data.cash_data.cash_url = '/own-cashier?';
    await route.fulfill({ response, json });
  });
  const message = { action: '@cashier_iframe_init_success', action_info: { select_menu: 'deposit' } };
  await page.route('**/own-cashier*', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<button>Pay here</button><script>postMessage(${JSON.stringify(message)}, '*')</script>`,
    }),
  );
  await phone.open('/account/cashier');
  await phone.tapInFrame(cashier().getByRole('button', { name: 'Pay here' }));
});

it('guides a new player through the selection of deposit bonuses', async () => {
  const { page, server } = phone;
  await phone.open('/login');
  await page.getByPlaceholder('Email').fill('pia@velmora.example');
  await page.getByPlaceholder('Password').fill('Velmora1');
  await button('Sign in').tap();
  await page.getByLabel(/^Code 1 \//).tap();
  await page.keyboard.type(server.mailbox.codeOf('+4915112345614') ?? '');

  await waitForText('Click here to select bonuses');
  await waitForText('Select cash bonuses here');
  const gift = (name: RegExp) => page.getByRole('checkbox', { name }).last();
  await gift(/100%/).tap();
  await waitForText(/^Select additional free spins/);
  // The selection isn't on the server yet, and must survive a refetch.
  const refetched = page.waitForResponse(/promo\/gifts\?/);
  server.emit('user_gifts_updated', { present_ids: [] });
  await refetched;
  await gift(/30/).tap();
  await button('Close').waitFor({ state: 'detached' });
  expect(await page.getByRole('checkbox', { checked: true }).count()).toBe(2);
  await button('Ok').tap();
  await waitForText('2 bonuses selected');
  // The choice reaches the server only after "Ok", with one request for each of the two bonuses.
  await until(() => phone.countRequests('/jsapi/cash/deposit_gift/set') === 2);
});

it('doesn’t cover the middle of the "Deposit" button on a small phone', async () => {
  await phone.page.setViewportSize({ width: 360, height: 740 });
  await phone.signIn();
  await phone.open('/account/cashier/deposit');
  const frame = cashier();
  await phone.tapInFrame(frame.getByText('€50', { exact: true }));
  await phone.scroll(-500);
  await phone.page.getByRole('button', { name: 'Select Bonus' }).waitFor({ state: 'hidden' });
  const box = await frame.getByRole('button', { name: 'Deposit €50' }).boundingBox();
  const { x = 0, y = 0, width = 0, height = 0 } = box ?? {};
  // Taps the coordinates, which hits whatever lies on top. A tap on the locator would check for
  // covering elements only within the frame, and miss those of the app.
  await phone.page.touchscreen.tap(x + width / 2, y + height / 2);
  await frame.getByText('Confirm the payment').waitFor();
});
