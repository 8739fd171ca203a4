import { startPhone } from './phone';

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
  expect(await window.locator(':focus').count()).toBe(1);

  await page.keyboard.press('Escape');
  await window.waitFor({ state: 'detached' });
  await wallet.waitFor();
  await page.goBack();
  await wallet.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Currency: EUR' }).waitFor();
});

it('closes the country list by Escape in its search field, and returns the focus to its button', async () => {
  const { page } = phone;
  await phone.open('/registration');
  await page.getByText('With phone').tap();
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
          const check = () => {
            const target = document.querySelector(selector);
            if (!target || Boolean(document.querySelector('[role=dialog]')) !== hasModal) {
              requestAnimationFrame(check);
              return;
            }
            const { x, y, width, height } = target.getBoundingClientRect();
            resolve(target.contains(document.elementFromPoint(x + width / 2, y + height / 2)));
          };
          check();
        }),
      { selector, hasModal },
    );
  await phone.signIn();
  await phone.open();
  await phone.waitForRealtime();

  const isReachedAfterOpening = isReached(button, true);
  await phone.triggerSituation('Cash bonus present activated');
  expect(await isReachedAfterOpening).toBe(false);
  await page.locator(button).first().tap({ trial: true });

  const isReachedAfterClosing = isReached(tab, false);
  // The wallet is changed on another phone.
  await page.request.post(`${server.address}/jsapi/user/set_currency/chosen`, { data: { currency: 'USDT' } });
  server.emit('balance', { currency: 'USDT', balance: 1_000 });
  expect(await isReachedAfterClosing).toBe(false);
  await page.locator(tab).tap();
  await page.getByRole('tab', { name: 'Live', selected: true }).waitFor();
});
