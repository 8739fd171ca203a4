/*
 * Opens windows and lists on top of each other and checks how they close, where the focus goes and
 * whether they scroll. Some windows are sent by the server, so the page has to be connected before
 * a test emits them. Closing is tested with Escape and with the back button, and each may take
 * away just the topmost layer.
 */
import { startPhone } from './phone';

const phone = startPhone();

const popup = { title: 'A seat is waiting for you', text: 'Your first hour is on the house.' };

it('closes one thing at a time: the window that came last, then the list under it', async () => {
  const { page, server } = phone;
  const window = page.getByRole('dialog', { name: popup.title });
  const wallet = page.getByRole('radio', { name: 'USDT' });
  await phone.signIn();
  await phone.open();
  await page.getByRole('button', { name: 'Currency: EUR' }).tap();
  await wallet.waitFor();
  await phone.hearing();

  // Without anything to say, and with a title that no window can draw.
  server.emit('show_user_popup', {});
  server.emit('show_user_popup', { title: { text: popup.title } });
  server.emit('show_user_popup', popup);
  await window.getByText(popup.text).waitFor();

  // A press reaches the window, and the keyboard stays in it.
  await window.getByText(popup.title).tap();
  for (let stop = 0; stop < 3; stop++) await page.keyboard.press('Tab');
  expect(await window.locator(':focus').count()).toBe(1);

  await page.keyboard.press('Escape');
  await window.waitFor({ state: 'detached' });
  // Escape has closed the window alone. The back button then closes the list, and the page under
  // it stays.
  await wallet.waitFor();
  await page.goBack();
  await wallet.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Currency: EUR' }).waitFor();
});

it('leaves the list of countries from its search field, back to the button that opened it', async () => {
  const { page } = phone;
  await phone.open('/registration');
  await page.getByText('With phone').tap();
  // Opens the list by keyboard, so the button has the focus that must return to it in the end.
  await page.getByRole('button', { name: 'Country' }).press('Enter');
  await page.getByPlaceholder('Search').fill('Japan');
  await page.getByText('+81').waitFor();
  await page.keyboard.press('Escape');
  await page.getByPlaceholder('Search').waitFor({ state: 'detached' });
  await page.locator('[aria-label=Country]:focus').waitFor();
});

it('does not scroll a window that has room for all its text, though this ends in something to press', async () => {
  await phone.signIn();
  await phone.open();
  await phone.hearing();
  await phone.situation('Cash bonus present activated');

  const dialog = phone.page.getByRole('dialog');
  await dialog.getByRole('link').waitFor();
  // Measures in the page how far the content of each scrollable part exceeds its visible height:
  // 310 pixels of text in a box of 300 would give 10. Other parts count as 0.
  const overflow = await dialog.evaluate((box) =>
    Array.from(box.querySelectorAll('*'), (part) =>
      getComputedStyle(part).overflowY === 'auto' ? part.scrollHeight - part.clientHeight : 0,
    ),
  );
  expect(Math.max(...overflow)).toBe(0);
});
