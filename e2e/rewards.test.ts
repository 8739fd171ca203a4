import { startPhone, until } from './phone';

const phone = startPhone();
const { waitForText } = phone;

const button = (name: string | RegExp) => phone.page.getByRole('button', { name, exact: true }).first();
const rows = () => phone.page.getByRole('row').count();

async function sendCode(code: string) {
  const field = phone.page.getByPlaceholder('Enter your code');
  await field.fill(code);
  await field.press('Enter');
  await until(async () => (await field.inputValue()) === '');
}

it('accepts a bonus code once, and shows why it rejects others', async () => {
  await phone.signIn();
  await phone.open('/account/promo/bonus-code');
  await sendCode('dragon10');
  await waitForText("We don't know this code");
  await button('Close').tap();
  await sendCode('DRAGON10');
  await waitForText('Fascinating! You have activated a rare bonus!');
  await waitForText('1,294.50');
  await button('Close').tap();
  await sendCode('DRAGON10');
  await waitForText('You have used this code already');
  await button('Close').tap();

  await sendCode('HIGHROLLER');
  await waitForText('This code is for players who have paid in today');
  await button('Deposit').tap();
  await phone.page.getByPlaceholder('Enter your code').waitFor({ state: 'detached' });
});

it('pays out the rebate, which then accumulates again with every round', async () => {
  await phone.signIn();
  await phone.open('/account/profile/balance');
  const removeFault = phone.server.faults.add({ path: '/jsapi/user/accept_rebate', status: 500 });
  await button('Collect').tap();
  await waitForText('This did not go through, and nothing has changed.');
  await waitForText('€12.50');
  removeFault();

  await button('Collect').tap();
  await waitForText('Rebate has been successfully exchanged');
  await waitForText('1,297.00');
  await button('Collect').waitFor({ state: 'detached' });
  expect(await phone.page.getByText('€12.50').count()).toBe(0);

  await phone.open('/game/tomb-of-amentet');
  const game = phone.page.frameLocator('iframe');
  await phone.tapInFrame(game.getByRole('button', { name: 'SPIN' }));
  await game.locator('#spin:enabled').waitFor();
  await phone.open('/account/profile/balance');
  await waitForText(/^€0\.0[1-9]$/);
  expect(await button('Collect').count()).toBe(0);
});

it('shows the referral link in a notice if the browser refuses to copy it', async () => {
  await phone.signIn();
  await phone.page.addInitScript(() => {
    navigator.clipboard.writeText = () => Promise.reject(new Error('refused'));
    document.execCommand = () => false;
  });
  await phone.open('/account/promo/refer-a-friend');
  await button('Copy').tap();
  await phone.page
    .getByRole('alert')
    .getByText(/could not be copied:\s.*partner=player-emma$/)
    .waitFor();
});

it('copies the referral link, and lists the friends who have signed up by it', async () => {
  await phone.signIn();
  const failing = phone.server.faults.add({ path: '/jsapi/refer-a-friend/info', status: 500 });
  await phone.open('/account/promo/refer-a-friend');
  await phone.tryAgain(failing);

  await phone.page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button('Copy').tap();
  await waitForText('Copied to the clipboard');
  expect(await phone.page.evaluate(() => navigator.clipboard.readText())).toMatch(/partner=player-emma$/);
  expect(await rows()).toBe(1 + 9);
  await phone.waitForRealtime();
  await phone.triggerSituation('A friend signs up by the player’s link, and pays in');
  await waitForText('Friend_11');
  await button('Page 2').tap();
  await waitForText('Theo');
  expect(await rows()).toBe(1 + 3);
});

it('filters the game history by date, and moves to the last page if the new range has fewer pages', async () => {
  await phone.signIn();
  await phone.open('/account/profile/history');
  await button('Games').tap();
  const selectDays = async (...daysAgo: number[]) => {
    await phone.page.getByRole('button', { name: 'Enter date' }).tap();
    for (const ago of daysAgo) {
      const date = new Date(Date.now() - ago * 24 * 60 * 60 * 1000);
      const day = button(date.toLocaleDateString('en', { dateStyle: 'long' }));
      while (!(await day.count())) await button('Previous').tap();
      await day.tap();
    }
    await button('OK').tap();
  };
  await phone.page.getByRole('row').first().waitFor();

  await selectDays(1, 40);
  await button('Page 4').tap();
  await button('Page 4').and(phone.page.locator('[aria-current=true]')).waitFor();
  await selectDays(1);
  await button('Page 3').and(phone.page.locator('[aria-current=true]')).waitFor();
  await until(async () => (await rows()) === 1 + 8);

  const removeFault = phone.server.faults.add({ path: '/jsapi/user/profile/rounds_history', status: 500 });
  await button('Page 1').tap();
  await phone.tryAgain(removeFault);
  await phone.page.getByRole('row').nth(10).waitFor();
});
