import { startPhone } from './phone';

const phone = startPhone();
const { says } = phone;

const button = (name: string | RegExp) => phone.page.getByRole('button', { name, exact: true }).first();
const rows = () => phone.page.getByRole('row').count();

async function sendCode(code: string) {
  const field = phone.page.getByPlaceholder('Enter your code');
  await field.fill(code);
  await field.press('Enter');
  expect(await phone.page.getByPlaceholder('Enter your code').inputValue()).toBe('');
}

it('takes a bonus code once, and says why it takes no other', async () => {
  await phone.signIn();
  await phone.open('/account/promo/bonus-code');
  await sendCode('dragon10');
  await says("We don't know this code");
  await button('Close').tap();
  await sendCode('DRAGON10');
  await says('Fascinating! You have activated a rare bonus!');
  await says('1,294.50');
  await button('Close').tap();
  await sendCode('DRAGON10');
  await says('You have used this code already');
  await button('Close').tap();

  await sendCode('HIGHROLLER');
  await says('This code is for players who have paid in today');
  await button('Deposit').tap();
  await phone.page.getByPlaceholder('Enter your code').waitFor({ state: 'detached' });
});

it('pays the rebate out, which then fills again while the player plays', async () => {
  await phone.signIn();
  await phone.open('/account/profile/balance');
  const refusal = phone.server.faults.add({ path: '/jsapi/user/accept_rebate', status: 500 });
  await button('Collect').tap();
  await says('This did not go through, and nothing has changed.');
  await says('€12.50');
  refusal();

  await button('Collect').tap();
  await says('Rebate has been successfully exchanged');
  await says('1,297.00');
  await button('Collect').waitFor({ state: 'detached' });
  expect(await phone.page.getByText('€12.50').count()).toBe(0);

  await phone.open('/game/tomb-of-amentet');
  const game = phone.page.frameLocator('iframe');
  await phone.tapInFrame(game.getByRole('button', { name: 'SPIN' }));
  await game.locator('#spin:enabled').waitFor();
  await phone.open('/account/profile/balance');
  await says(/^€0\.0[1-9]$/);
  expect(await button('Collect').count()).toBe(0);
});

it('lets a player copy the link for friends, and shows who has followed it', async () => {
  await phone.signIn();
  const failing = phone.server.faults.add({ path: '/jsapi/refer-a-friend/info', status: 500 });
  await phone.open('/account/promo/refer-a-friend');
  await phone.tryAgain(failing);

  await phone.page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button('Copy').tap();
  await says('Copied to the clipboard');
  expect(await phone.page.evaluate(() => navigator.clipboard.readText())).toMatch(/partner=player-emma$/);
  expect(await rows()).toBe(1 + 9);
  await phone.hearing();
  await phone.situation('A friend signs up by the player’s link, and pays in');
  await says('Friend_11');
  await button('Page 2').tap();
  await says('Theo');
  expect(await rows()).toBe(1 + 3);
});

it('finds the rounds of other days, on the last page when they have fewer than the days before', async () => {
  await phone.signIn();
  await phone.open('/account/profile/history');
  await button('Games').tap();
  const choose = async (...daysAgo: number[]) => {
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

  await choose(1, 40);
  await button('Page 4').tap();
  await button('Page 4').and(phone.page.locator('[aria-current=true]')).waitFor();
  await choose(1);
  await button('Page 3').and(phone.page.locator('[aria-current=true]')).waitFor();
  await phone.page.getByRole('row').nth(8).waitFor();
  expect(await rows()).toBe(1 + 8);

  const mend = phone.server.faults.add({ path: '/jsapi/user/profile/rounds_history', status: 500 });
  await button('Page 1').tap();
  await phone.tryAgain(mend);
  await phone.page.getByRole('row').nth(10).waitFor();
});
