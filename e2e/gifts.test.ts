/*
 * Checks how gifts are offered, activated and kept within reach of a tap. A gift comes up through
 * a deposit in the cashier's frame, an event from the local server, a prepared situation or the
 * promotions page. Tests that depend on events wait for the realtime connection first, as an event
 * sent earlier could be missed. Results are read from the page's texts and, where number or order
 * matters, from the requests made. Trial taps check that an element can be pressed without
 * pressing it.
 */
import { defaultTimeout, startPhone, until } from './phone';

const phone = startPhone();
const { waitForText } = phone;

const button = (name: string) => phone.page.getByRole('button', { name, exact: true });

it('offers the gifts earned by a deposit, shows their terms, and activates the selected one', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open('/account/cashier');
  const cashier = page.frameLocator('iframe');
  for (const name of ['€50', 'Deposit €50', 'Confirm the payment']) {
    await phone.tapInFrame(cashier.getByRole('button', { name, exact: true }));
  }

  await waitForText('A free bonus is available.');
  await page.getByRole('dialog').getByRole('button', { name: 'Information' }).first().tap();
  await waitForText('€50.00 - €199.99');
  await button('Activate').tap();
  await button('Ok').tap();
  await waitForText('Congratulations! You have activated the bonus');
  await button('Continue').tap();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // The whole path through "Activate", "Ok" and "Continue" may accept the gift only once.
  expect(phone.countRequests('/jsapi/user/promo/gifts/accept')).toBe(1);
});

it('keeps offering the gifts earned by a deposit if the connection drops while one is activated', async () => {
  const { page, server } = phone;
  await phone.signIn();
  await phone.open('/casino');
  await phone.waitForRealtime();
  await phone.triggerSituation('The player pays in 50 euros');
  await page.getByRole('dialog').getByRole('checkbox').first().tap();
  // The fault lasts until `reconnect` is called, so the first "Ok" fails and the second one
  // succeeds in the same dialog.
  const reconnect = server.faults.add({ path: '/jsapi/user/promo/gifts/accept', status: 0 });
  await button('Ok').tap();
  await waitForText('This did not go through, and nothing has changed. Please try again.');
  reconnect();
  await button('Ok').tap();
  await waitForText('Congratulations! You have activated the bonus');
});

it('accepts a new gift and starts its game, even if the server leads to the promotions meanwhile', async () => {
  const { page, server } = phone;
  await phone.signIn();
  await phone.open('/casino');
  await phone.waitForRealtime();
  server.emit('user_gifts_updated', { present_ids: ['gift-spins'] });

  await waitForText('We have a gift for you!');
  // Holds back the answer for a second, so that both events below arrive while the gift is still
  // being accepted.
  server.faults.add({ path: '/jsapi/user/promo/gifts/accept', delay: 1_000, times: 1 });
  await button('Play').tap();
  server.emit('user_gifts_updated', { present_ids: ['gift-trio'] });
  server.emit('user_freespin_present_activated', { redirect_promo: true });
  await page.frameLocator('iframe').locator('#spin:enabled').waitFor();
  const steps = ['/jsapi/user/promo/gifts/accept', '/jsapi/mobile_iframe_url/dragons-tithe'];
  // Keeps just these two paths in the order of their requests. Equality therefore proves that the
  // gift is accepted before the game is launched, and that neither request is repeated.
  expect(phone.requestedPaths.filter((path) => steps.includes(path))).toEqual(steps);
});

it('takes no press just after another gift has taken the place of one that is gone', async () => {
  const { page, server } = phone;
  await phone.signIn();
  await phone.open('/casino');
  await phone.waitForRealtime();
  server.emit('user_gifts_updated', { present_ids: ['gift-treat', 'gift-spins'] });
  // Waits until the first gift can be pressed, without activating it. Otherwise the check below
  // could run before any gift is shown, and would find no "Play" button to measure.
  await button('Activate').tap({ trial: true });

  /** Whether a tap would reach a button of the next gift, in the first frame without "Activate". */
  const isReached = page.evaluate(
    () =>
      new Promise<boolean>((resolve) => {
        // Looks once per frame. The evaluation is awaited only after the request below, so it is
        // already watching when the first gift disappears.
        const check = () => {
          const buttons = [...document.querySelectorAll('[role=dialog] [role=button]')];
          if (buttons.some(({ textContent }) => textContent === 'Activate')) {
            requestAnimationFrame(check);
            return;
          }
          const next = buttons.find(({ textContent }) => textContent === 'Play') as Element;
          const { x, y, width, height } = next.getBoundingClientRect();
          // Asks which element is on top at the button's centre: for x = 40 and width = 280, that
          // is at 180. A cover, or a button that ignores pointers, gives false.
          resolve(next.contains(document.elementFromPoint(x + width / 2, y + height / 2)));
        };
        check();
      }),
  );
  // The gift is activated on another phone.
  await page.request.post(`${server.address}/jsapi/user/promo/gifts/accept`, { data: { present: 'gift-treat' } });
  expect(await isReached).toBe(false);
  // The block is short: the same button can be pressed soon afterwards.
  await button('Play').tap({ trial: true });
});

it('keeps the buttons of a gift in reach below whole terms', async () => {
  await phone.page.setViewportSize({ width: 360, height: 640 });
  await phone.signIn('noah');
  await phone.open('/account/promo/promotions');
  await button('More: Welcome bonus').tap();
  // A tap by Playwright would first scroll to the button, even where players can't.
  await until(() =>
    button('Activate').evaluate((element) => {
      // For a point outside the visible page, `elementFromPoint` returns null and `contains(null)`
      // is false, so a button below the edge counts as out of reach.
      const { x, y, width, height } = element.getBoundingClientRect();
      return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    }),
  );
  // Here Playwright may scroll, as the link in the terms has to be reachable but not visible from
  // the start.
  await phone.page.getByRole('dialog').getByRole('link', { name: 'Game Contribution' }).tap({ trial: true });
});

it('confirms at once that the e-mail which a gift requires was sent', async () => {
  await phone.signIn('noah');
  await phone.open('/casino');
  await phone.waitForRealtime();
  await phone.triggerSituation('Confirm required');
  await phone.page.getByText('Please confirm your e-mail').tap();
  await phone.page.getByText('We have sent a confirmation link').waitFor({ timeout: defaultTimeout() / 4 });
});
