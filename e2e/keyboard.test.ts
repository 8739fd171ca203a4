import { startPhone } from './phone';

const phone = startPhone();

type Role = Parameters<typeof phone.page.getByRole>[0];

const focused = (role: Role, name?: string | RegExp) =>
  phone.page.getByRole(role, { name }).and(phone.page.locator(':focus'));

async function tabTo(role: Role, name: string | RegExp) {
  await phone.page.getByRole(role, { name }).first().waitFor();
  for (let stop = 0; stop < 40 && !(await focused(role, name).count()); stop++) await phone.page.keyboard.press('Tab');
  await focused(role, name).waitFor();
}

/** Returns the texts in live regions, which screen readers announce. */
async function announced() {
  const browser = await phone.page.context().newCDPSession(phone.page);
  const { nodes } = await browser.send('Accessibility.getFullAXTree');
  const isLive = (id?: string) =>
    nodes.find(({ nodeId }) => nodeId === id)?.properties?.some(({ name, value }) => name === 'live' && value.value);
  return nodes
    .filter(({ parentId, role }) => role?.value === 'StaticText' && isLive(parentId))
    .map((text) => text.name?.value);
}

it('announces pages, moves the focus and exposes selected states for keyboard and screen reader users', async () => {
  const { page } = phone;
  await phone.signIn();
  await phone.open();
  await page.getByRole('tab', { name: 'Menu' }).press('Enter');
  await tabTo('button', 'Lotteries');
  await page.keyboard.press('Enter');
  await focused('main').waitFor();
  expect(await announced()).toContain('Lotteries');
  await page.getByRole('button', { name: 'Lotteries' }).and(page.locator('[aria-current=true]')).waitFor();

  await phone.open('/account/profile/history/games');
  await tabTo('button', /^Enter date/);
  await page.keyboard.press('Enter');
  await focused('dialog', 'Enter date').waitFor();
  await tabTo('button', /^\w+ \d{4}$/);
  await page.keyboard.press('Enter');
  await tabTo('button', '2025');
  await page.keyboard.press('Enter');
  await focused('dialog', 'Enter date').waitFor();
  await tabTo('button', /^\w+ 1, /);
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: /^\w+ 1, /, pressed: true }).waitFor();
  await page.keyboard.press('Escape');
  await focused('button', /^Enter date/).waitFor();

  await phone.open('/casino/slots');
  await page.getByRole('button', { name: 'Neon Ronin' }).first().press('Enter');
  await page.locator('iframe[title="Neon Ronin"]').waitFor();
  await focused('main').waitFor();
  expect(await announced()).toContain('Neon Ronin');
});
