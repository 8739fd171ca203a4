/*
 * Takes players through the verification of documents, payment cards, phone numbers and sources of
 * wealth, including refusals and failed requests. Helpers create files in memory and hand them to
 * the page's file chooser, so no fixtures on disk are needed. Most tests sign in, open a page
 * below the verification path, provoke an error and then repeat the step successfully. A fault
 * added to the server returns a function that ends it, which the tests call before the second
 * attempt.
 */
import { pressTwice, startPhone, until } from './phone';

const phone = startPhone();
const { waitForText } = phone;

const VERIFICATION = '/account/profile/verification';
const SAVED = 'File was saved successfully';
const button = (name: string | RegExp) => phone.page.getByRole('button', { name, exact: true }).first();

/** Creates a unique file per text. The server compares files by content, the app by size. */
const picture = (text: string) => ({
  name: `${text}.jpg`,
  mimeType: 'image/jpeg',
  buffer: Buffer.concat([Buffer.from('ffd8ffe0', 'hex'), Buffer.from(text)]),
});

/** Creates a square bitmap, which the server rejects. Browsers recognise pictures by their content, not by their type. */
function bitmap(side: number, mimeType: string) {
  // With 32 bits, each pixel takes four bytes and the rows need no padding.
  const bitsPerPixel = 32;
  // The 13 integers take 52 bytes, and with the two letters “BM” in front the pixels start at byte
  // 54, as the third integer says. The seventh packs two 16-bit fields: one colour plane in the
  // lower half and the bits per pixel in the upper one, which gives 2,097,153. The letters are
  // kept apart because they would shift the integers off their 4-byte grid.
  const header = Int32Array.of(0, 0, 54, 40, side, side, 1 + bitsPerPixel * 2 ** 16, 0, 0, 0, 0, 0, 0);
  // A side of 1200 gives 5,760,000 bytes, which is over the size limit, while a side of 10 gives
  // just 400. The second picture is thus converted for its type alone.
  const pixels = Buffer.alloc(side * side * 4);
  return {
    name: 'IMG_2041.old',
    mimeType,
    buffer: Buffer.concat([Buffer.from('BM'), Buffer.from(header.buffer), pixels]),
  };
}

/**
 * Waits for the chooser before the tap that opens it, or the event could be missed. The area
 * counts the “Camera” buttons from zero, for pages with more than one side to photograph. A given
 * file takes precedence over the text.
 */
async function photograph(text: string, area = 0, file = picture(text)) {
  const chooser = phone.page.waitForEvent('filechooser');
  await phone.page.getByRole('button', { name: 'Camera' }).nth(area).tap();
  await (await chooser).setFiles(file);
}

/**
 * Succeeds only if the app accepts the file and shows its name, so refused files have to go
 * through photograph() instead.
 */
async function pick(text: string, area?: number) {
  await photograph(text, area);
  await waitForText(`${text}.jpg`);
}

it('uploads a photo of a document, shows why it was rejected, and uploads another one', async () => {
  await phone.signIn('karl');
  await phone.open(`${VERIFICATION}/documents/passport`);
  await photograph('notes', 0, { ...picture('notes'), name: 'notes.txt', mimeType: 'text/plain' });
  await waitForText('Please choose a JPEG, PNG or PDF file.');
  // Keeps the name “moving.jpg”, so the type alone has to cause the refusal.
  await photograph('moving', 0, { ...picture('moving'), mimeType: 'image/gif' });
  await waitForText('Please choose a JPEG, PNG or PDF file.');

  await pick('blurred');
  const failing = phone.server.faults.add({ path: '/jsapi/document/upload', status: 500 });
  await button('Save').tap();
  await waitForText('Upload failed');
  failing();
  await button('Remove').tap();

  // Picks an identical file again, which must be accepted since its first upload failed.
  await pick('blurred');
  await button('Save').tap();
  await waitForText(SAVED);
  await phone.triggerSituation('Rejects it: “The photo is blurred & cut off”');
  await waitForText('The photo is blurred & cut off');

  // Has 19 bytes instead of the 11 of “blurred”, so the app, too, takes it for a different file.
  await pick('sharp and whole');
  // Earlier attempts have already been counted, so the double press is measured from here and may
  // add a single request.
  const uploads = phone.countRequests('/jsapi/document/upload');
  await pressTwice(button('Save'));
  await phone.page.getByText('sharp and whole.jpg').waitFor({ state: 'detached' });
  expect(phone.countRequests('/jsapi/document/upload')).toBe(uploads + 1);
  await phone.triggerSituation('Accepts what waits');
  await phone.open(VERIFICATION);
  await waitForText('Documents');
});

it.each([
  ['over the size limit', 1200, 'image/jpeg'],
  ['of another type', 10, 'image/bmp'],
])('converts a picture %s to a JPEG that the server accepts', async (_, side, mimeType) => {
  await phone.signIn('karl');
  await phone.open(`${VERIFICATION}/documents/passport`);
  await photograph('', 0, bitmap(side, mimeType));
  // The new ending shows that the app has converted the picture, which was picked as
  // “IMG_2041.old”.
  await waitForText('IMG_2041.jpg');
  await button('Save').tap();
  await waitForText(SAVED);
});

it('discards a selected document when another tab signs in a different player', async () => {
  const { page, server } = phone;
  await phone.signIn('karl');
  await phone.open(`${VERIFICATION}/documents/passport`);
  await pick('the passport of Karl');

  // The session expires.
  await page.request.post(`${server.address}/console/session`, { data: { player: '' } });
  const other = await page.context().newPage();
  await other.goto(`${server.address}/login`);
  await other.getByPlaceholder('Email').fill('noah@velmora.example');
  await other.getByPlaceholder('Password').fill('Velmora1');
  await other.getByRole('button', { name: 'Sign In' }).last().tap();
  // The first tab isn't touched after the other sign-in, so it has to drop the file of karl by
  // itself.
  await page.getByText('the passport of Karl.jpg').waitFor({ state: 'detached' });
});

it('redirects a player with missing personal data to the profile', async () => {
  await phone.signIn('noah');
  await phone.open(`${VERIFICATION}/proof-of-address`);
  await photograph('letter');
  await button('Ok').tap();
  await phone.page.getByRole('heading', { name: 'Profile' }).waitFor();
});

it('shows an error if one side isn’t saved, and saves it together with the other side', async () => {
  await phone.signIn('karl');
  await phone.open(`${VERIFICATION}/payment-methods/visa-mastercard`);
  // Fails just the first attempt to save. The second one, after the back was picked, goes through.
  phone.server.faults.add({ path: '/jsapi/document/save', status: 500, times: 1 });
  await pick('the front');
  await button('Save').tap();
  await waitForText(/^The server has not answered/);
  // The error is already visible at this point, so a message of success shown along with it would
  // be found.
  expect(await phone.page.getByText(SAVED).count()).toBe(0);

  // The front keeps its file, so only the back can be picked.
  await pick('the back, longer');
  // Saves both sides at once: the front, left over from the failed attempt, and the back. Both
  // have to be listed afterwards.
  await button('Save').tap();
  await waitForText('Payment card (front side)');
  await waitForText('Payment card (back side)');
});

it('confirms a phone number by a code, and shows errors for wrong numbers and codes', async () => {
  await phone.signIn();
  await phone.open(`${VERIFICATION}/phone`);
  await button('Add new number').tap();
  const field = phone.page.getByLabel('Phone', { exact: true });
  await field.fill('+4915');
  await waitForText('Incorrect number');
  // The number can be submitted even if its validation request fails.
  phone.server.faults.add({ path: '/jsapi/form/validate_field', status: 500, times: 1 });
  await field.fill('+4915112349999');
  const failing = phone.server.faults.add({ path: '/jsapi/user/account/phone_v3/verify', status: 500 });
  await button('Verify').tap();
  await waitForText(/^This did not go through/);
  await button('Close').tap();
  // Ends the fault, so the same number can be submitted again without typing it anew.
  failing();
  await button('Verify').tap();

  const code = phone.page.getByLabel('We sent you a code to verify your phone number');
  await code.waitFor();
  const right = phone.server.mailbox.codeOf('+4915112349999') ?? '';
  // Makes sure that the code is wrong, even if the server happened to choose 1111.
  await code.fill(right === '1111' ? '2222' : '1111');
  await button('Verify').tap();
  await waitForText('The code is wrong');
  await code.fill(right);
  await button('Verify').tap();
  await waitForText('Your mobile number has been verified.');
  await waitForText('491 51 1234 9999');
});

it('sends the code by a call, which requires a captcha', async () => {
  await phone.signIn();
  await phone.open(`${VERIFICATION}/phone`);
  // Shortens the wait for another code, and has to come before the number is submitted, which
  // starts that wait.
  await phone.triggerSituation('Another code after 2 seconds, or after a minute');
  await button('Add new number').tap();
  const field = phone.page.getByLabel('Phone', { exact: true });
  await field.fill('+4915112348888');
  await field.press('Enter');
  await phone.page.getByRole('link', { name: 'Resend Code' }).tap();
  await phone.page.getByText('Get a callback').tap();

  // Takes a function instead of a text, because the characters can be read only after the image
  // has loaded. The trial tap waits until “Refresh” could be pressed, but doesn't press it, which
  // would bring yet another image.
  const answerCaptcha = async (read: () => string | Promise<string>) => {
    // A new image clears the field, so it has to load first.
    await button('Refresh').tap({ trial: true });
    await phone.page.getByPlaceholder('Enter the characters').fill(await read());
    await button('Verify').tap();
  };
  await answerCaptcha(() => '????');
  await waitForText('The characters are wrong');
  await answerCaptcha(() => phone.readNewCaptcha());

  const code = phone.page.getByLabel('Please answer the incoming call and enter the numbers you hear');
  await phone.fillCode(code, '+4915112348888');
  // Looks for an enabled button, so the tap waits until the app accepts the code as complete.
  await phone.page.getByRole('button', { name: 'Verify', disabled: false }).tap();
  await waitForText('Your mobile number has been verified.');
});

it('requires a declaration of wealth from some players, also after a failed request', async () => {
  await phone.signIn('emil');
  // Added before the page opens, so that the first request for the menu fails and the player has
  // to try again.
  const failing = phone.server.faults.add({ path: '/jsapi/verification/menu', status: 500 });
  await phone.open('/casino');
  await waitForText(/Your account is limited/);
  await button('Close').tap();
  await phone.tryAgain(failing);
  await button('Submit').tap();
  await waitForText('*required field');
  await phone.page.getByRole('radio', { name: 'Up to €20,000' }).tap();
  await phone.page.getByRole('radio', { name: 'Salary' }).tap();
  const occupation = phone.page.getByLabel('Please select your occupation');
  await occupation.fill('n');
  // Less space, as with an open keyboard. The list stays visible.
  await phone.page.setViewportSize({ width: 390, height: 480 });
  await occupation.press('u');
  const option = phone.page.getByText('Nurse', { exact: true });
  // Without a box the position counts as infinite, so a hidden option never passes. A top edge
  // above 400 lies well within the height of 480.
  await until(async () => ((await option.boundingBox())?.y ?? Infinity) < 400);
  await phone.page.setViewportSize({ width: 390, height: 844 });
  // The list stays open while one of its options has the focus.
  await phone.page.keyboard.press('Tab');
  // Gives a list that closes with a delay, after its field has lost the focus, the time to do so.
  await phone.page.waitForTimeout(500);
  // Enter chooses the focused option, and Tab must then lead on to the next field, not back to the
  // start of the page.
  for (const key of ['Enter', 'Tab']) await phone.page.keyboard.press(key);
  await phone.page
    .getByRole('combobox', { name: /^Place of Birth/ })
    .and(phone.page.locator(':focus'))
    .waitFor();
  await button('Submit').tap();
  await waitForText('Please answer this, too');
  await phone.page.getByRole('checkbox').tap();
  await button('Submit').tap();
  await waitForText('Thank you! Your details were updated.');
  await phone.page.getByRole('heading', { name: 'Profile' }).waitFor();

  await phone.open('/account/profile/source-of-wealth');
  await phone.page.getByRole('radio', { name: 'Up to €20,000', checked: true }).waitFor();
  // The stored answer is visible by now, so a missing button means that the form can't be sent
  // again, not that it is still loading.
  expect(await phone.page.getByRole('button', { name: 'Submit' }).count()).toBe(0);
});

it('replaces unsent answers about the source of wealth by those submitted on another phone', async () => {
  const { page, server } = phone;
  // The state is part of the search, so waiting for an unchecked “Salary” means waiting until the
  // app has cleared it.
  const answer = (name: string, checked: boolean) => page.getByRole('radio', { name, checked });
  await phone.signIn();
  await phone.open('/account/profile/source-of-wealth');
  await answer('Salary', false).tap();
  // Has to come before the answers are submitted, since the page learns of them over this
  // connection.
  await phone.waitForRealtime();
  // Income 0 appears as “Up to €20,000”, and source 1 isn't “Salary”, so the answer tapped above
  // has to give way.
  const data = { income: 0, source: 1, occupation: 'Nurse', birth_place: 'DE', nationality: 'DE', confirm: true };
  // Shares the cookies of the page, so it counts as the same player, but bypasses the app as
  // another phone would.
  await page.request.post(`${server.address}/jsapi/wealth_declaration`, { data });
  await answer('Up to €20,000', true).waitFor();
  await answer('Salary', false).waitFor();
  expect(await page.getByLabel('Please select your occupation').inputValue()).toBe('Nurse');
});
