/*
 * Checks where the keyboard focus goes and what a screen reader would announce. A script injected
 * into the page records changes of live regions in an array on `window`, and the tests fetch and
 * empty that array between steps. The focused element is read as a name plus its linked error, so
 * one comparison covers both the position of the focus and the link to the message. Recording has
 * to be set up before the page is opened.
 */
import type { Locator } from 'playwright-core';
import { startPhone } from './phone';

const phone = startPhone();

declare global {
  interface Window {
    announced: string[];
  }
}

/** Records the texts that screen readers announce: those that appear in a live region. */
const recordAnnouncements = () =>
  phone.page.addInitScript(() => {
    window.announced = [];
    const observer = new MutationObserver((changes) => {
      for (const { target } of changes) {
        // For a change of characters the target is a text node, which has no `closest`, so the
        // search starts at its parent element.
        const region = (target instanceof Element ? target : target.parentElement)?.closest('[aria-live=polite]');
        // The whole text of the region is recorded for each change. An error that is rendered
        // again therefore appears twice, while clearing a region adds nothing.
        if (region?.textContent) window.announced.push(region.textContent);
      }
    });
    observer.observe(document, { childList: true, characterData: true, subtree: true });
  });

/**
 * Removes the entries while returning them, so the next call gives only what was announced since.
 */
const takeAnnounced = () => phone.page.evaluate(() => window.announced.splice(0));

/** Returns the focused control as a screen reader reads it: its name, and its error message. */
const focused = () =>
  phone.page.evaluate(() => {
    const { activeElement: control } = document;
    // Without a description the id is empty and no element is found, so the result is the name
    // alone, such as "Save".
    const error = document.getElementById(control?.getAttribute('aria-describedby') ?? '');
    return [control?.ariaLabel || control?.textContent, error?.textContent].filter(Boolean).join(': ');
  });

const button = (name: string) => phone.page.getByRole('button', { name, exact: true });

it('announces an error once, and links it to its field', async () => {
  const { keyboard } = phone.page;
  await recordAnnouncements();
  await phone.open('/registration');
  // The form is reset once its steps have loaded.
  await phone.page.getByRole('button', { name: 'Google' }).waitFor();
  await phone.page.getByLabel('Email').focus();
  // The address is typed key by key, and the list must still hold a single entry after all twelve
  // characters.
  await keyboard.type('emma@velmora', { delay: 20 });
  await phone.waitForText('Invalid email address');
  expect(await focused()).toBe('Email: Invalid email address');
  expect(await takeAnnounced()).toEqual(['Invalid email address']);

  await phone.open('/login');
  await phone.page.getByLabel('email').focus();
  await keyboard.type('emma@velmora.example');
  await keyboard.press('Tab');
  await keyboard.type('Wrong123');
  // Drops whatever was announced while typing, so that the check below sees just the result of
  // signing in.
  await takeAnnounced();
  await button('Sign in').focus();
  await keyboard.press('Enter');
  await phone.waitForText('Wrong login or password');
  // Enter was pressed on the button, so the focus must have moved to the field that has the error.
  expect(await focused()).toBe('password: Wrong login or password');
  expect(await takeAnnounced()).toEqual(['Wrong login or password']);
});

it('keeps the focus while a limit is saved and removed, and while a notice closes', async () => {
  const { keyboard } = phone.page;
  await phone.signIn();
  await phone.open('/account/profile/limits/deposit-limits');
  await phone.page.getByLabel('Type amount').fill('150');
  await button('Save').focus();
  await keyboard.press('Enter');
  await phone.waitForText('Limit has been saved');
  expect(await focused()).toBe('Save');

  await keyboard.press('Shift+Tab');
  expect(await focused()).toBe('remove limit');
  await button('Close').focus();
  await keyboard.press('Enter');
  await button('Close').waitFor({ state: 'detached' });
  // The focused "Close" button disappears with its notice. The focus has to return to the control
  // used before instead of getting lost.
  expect(await focused()).toBe('remove limit');

  await keyboard.press('Enter');
  await phone.waitForText('Confirm new limit in');
  expect(await focused()).toContain('Confirm new limit in');
});

it('focuses a field that is tapped just above the tab bar, or at its edge', async () => {
  const { page } = phone;
  // What the browser of a phone leaves.
  await page.setViewportSize({ width: 412, height: 732 });
  await phone.open('/registration');
  await button('Google').waitFor();
  const field = page.getByRole('textbox', { name: 'Password' });
  const bottomOf = async (target: Locator) => {
    const { y = 0, height = 0 } = (await target.boundingBox()) ?? {};
    return y + height;
  };
  // The first tap lands inside the field, the second 8 pixels to the left of its box. Both have to
  // focus it.
  for (const fromLeft of [40, -8]) {
    await field.blur();
    // Scrolls by the distance between the two lower edges, so that the field ends where the page
    // area does. With edges at 900 and 650, for example, the amount is 250.
    await phone.scroll((await bottomOf(field)) - (await bottomOf(page.getByTestId('page-area'))));
    const { x = 0, y = 0 } = (await field.boundingBox()) ?? {};
    await page.touchscreen.tap(x + fromLeft, y + 20);
    await field.and(page.locator(':focus')).waitFor();
  }
});
