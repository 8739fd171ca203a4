/*
 * Exercises the account pages in a browser, from password and two-factor settings to
 * subscriptions, personal data, history and language. The tests share one `phone`, which holds the
 * page and a server they can disturb. Each test signs in before it opens its page, then waits for
 * text or for the state of an element. Failures and slow answers are staged with
 * `phone.server.faults` or Playwright's `route`, before the step that triggers the request.
 */
import { codeOf } from '@demo/features/profile/authenticator';
import { startPhone } from './phone';

const phone = startPhone();
const { waitForText } = phone;

const WRONG_CODE = 'The code is wrong';
/**
 * Reads `phone.page` at each call, so the helper follows the page that `phone` holds at that
 * moment.
 */
const button = (name: string | RegExp) => phone.page.getByRole('button', { name, exact: true });
const field = (placeholder: string) => phone.page.getByPlaceholder(placeholder, { exact: true });

/** Submits the sign-in form in a new session. */
async function submitSignIn(password: string) {
  await phone.page.context().clearCookies();
  await phone.open('/login');
  await field('Email').fill('emma@velmora.example');
  await field('Password').fill(password);
  await button('Sign in').tap();
}

it('changes the password if the old one is correct, and signs in with the new one', async () => {
  await phone.signIn();
  await phone.open('/account/profile/security');
  await button('Change password').tap();
  // Starts with two mistakes: the old password is wrong, and Salon-1926 differs from Salon-1925.
  // The mismatch is reported first, when the tap on another field takes the focus from the
  // confirmation, and without a submit.
  await field('Old password').fill('Velmora2');
  await field('New password').fill('Salon-1925');
  await field('Confirm Password').fill('Salon-1926');
  await field('New password').tap();
  await waitForText('Passwords do not match');
  await field('New password').fill('Salon-1926');
  await button('Change password').tap();
  await waitForText('The password is wrong');

  await field('Old password').fill('Velmora1');
  await field('New password').tap();
  await button('Change password').tap();
  await waitForText('Your password has been changed!');
  await field('Old password').waitFor({ state: 'detached' });

  await submitSignIn('Salon-1926');
  await waitForText('1,284.50');
});

it('enables two-factor authentication with a code, and asks for a code at the next sign-in', async () => {
  await phone.signIn();
  await phone.open('/account/profile/security');
  // The first answer carries an empty list instead of a key, which brings up the "Try again"
  // button. Because of `times: 1`, the retry reaches the server and gets a key.
  await phone.page.route('**/2fa/get_qr_code', (route) => route.fulfill({ json: { data: [] } }), { times: 1 });
  await phone.page.getByRole('switch', { name: 'Two-factor authentication' }).tap();
  await button('Try again').tap();
  const key =
    (await phone.page
      .getByRole('dialog')
      .getByText(/^[A-Z2-7]{32}$/)
      .textContent()) ?? '';
  const code = phone.page.getByLabel('tfa-input');

  await code.fill('12345');
  await button('Get Started').tap();
  await waitForText('Must be 6 characters');
  await code.fill('000000');
  await button('Get Started').tap();
  await waitForText(WRONG_CODE);
  await code.fill(codeOf(key));
  await button('Get Started').tap();
  await waitForText('You have enabled two-factor authentication!');
  const keyRequests = phone.countRequests('/jsapi/user/2fa/get_qr_code');
  await button('OK').tap();
  await phone.page.getByRole('switch', { name: 'Two-factor authentication', checked: true }).waitFor();
  // Some servers replace the key each time, which would lock the player out.
  expect(phone.countRequests('/jsapi/user/2fa/get_qr_code')).toBe(keyRequests);

  await submitSignIn('Velmora1');
  // Derives a code from the key read during the setup, which works only if the server still holds
  // that same key.
  await phone.page.getByLabel('tfa-input').fill(codeOf(key));
  await phone.page.getByRole('dialog').getByRole('button').last().tap();
  await waitForText('1,284.50');
});

it('ignores the response for a wrong code after the modal was closed', async () => {
  await phone.signIn();
  await phone.open('/account/profile/security');
  const toggler = phone.page.getByRole('switch', { name: 'Two-factor authentication' });
  await toggler.tap();
  await phone.page.getByLabel('tfa-input').fill('000000');
  phone.server.faults.add({ path: '/jsapi/user/2fa/set_status', delay: 1000 });
  // Starts to listen before the tap, since a response that arrives earlier than this call would be
  // missed. The delay of one second leaves time to close the dialog first, and `finished()` then
  // waits for the whole body.
  const response = phone.page.waitForResponse(/set_status/);
  await button('Get Started').tap();
  await phone.page.keyboard.press('Escape');
  await phone.page.getByRole('dialog').waitFor({ state: 'detached' });
  await (await response).finished();

  await toggler.tap();
  await phone.page
    .getByRole('dialog')
    .getByText(/^[A-Z2-7]{32}$/)
    .waitFor();
  // `count()` doesn't wait, so the check means something only after the late response has ended
  // and the reopened dialog shows its key.
  expect(await phone.page.getByText(WRONG_CODE).count()).toBe(0);
});

it('saves subscriptions and the caller’s anonymous name, and shows an error for an invalid name', async () => {
  await phone.signIn();
  await phone.open('/account/profile/privacy');
  const winners = phone.page.getByRole('switch', { name: 'Winners' });
  await winners.tap();
  await field('Type your option').tap();
  await button('Save Changes').and(phone.page.locator(':disabled')).waitFor();
  // Clearing the name again is also a change.
  await field('Type your option').fill('A');
  await field('Type your option').fill('');
  await button('Save Changes').and(phone.page.locator(':enabled')).waitFor();
  await field('Type your option').fill('Agent 007');
  await button('Save Changes').tap();
  await waitForText('Names consist of letters');
  await button('Close').tap();

  // "Aunt Agatha" has 11 characters with the space, so 39 left means a limit of 50.
  await field('Type your option').fill('Aunt Agatha');
  await waitForText('39 symbols left');
  await button('Save Changes').tap();
  await waitForText('Information has been successfully changed');

  await phone.open('/account/profile/privacy');
  await phone.page.getByRole('switch', { name: 'Winners', checked: true }).waitFor();
  expect(await field('Type your option').inputValue()).toBe('Aunt Agatha');
});

it('doesn’t re-enable a subscription that was disabled on another device', async () => {
  await phone.signIn();
  await phone.open('/account/profile/privacy');
  const toggler = (name: string, checked: boolean) => phone.page.getByRole('switch', { name, checked });
  await toggler('Free spins only', true).waitFor();
  // Plays the other device: `page.request` shares the cookies of the page, so it acts for the same
  // player, but it bypasses the code of the open page.
  const path = `${phone.server.address}/jsapi/user/account/subscription_groups`;
  const { data } = await (await phone.page.request.get(path)).json();
  data.subscriptions.promo.freespins = false;
  await phone.page.request.post(path, { data });

  await toggler('Winners', false).tap();
  // Without the current settings, nothing is saved.
  phone.server.faults.add({ path: '/jsapi/user/account/subscription_groups', status: 500, times: 1 });
  // Meets the single 500 on the path of the settings and must fail visibly; the second tap goes
  // through.
  await button('Save Changes').tap();
  await waitForText('Server error');
  await button('Save Changes').tap();
  await waitForText('Information has been successfully changed');
  await toggler('Free spins only', false).waitFor();
  await phone.page.reload();
  await toggler('Winners', true).waitFor();
  await toggler('Free spins only', false).waitFor();
});

it('saves missing personal data once, and shows the server’s validation errors', async () => {
  await phone.signIn('noah');
  await phone.open('/account/profile/info?showEditable=1');
  await field('Surname').fill('Berger, jr.');
  await button('Save').and(phone.page.locator(':enabled')).tap();
  await waitForText('Names consist of letters');
  await field('Surname').fill('Berger');
  const path = '/jsapi/user/account/profile/save';
  const saves = () => phone.countRequests(path);
  // The rejected name may have been counted already, so the test compares with this number: one
  // more is right, two more would mean a double save.
  const savedBefore = saves();
  let release = () => {};
  // The promise runs its callback at once, so `release` is the real resolver before the route can
  // need it. Until it's called, the save request hangs and the button stays busy.
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  await phone.page.route(`**${path}`, async (route) => {
    await isReleased;
    await route.continue();
  });
  await button('Save').and(phone.page.locator(':enabled')).tap();
  // Two attempts to save again while the first is pending, by the busy button and by Enter, must
  // send nothing.
  await button('Save').and(phone.page.locator('[aria-busy]')).tap();
  await field('Surname').press('Enter');
  release();
  await waitForText('Berger');
  await field('Surname').waitFor({ state: 'detached' });
  expect(saves()).toBe(savedBefore + 1);

  // Confirms the date picker without choosing a day, so its preset is saved. The year must be 18
  // years back, for example 2012 in 2030.
  await button('Date of Birth').tap();
  await button('OK').tap();
  await button('Save').and(phone.page.locator(':enabled')).tap();
  await waitForText(new RegExp(`${new Date().getFullYear() - 18}$`));
});

it('returns from a history page to its parent page', async () => {
  await phone.signIn();
  await phone.open('/account/profile/history');
  await button('Games').tap();
  await button('Security').waitFor({ state: 'detached' });
  await button('Back').tap();
  await button('Security').waitFor();
  await button('Transactions').waitFor();
});

it('translates the menus of the account when the texts arrive after "back" from the languages', async () => {
  const { page, server } = phone;
  await phone.signIn();
  await phone.open('/account/profile/limits');
  await button('Deposit Limits').waitFor();
  // Holds back the German texts for two seconds, so that `history.back()` can run before they
  // arrive. The page it returns to must still change from "Deposit Limits" to "Einzahlungslimits".
  server.faults.add({ path: '/static/translations/de', delay: 2_000, times: 1 });
  await page.getByRole('tab', { name: 'Menu' }).tap();
  await page.getByText('Language').tap();
  await page.getByRole('radio', { name: 'Deutsch' }).tap();
  await page.evaluate(() => history.back());
  await button('Einzahlungslimits').waitFor();
  await button('Sicherheit').waitFor();
});
