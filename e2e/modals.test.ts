/*
 * Checks which layer gets a tap, Escape or the back button when modals and drop-downs lie above
 * each other or open by themselves. Windows that open by themselves are triggered through the
 * local server, so a test first waits for the realtime connection. The last group pauses the
 * page's clock and taps at coordinates, because such a tap lands on whatever is at that place at
 * that moment, and the time between two taps is exact.
 */
import { middleOf, startPhone } from './phone';

const phone = startPhone();

const popup = { title: 'A seat is waiting for you', text: 'Your first hour is on the house.' };

it('closes layers one by one: first the modal on top, then the drop-down below it', async () => {
  const { page, server } = phone;
  const window = page.getByRole('dialog', { name: popup.title });
  const wallet = page.getByRole('radio', { name: 'USDT' });
  await phone.signIn();
  await phone.open();
  await page.getByRole('button', { name: 'Currency: EUR' }).tap();
  await wallet.waitFor();
  await phone.waitForRealtime();

  // Invalid pop-ups are ignored: one without content, and one with an object as title.
  server.emit('show_user_popup', {});
  server.emit('show_user_popup', { title: { text: popup.title } });
  server.emit('show_user_popup', popup);
  await window.getByText(popup.text).waitFor();

  // The modal can be pressed, and traps the focus.
  await window.getByText(popup.title).tap();
  for (let stop = 0; stop < 3; stop++) await page.keyboard.press('Tab');
  // Three presses of Tab may go round the modal's elements, but the focus must still be inside it.
  expect(await window.locator(':focus').count()).toBe(1);

  await page.keyboard.press('Escape');
  await window.waitFor({ state: 'detached' });
  // Escape has closed only the modal. The drop-down stays until the back button, which in turn
  // must not leave the page.
  await wallet.waitFor();
  await page.goBack();
  await wallet.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Currency: EUR' }).waitFor();
});

it('closes the country list by Escape in its search field, and returns the focus to its button', async () => {
  const { page } = phone;
  await phone.open('/registration');
  await page.getByText('With phone').tap();
  // Opens the list by keyboard, which puts the focus on the button first. That's where it has to
  // return at the end.
  await page.getByRole('button', { name: 'Country' }).press('Enter');
  await page.getByPlaceholder('Search').fill('Japan');
  await page.getByText('+81').waitFor();
  await page.keyboard.press('Escape');
  await page.getByPlaceholder('Search').waitFor({ state: 'detached' });
  await page.locator('[aria-label=Country]:focus').waitFor();
});

it('doesn’t scroll a modal whose text fits, even if it ends with a link', async () => {
  await phone.signIn();
  await phone.open();
  await phone.waitForRealtime();
  await phone.triggerSituation('Cash bonus present activated');

  const dialog = phone.page.getByRole('dialog');
  await dialog.getByRole('link').waitFor();
  // Collects by how many pixels the content of each scrollable part exceeds its box, and 0 for
  // parts that don't scroll. A single pixel too much makes the maximum positive and fails the
  // test.
  const overflow = await dialog.evaluate((box) =>
    Array.from(box.querySelectorAll('*'), (part) =>
      getComputedStyle(part).overflowY === 'auto' ? part.scrollHeight - part.clientHeight : 0,
    ),
  );
  expect(Math.max(...overflow)).toBe(0);
});

it('takes no press at first, and leaves none to the page when it closes by itself', async () => {
  const { page, server } = phone;
  const button = '[role=dialog] [role=button]';
  const tab = '[role=tab][aria-label=Live]';
  /** Tells whether a tap would reach an element in the first frame with, or without, a modal. */
  const isReached = (selector: string, hasModal: boolean) =>
    page.evaluate(
      ({ selector, hasModal }) =>
        new Promise<boolean>((resolve) => {
          // Looks again in every frame until the element exists and the modal is in the expected
          // state, then decides at once. A check from outside the page would come some frames too
          // late.
          const check = () => {
            const target = document.querySelector(selector);
            if (!target || Boolean(document.querySelector('[role=dialog]')) !== hasModal) {
              requestAnimationFrame(check);
              return;
            }
            const { x, y, width, height } = target.getBoundingClientRect();
            // The topmost element at the centre is the target or lies within it, unless something
            // covers it or it takes no presses.
            resolve(target.contains(document.elementFromPoint(x + width / 2, y + height / 2)));
          };
          check();
        }),
      { selector, hasModal },
    );
  await phone.signIn();
  await phone.open();
  await phone.waitForRealtime();

  // Starts to watch before the modal is triggered, and is awaited only afterwards. Otherwise the
  // first frame could be missed.
  const isReachedAfterOpening = isReached(button, true);
  await phone.triggerSituation('Cash bonus present activated');
  expect(await isReachedAfterOpening).toBe(false);
  // A trial tap waits until the button can be pressed, but doesn't press it. It shows that the
  // protection ends.
  await page.locator(button).first().tap({ trial: true });

  const isReachedAfterClosing = isReached(tab, false);
  // The wallet is changed on another phone.
  await page.request.post(`${server.address}/jsapi/user/set_currency/chosen`, { data: { currency: 'USDT' } });
  // The event tells this page about the change, upon which the modal closes without a press.
  server.emit('balance', { currency: 'USDT', balance: 1_000 });
  expect(await isReachedAfterClosing).toBe(false);
  await page.locator(tab).tap();
  await page.getByRole('tab', { name: 'Live', selected: true }).waitFor();
});

describe('a question that opens by itself', () => {
  const button = (name: string) => phone.page.getByRole('button', { name });
  const countAnswers = () => phone.countRequests('/jsapi/cash/commission_confirm');

  async function ask() {
    await phone.triggerSituation('Invoice commission confirmation required');
    await button('Confirm payout').waitFor();
  }

  // Each round takes 400 ms of the paused clock: 100 ms with the finger down and 300 ms until the
  // next tap. The place is measured once, since the button may disappear during the series.
  async function tapRepeatedly(name: string) {
    const place = await middleOf(button(name));
    for (let tap = 0; tap < 6; tap++) {
      await phone.tapAsFinger(place);
      await phone.page.clock.runFor(300);
    }
  }

  it('takes the second tap on a button, but none of a series that began before', async () => {
    const { page } = phone;
    await phone.signIn();
    await phone.open('/nowhere');
    await phone.waitForRealtime();
    // Paused only after the realtime connection is up, as timers of the page stand still from here
    // on until runFor moves them.
    await phone.pauseClock();
    await ask();
    const [cancel, confirm] = [await middleOf(button('Cancel payout')), await middleOf(button('Confirm payout'))];
    await phone.tapAsFinger(cancel);
    await page.clock.runFor(300);
    // The first tap came right after the question had opened, so it must not count as an answer.
    expect(countAnswers()).toBe(0);
    await phone.tapAsFinger(cancel);
    await button('Cancel payout').waitFor({ state: 'detached' });

    await page.clock.runFor(2_000);
    // No question is open now. This tap begins the series at the place where the button will
    // appear.
    await phone.tapAsFinger(confirm);
    await page.clock.runFor(300);
    await ask();
    await tapRepeatedly('Confirm payout');
    // The whole series after the second question has added no answer, although it lasted longer
    // than the pause that was enough for the first one.
    expect(countAnswers()).toBe(1);
  });

  it('takes no tap of a series that began in a game', async () => {
    await phone.signIn();
    await phone.open('/game/neon-ronin');
    await phone.waitForRealtime();
    // The page itself gets no touch or click events from inside an iframe, so the app can't notice
    // this tap in the same way as one on its own elements.
    await phone.tapInFrame(phone.page.frameLocator('iframe').getByRole('button', { name: 'SPIN' }));
    await phone.pauseClock();
    await ask();
    await tapRepeatedly('Confirm payout');
    expect(countAnswers()).toBe(0);
  });

  it('takes no tap at first if it opened while the player was in another app', async () => {
    const { page } = phone;
    const show = (state: DocumentVisibilityState) =>
      page.evaluate((state) => {
        // The property must stay configurable, or the second call, which sets another value, would
        // throw.
        Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, state);
    await phone.signIn();
    await phone.open('/nowhere');
    await phone.waitForRealtime();
    await phone.pauseClock();
    await show('hidden');
    await ask();
    // Any delay that counts from the opening is long over now. The next tap is ignored only if the
    // app counts from the player's return.
    await page.clock.runFor(5_000);

    await show('visible');
    const confirm = await middleOf(button('Confirm payout'));
    await phone.tapAsFinger(confirm);
    expect(countAnswers()).toBe(0);
    await page.clock.runFor(500);
    await phone.tapAsFinger(confirm);
    await button('Confirm payout').waitFor({ state: 'detached' });
    expect(countAnswers()).toBe(1);
  });
});
