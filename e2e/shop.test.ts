import { pressTwice, startPhone } from './phone';

const phone = startPhone();

const button = (name: string | RegExp) => phone.page.getByRole('button', { name }).first();
const waitForText = (text: string | RegExp) => phone.page.getByText(text).waitFor();
const SOLD = 'The item has been successfully purchased';

/** Opens the product with this price, and buys it. */
async function buy(price: string) {
  await button(price).tap();
  await phone.page.getByRole('dialog').getByRole('button', { name: price }).last().tap();
}

it('sells products until the monthly limit is reached', async () => {
  await phone.signIn();
  await phone.open('/account/promo/shop');
  await waitForText('1,284.50');

  await buy('€4.90');
  await waitForText(SOLD);
  await waitForText('1,279.60');

  await buy('€4.90');
  await waitForText('Monthly purchase limit has been reached');
});

it('shows other offers for the same game, and buys only once on a double tap', async () => {
  await phone.signIn();
  await phone.open('/account/promo/shop');
  await button('€3.90').tap();
  const window = phone.page.getByRole('dialog');
  await window.getByText('Other offers in Neon Ronin:').waitFor();
  await window.getByRole('button', { name: '€8.90' }).tap();
  await window.getByRole('heading', { name: '50 free spins' }).waitFor();
  await pressTwice(window.getByRole('button', { name: '€8.90' }));
  await waitForText('1,275.60');
  expect(phone.countRequests('/jsapi/shop/')).toBe(1);
});

it('buys nothing while a player goes on tapping a price', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open('/account/promo/shop');
  const price = button('€29.90');
  const buyButton = page.getByRole('dialog').getByRole('button', { name: '€29.90' });
  await price.tap();
  const target = await buyButton.boundingBox();
  await page.keyboard.press('Escape');
  await buyButton.waitFor({ state: 'detached' });

  // Scrolls until the price is where the modal has its button.
  const from = await price.boundingBox();
  await phone.scroll((from?.y ?? 0) - (target?.y ?? 0));
  const { x = 0, y = 0 } = (await price.boundingBox()) ?? {};
  for (let taps = 0; taps < 4; taps++) {
    await page.touchscreen.tap(x + 20, y + 10);
    await page.waitForTimeout(300);
  }
  await buyButton.tap({ trial: true });
  expect(phone.countRequests('/jsapi/shop/')).toBe(0);
});

it('disables "Cancel" during a purchase, and closes the modal afterwards', async () => {
  await phone.signIn();
  await phone.open('/account/promo/shop');
  phone.server.faults.add({ path: '/jsapi/shop/products/buy', delay: 2_000 });
  await buy('€8.90');
  const window = phone.page.getByRole('dialog');
  await window.getByRole('button', { name: 'Cancel', disabled: true }).waitFor();
  await phone.page.keyboard.press('Escape');
  await window.waitFor({ state: 'detached' });

  await button('€8.90').tap();
  await window.getByRole('button', { name: '€8.90', disabled: true }).waitFor();
  await waitForText(SOLD);
  await window.waitFor({ state: 'detached' });
});

it('opens the purchased gift', async () => {
  await phone.signIn();
  await phone.open('/account/promo/shop');
  await buy('€15.00');
  await button('Activate').tap();
  await waitForText('A treat on the house');
  await waitForText('Dragon’s hoard');
});

it('links to the cashier if the balance is too low', async () => {
  await phone.signIn();
  await phone.open('/account/promo/shop');
  await buy('€2,500.00');
  await waitForText("You don't have enough money to pay for this item");
  await button('Deposit').tap();
  await phone.page.frameLocator('iframe').getByRole('button', { name: '€100', exact: true }).waitFor();
});

it('doesn’t report a failed purchase as successful, and retries a product list that failed to load', async () => {
  await phone.signIn();
  const removeFault = phone.server.faults.add({ path: '/jsapi/v2/user/promo/shop', status: 500 });
  phone.server.faults.add({ path: '/jsapi/shop/products/buy', status: 500 });
  await phone.open('/account/promo/shop');
  await phone.tryAgain(removeFault);
  await buy('€3.90');
  await waitForText('This may have worked all the same');
  expect(await phone.page.getByText(SOLD).count()).toBe(0);
});
