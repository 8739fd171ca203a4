/*
 * Tests the use by keyboard and screen reader, and the layout while an on-screen keyboard takes up
 * space. The first test moves through pages and a date dialog, checking where the focus is and
 * which texts are announced. The other two imitate different browsers: in one the page keeps its
 * height while its visible part shrinks and shifts, in the other the window itself gets smaller.
 * Both then measure whether the important elements are still visible.
 */
import { startPhone, until } from './phone';

const phone = startPhone();

type Role = Parameters<typeof phone.page.getByRole>[0];

/**
 * Matches only if the element itself has the focus, not something inside it. Without a name, any
 * element of the role will do.
 */
const focused = (role: Role, name?: string | RegExp) =>
  phone.page.getByRole(role, { name }).and(phone.page.locator(':focus'));

/**
 * Presses Tab until the element has the focus, starting from wherever the focus is now. The
 * element must be rendered first, or Tab could pass its place too early. After 40 stops the loop
 * gives up, and the last wait fails the test.
 */
async function tabTo(role: Role, name: string | RegExp) {
  await phone.page.getByRole(role, { name }).first().waitFor();
  for (let stop = 0; stop < 40 && !(await focused(role, name).count()); stop++) await phone.page.keyboard.press('Tab');
  await focused(role, name).waitFor();
}

/** Returns the texts in live regions, which screen readers announce. */
async function announced() {
  // The accessibility tree comes through the DevTools protocol, which Playwright offers for
  // Chromium only.
  const browser = await phone.page.context().newCDPSession(phone.page);
  const { nodes } = await browser.send('Accessibility.getFullAXTree');
  // The tree is a flat list whose nodes refer to each other by id, so the parent of a text has to
  // be looked up.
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
  await focused('main').waitFor();
  // Pressed again while the page is still too short to scroll.
  await until(async () => {
    await page.keyboard.press('PageDown');
    return (await phone.scrollTop()) > 0;
  });
  await page.getByRole('tab', { name: 'Menu' }).press('Enter');
  await tabTo('button', 'Lotteries');
  await page.keyboard.press('Enter');
  await focused('main').waitFor();
  await until(async () => (await announced()).includes('Lotteries'));
  await page.getByRole('button', { name: 'Lotteries' }).and(page.locator('[aria-current=true]')).waitFor();

  await phone.open('/account/profile/history/games');
  await tabTo('button', /^Enter date/);
  await page.keyboard.press('Enter');
  await focused('dialog', 'Enter date').waitFor();
  // Matches the button with the month and year, such as "March 2026". It leads to the years, and
  // choosing one returns the focus to the dialog.
  await tabTo('button', /^\w+ \d{4}$/);
  await page.keyboard.press('Enter');
  await tabTo('button', '2025');
  await page.keyboard.press('Enter');
  await focused('dialog', 'Enter date').waitFor();
  // Matches the first of a month, such as "March 1, 2025". The comma keeps out "March 11, 2025".
  await tabTo('button', /^\w+ 1, /);
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: /^\w+ 1, /, pressed: true }).waitFor();
  await page.keyboard.press('Escape');
  // Closing the dialog must give the focus back to the button that opened it, or keyboard users
  // would lose their place.
  await focused('button', /^Enter date/).waitFor();

  await phone.open('/casino/slots');
  await page.getByRole('button', { name: 'Neon Ronin' }).first().press('Enter');
  await page.locator('iframe[title="Neon Ronin"]').waitFor();
  await focused('main').waitFor();
  await until(async () => (await announced()).includes('Neon Ronin'));
});

it('keeps modals in place and notices visible while an on-screen keyboard covers the page', async () => {
  const { page } = phone;
  const KEYBOARD_HEIGHT = 300;
  /** Imitates a browser that keeps the page's height and moves the page up. */
  const openKeyboard = () =>
    page.evaluate((height) => {
      const visible = visualViewport as VisualViewport;
      // Own properties hide the built-in getters. In a page 844 high, the visible part becomes 544
      // high and begins at 300. The events below are needed because redefining properties fires
      // none.
      Object.defineProperties(visible, { height: { value: innerHeight - height }, offsetTop: { value: height } });
      for (const type of ['resize', 'scroll']) visible.dispatchEvent(new Event(type));
    }, KEYBOARD_HEIGHT);

  await phone.signIn('noah');
  await phone.open('/account/profile/security');
  await page.getByText('Two-factor authentication').first().tap();
  const code = page.getByLabel('tfa-input');
  await code.tap();
  await openKeyboard();
  await code.fill('123456');
  await code.press('Enter');
  await page.getByText('The code is wrong').waitFor();
  expect((await page.getByRole('dialog').boundingBox())?.height).toBeGreaterThan(500);
  const { y = 0, height = 0 } = (await code.boundingBox()) ?? {};
  // Both edges of the field must lie in the visible part, between 300 and 844. A field without a
  // box gets zeros and fails here.
  expect(y).toBeGreaterThan(KEYBOARD_HEIGHT);
  expect(y + height).toBeLessThan(844);

  await phone.open('/account/promo/bonus-code');
  const bonusCode = page.getByPlaceholder('Enter your code');
  await bonusCode.tap();
  await openKeyboard();
  await bonusCode.fill('abcd');
  await bonusCode.press('Enter');
  const notice = page.getByRole('alert');
  await notice.waitFor();
  expect((await notice.boundingBox())?.y).toBeGreaterThan(KEYBOARD_HEIGHT - 32);
});

it('scrolls to the error of a wrong code while an on-screen keyboard makes the page smaller', async () => {
  const { page } = phone;
  await phone.open('/login');
  await page.getByPlaceholder('Email').fill('ida@velmora.example');
  await page.getByPlaceholder('Password').fill('Velmora1');
  await page.getByRole('button', { name: 'Sign in', exact: true }).tap();
  await page.getByText('Dear Player').waitFor();
  await page.getByLabel(/^Code 1 \//).tap();
  await page.setViewportSize({ width: 390, height: 329 });
  await page.keyboard.type('111111');
  const visiblePart = (element: Element) =>
    new Promise<number>((resolve) => {
      // An observer reports once soon after it starts, even if nothing changes, so each call gives
      // the current share. Of a text 20 pixels high, more than 19 must be visible to exceed 0.95.
      new IntersectionObserver((entries) => resolve(entries[0]?.intersectionRatio ?? 0)).observe(element);
    });
  const error = page.getByText('The code you entered isn’t correct');
  await until(async () => (await error.evaluate(visiblePart)) > 0.95);
});
