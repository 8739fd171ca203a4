/*
 * These tests drive the whole app on one simulated phone, by pressing and typing on what is
 * visible and waiting for texts to appear. Most start with `openFor`, which signs a player in if
 * one is named, and then opens the app at the lobby. Failures are staged by changing fields of
 * `phone`, such as `network.unreachable` or `camera`, before the press that depends on them.
 * Results are read back from its records, such as `openedUrls`, `pageHistory`, `cache` and
 * `errors`.
 */
import { writePicture } from './expo';
import { startAndroid } from './phone';

const phone = startAndroid();
const { waitForText, press, type } = phone;

async function openFor(player?: string) {
  // Signing in comes before opening, so that the app starts with the player's session. Without a
  // player it opens for a visitor.
  if (player) await phone.signIn(player);
  phone.open();
  await waitForText('Cherry Parade');
}

it('signs a player in, and closes the keyboard when the page is left', async () => {
  await openFor();
  await press('Log in');
  await type('Email', 'emma@velmora.example');
  await type('Password', 'Velmora1');
  // This makes the last check of the test meaningful: a field has the focus now, and must have
  // lost it by the end.
  expect(phone.focused).toBeDefined();
  await press('Sign in');
  // A modal covers the page. It is announced to screen readers, and hides the page from them.
  await waitForText('Improve security');
  expect(phone.announcements).toContain('Biometric');
  // The balance must be missing while the modal is open. After 'Skip' the same text has to appear,
  // which shows that it was only hidden.
  expect(phone.texts()).not.toContain('1,284.50');
  await press('Skip');
  await waitForText('1,284.50');
  expect(phone.focused).toBeUndefined();
});

it('redirects a visitor from a game to the registration, which links to the password reset', async () => {
  await openFor();
  await press('Cherry Parade Jackpot');
  await waitForText('With e-mail');
  await press('Log in');
  await press('Password reset');
  await waitForText('Enter your Phone or Email');
});

it('opens drop-downs beside their fields, despite the insets of the system bars', async () => {
  const open = async (field: string, option: string, [from, to]: [number, number]) => {
    await waitForText(field);
    // The field is measured before the press, while it is certain to be on the screen without its
    // options.
    const { top } = phone.boundsOf(field);
    await press(field);
    await waitForText(option);
    // A positive gap means that the option starts below the top of the field, a negative one above
    // it. With the field at 600 and the option at 510 the gap is -90, which lies within the range
    // from -100 to -80.
    const gap = phone.boundsOf(option).top - top;
    expect(gap).toBeGreaterThan(from);
    expect(gap).toBeLessThan(to);
  };
  await openFor('emma');
  await open('Currency: EUR', 'USDT', [0, 110]);
  await press('USDT');
  for (const name of ['Menu', 'Limits', 'Deposit Limits']) await press(name);
  await type('Type amount', '50');
  // Near the foot of the screen, all three options fit only above.
  await open('Monthly', 'Daily', [-100, -80]);
  // Typing the amount had focused its field, and opening the drop-down must have taken that focus
  // away.
  expect(phone.focused).toBeUndefined();
});

it('shows the cashier at the height of its embedded page', async () => {
  await openFor('emma');
  await press('Deposit');
  await phone.postFromPage({ action: 'change_height', height: 640 });
  await phone.postFromPage({ action: 'opened' });
  await waitForText('Transactions history');
});

it('opens the bank’s app from the cashier, which stays open', async () => {
  await openFor('emma');
  await press('Deposit');
  await phone.postFromPage({ action: 'change_height', height: 640 });
  await phone.followPageLink('bank:///?token=7');
  await phone.followPageLink('bank:///?token=8', { isBusy: true });
  // Both links have to arrive, in the order in which they were followed. The wait below then shows
  // that the cashier's page is still there.
  expect(phone.openedUrls).toEqual(['bank:///?token=7', 'bank:///?token=8']);
  await waitForText('mode=general');
});

it('loads a bank’s new window inside the cashier, and returns from it by the back button', async () => {
  await openFor('emma');
  await press('Deposit');
  await phone.postFromPage({ action: 'change_height', height: 640 });
  const bank = `${phone.server.address}/bank`;
  await phone.openPageWindow(bank);
  expect(phone.pageHistory).toEqual([bank]);
  // The back button must first leave the bank's page. The emptied history and the cashier's own
  // text show that it didn't close the cashier as well.
  phone.emit('hardwareBackPress', null);
  expect(phone.pageHistory).toEqual([]);
  await waitForText('mode=general');
  // An empty list proves that the window was loaded inside the app and not handed to another one.
  expect(phone.openedUrls).toEqual([]);
});

it('shows an error if the cashier fails to load', async () => {
  await openFor('emma');
  // The address must be blocked before the press, since that is what makes the cashier load.
  phone.network.unreachable = 'mode=general';
  await press('Deposit');
  await waitForText('Uh oh! Something went wrong');
});

it('requests a bank’s page again that failed to load, since the player may have paid', async () => {
  await openFor('emma');
  await press('Deposit');
  const action_info = { select_menu: 'deposit', height: 640 };
  await phone.postFromPage({ action: '@cashier_iframe_init_success', action_info });
  // Polls every 50 ms until the loading text is gone, so that the bank's link is followed from a
  // finished page. If the text stays, the loop goes on until the test times out.
  while (phone.texts().includes('Loading')) await new Promise((resolve) => setTimeout(resolve, 50));
  phone.network.unreachable = '/bank';
  const bank = `${phone.server.address}/bank`;
  await phone.followPageLink(bank);
  await waitForText('Uh oh! Something went wrong');
  phone.network.unreachable = undefined;
  // The spy starts after the failed attempt, so the call it must have seen can only stem from 'Try
  // again'.
  const request = jest.spyOn(phone.network, 'request');
  await press('Try again');
  await waitForText('mode=general');
  expect(request).toHaveBeenCalledWith(bank, {});
});

it('retries a game that failed to load or whose web view has crashed', async () => {
  await openFor('emma');
  phone.network.unreachable = '/game/';
  await press('Cherry Parade Jackpot');
  await waitForText('Uh oh! Something went wrong');
  // The block is lifted before the retry, which would otherwise fail like the first attempt.
  phone.network.unreachable = undefined;
  await press('Try again');
  await waitForText('/game/');
  await waitForText('Back to the lobby');
  await phone.killWebView();
  await press('Try again');
  await waitForText('/game/');
  // Opening this address has to lead back to the lobby, without any link being passed out of the
  // app.
  await phone.openPageWindow(`${phone.server.address}/jsapi/mobileiframe/close`);
  await waitForText('Cherry Parade');
  expect(phone.openedUrls).toEqual([]);
});

async function openPassport() {
  await openFor('karl');
  for (const name of ['Menu', 'Profile', 'Verification', 'Documents', 'Passport']) await press(name);
}

it('shows why the camera failed, and uploads a photo from the gallery', async () => {
  await openPassport();
  // An error with this code has to lead to the advice about permissions and settings. The plain
  // error further down has no code and has to give the general message.
  phone.camera = () => Promise.reject(Object.assign(new Error(), { code: 'ERR_USER_REJECTED_PERMISSIONS' }));
  await press('Camera');
  await waitForText('allow files and media');
  await waitForText('Open settings');
  phone.camera = () => Promise.reject(new Error('No app takes photos'));
  await press('Camera');
  await waitForText('This didn’t work');
  // The error is also logged.
  expect(phone.errors.splice(0)).toHaveLength(1);
  await press('Gallery');
  await waitForText('passport.jpg');
  await press('Save');
  await waitForText('File was saved successfully');
});

/** Picks the back side of a document, opens the camera for the front side, and restarts the app meanwhile. */
async function restartDuringCamera(takePhoto?: () => void) {
  // This older picture must never be attached. In the test with a photo three files are written,
  // but two are expected in the cache after the restart: the front and the back side.
  writePicture(phone, 'unrelated.jpeg');
  await openFor('karl');
  for (const name of ['Menu', 'Profile', 'Verification', 'Documents', 'National ID', 'Gallery']) await press(name);
  await waitForText('passport.jpg');
  // The promise never settles, so the app is restarted while it still waits for the camera.
  phone.camera = () => new Promise(() => {});
  await press('Camera');
  // The photo is written after the camera has opened and before the restart, so the app can learn
  // of it only from the cache folder.
  takePhoto?.();
  await phone.reopen();
  await waitForText('Front side');
}

it('attaches a photo that was taken while the app was killed, and deletes the cached copy after the upload', async () => {
  await restartDuringCamera(() => writePicture(phone, 'front.jpeg'));
  await waitForText('front.jpg');
  await waitForText('passport.jpg');
  expect(phone.cache.size).toBe(2);
  await press('Save');
  await waitForText('File was saved successfully');
  await waitForText('(front side)');
  await waitForText('(back side)');
  expect(phone.cache.size).toBe(0);
});

it('asks for a lost photo again after a restart, and clears the document on sign-out', async () => {
  await restartDuringCamera();
  await waitForText('Your phone closed the app');
  await waitForText('passport.jpg');
  expect(phone.cache.size).toBe(1);
  await press('Camera');
  for (const name of ['Menu', 'Log out']) await press(name);
  await waitForText('Sign up');
  expect(phone.cache.size).toBe(0);
  // No stored key of the unfinished document may outlive the session, just as its cached photo may
  // not.
  expect([...phone.storage.keys()].filter((key) => key.includes('document_picking'))).toEqual([]);
});
