import { pressTwice, startPhone } from './phone';

const phone = startPhone();

const button = (name: string | RegExp) => phone.page.getByRole('button', { name }).first();
const says = (text: string | RegExp) => phone.page.getByText(text).waitFor();
const SOLD = 'The item has been successfully purchased';

/** Opens a product by its price, and takes it. */
async function buy(price: string) {
  await button(price).tap();
  await phone.page.getByRole('dialog').getByRole('button', { name: price }).last().tap();
}

it('sells what the balance pays, until the month’s limit is reached', async () => {
  await phone.signIn();
  await phone.open('/account/promo/shop');
  await says('1,284.50');

  await buy('€4.90');
  await says(SOLD);
  await says('1,279.60');

  await buy('€4.90');
  await says('Monthly purchase limit has been reached');
});

it('shows other offers of the same game, and sells a double tap once', async () => {
  await phone.signIn();
  await phone.open('/account/promo/shop');
  await button('€3.90').tap();
  const window = phone.page.getByRole('dialog');
  await window.getByText('Other offers in Neon Ronin:').waitFor();
  await window.getByRole('button', { name: '€8.90' }).tap();
  await window.getByRole('heading', { name: '50 free spins' }).waitFor();
  await pressTwice(window.getByRole('button', { name: '€8.90' }));
  await says('1,275.60');
  expect(phone.countAsked('/jsapi/shop/')).toBe(1);
});

it('can’t be cancelled once it is paid for, and closes with the purchase', async () => {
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
  await says(SOLD);
  await window.waitFor({ state: 'detached' });
});

it('leads to what was bought, among the gifts', async () => {
  await phone.signIn();
  await phone.open('/account/promo/shop');
  await buy('€15.00');
  await button('Activate').tap();
  await says('A treat on the house');
  await says('Dragon’s hoard');
});

it('leads a player without enough money to the cashier', async () => {
  await phone.signIn();
  await phone.open('/account/promo/shop');
  await buy('€2,500.00');
  await says("You don't have enough money to pay for this item");
  await button('Deposit').tap();
  await phone.page.frameLocator('iframe').getByRole('button', { name: '€100', exact: true }).waitFor();
});

it('doesn’t take a failed purchase for one, and lets the player ask for the list again', async () => {
  await phone.signIn();
  const shelves = phone.server.faults.add({ path: '/jsapi/v2/user/promo/shop', status: 500 });
  phone.server.faults.add({ path: '/jsapi/shop/products/buy', status: 500 });
  await phone.open('/account/promo/shop');
  await phone.tryAgain(shelves);
  await buy('€3.90');
  await says('This may have worked all the same');
  expect(await phone.page.getByText(SOLD).count()).toBe(0);
});
