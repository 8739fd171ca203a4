import { patience, startPhone } from './phone';

const phone = startPhone();
const { says } = phone;

const button = (name: string) => phone.page.getByRole('button', { name, exact: true });

it('reminds of the gifts that a deposit has earned, shows their terms, and activates the chosen one', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open('/account/cashier');
  const cashier = page.frameLocator('iframe');
  for (const name of ['€50', 'Deposit €50', 'Confirm the payment']) {
    await phone.tapInFrame(cashier.getByRole('button', { name, exact: true }));
  }

  await says('A free bonus is available.');
  await page.getByRole('dialog').getByRole('button', { name: 'Information' }).first().tap();
  await says('€50.00 - €199.99');
  await button('Activate').tap();
  await button('Ok').tap();
  await says('Congratulations! You have activated the bonus');
  await button('Continue').tap();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect(phone.countAsked('/jsapi/user/promo/gifts/accept')).toBe(1);
});

it('accepts what the player was just given, and starts its game, though more comes meanwhile', async () => {
  const { page, server } = phone;
  await phone.signIn();
  await phone.open('/casino');
  await phone.hearing();
  server.emit('user_gifts_updated', { present_ids: ['gift-spins'] });

  await says('We have a gift for you!');
  server.faults.add({ path: '/jsapi/user/promo/gifts/accept', delay: 1_000, times: 1 });
  await button('Play').tap();
  server.emit('user_gifts_updated', { present_ids: ['gift-trio'] });
  await page.frameLocator('iframe').locator('#spin:enabled').waitFor();
  const steps = ['/jsapi/user/promo/gifts/accept', '/jsapi/mobile_iframe_url/dragons-tithe'];
  expect(phone.asked.filter((path) => steps.includes(path))).toEqual(steps);
});

it('says at once that the letter is on its way, which a gift waits for', async () => {
  await phone.signIn('noah');
  await phone.open('/casino');
  await phone.hearing();
  await phone.situation('Confirm required');
  await phone.page.getByText('Please confirm your e-mail').tap();
  await phone.page.getByText('We have sent a confirmation link').waitFor({ timeout: patience() / 4 });
});
