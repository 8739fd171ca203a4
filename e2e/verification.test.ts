import { pressTwice, startPhone } from './phone';

const phone = startPhone();
const { says } = phone;

const VERIFICATION = '/account/profile/verification';
const SAVED = 'File was saved successfully';
const button = (name: string | RegExp) => phone.page.getByRole('button', { name, exact: true }).first();

/** A picture of its own for each text: the server knows files by their content, the app by their size. */
const picture = (text: string) => ({
  name: `${text}.jpg`,
  mimeType: 'image/jpeg',
  buffer: Buffer.concat([Buffer.from('ffd8ffe0', 'hex'), Buffer.from(text)]),
});

async function photograph(text: string, area = 0, file = picture(text)) {
  const chooser = phone.page.waitForEvent('filechooser');
  await phone.page.getByRole('button', { name: 'Camera' }).nth(area).tap();
  await (await chooser).setFiles(file);
}

async function pick(text: string, area?: number) {
  await photograph(text, area);
  await says(`${text}.jpg`);
}

it('takes a photographed document, shows why it was rejected, and takes a better one', async () => {
  await phone.signIn('karl');
  await phone.open(`${VERIFICATION}/documents/passport`);
  await photograph('notes', 0, { ...picture('notes'), name: 'notes.txt', mimeType: 'text/plain' });
  await says('Please choose a JPEG, PNG or PDF file.');
  await photograph('moving', 0, { ...picture('moving'), mimeType: 'image/gif' });
  await says('Please choose a JPEG, PNG or PDF file.');

  await pick('blurred');
  const failing = phone.server.faults.add({ path: '/jsapi/document/upload', status: 500 });
  await button('Save').tap();
  await says('Upload failed');
  failing();
  await button('Remove').tap();

  await pick('blurred');
  await button('Save').tap();
  await says(SAVED);
  await phone.situation('Rejects it: “The photo is blurred & cut off”');
  await says('The photo is blurred & cut off');

  await pick('sharp and whole');
  const uploads = phone.countAsked('/jsapi/document/upload');
  await pressTwice(button('Save'));
  await phone.page.getByText('sharp and whole.jpg').waitFor({ state: 'detached' });
  expect(phone.countAsked('/jsapi/document/upload')).toBe(uploads + 1);
  await phone.situation('Accepts what waits');
  await phone.open(VERIFICATION);
  await says('Documents');
});

it('sends nobody’s document to the account that another tab has signed in since', async () => {
  const { page, server } = phone;
  const other = await page.context().newPage();
  await other.goto(`${server.address}/login`);
  await other.getByPlaceholder('Email').fill('noah@velmora.example');
  await phone.signIn('karl');
  await phone.open(`${VERIFICATION}/documents/passport`);
  await pick('the passport of Karl');

  // The session runs out.
  await page.request.post(`${server.address}/console/session`, { data: { player: '' } });
  await other.getByPlaceholder('Password').fill('Velmora1');
  await other.getByRole('button', { name: 'Sign In' }).last().tap();
  await page.getByText('the passport of Karl.jpg').waitFor({ state: 'detached' });
});

it('leads a player whose own data is missing to the profile first', async () => {
  await phone.signIn('noah');
  await phone.open(`${VERIFICATION}/proof-of-address`);
  await photograph('letter');
  await button('Ok').tap();
  await phone.page.getByRole('heading', { name: 'Profile' }).waitFor();
});

it('tells when a side could not be saved, and saves it with the next one', async () => {
  await phone.signIn('karl');
  await phone.open(`${VERIFICATION}/payment-methods/visa-mastercard`);
  phone.server.faults.add({ path: '/jsapi/document/save', status: 500, times: 1 });
  await pick('the front');
  await button('Save').tap();
  await says(/^The server has not answered/);
  expect(await phone.page.getByText(SAVED).count()).toBe(0);

  // The front keeps its file, so only the back can be picked.
  await pick('the back, longer');
  await button('Save').tap();
  await says('Payment card (front side)');
  await says('Payment card (back side)');
});

it('confirms a phone by a code, and tells what is wrong with number and code', async () => {
  await phone.signIn();
  await phone.open(`${VERIFICATION}/phone`);
  await button('Add new number').tap();
  const field = phone.page.getByLabel('Phone', { exact: true });
  await field.fill('+4915');
  await says('Incorrect number');
  // Who can't have the number checked may send it all the same.
  phone.server.faults.add({ path: '/jsapi/form/validate_field', status: 500, times: 1 });
  await field.fill('+4915112349999');
  const failing = phone.server.faults.add({ path: '/jsapi/user/account/phone_v3/verify', status: 500 });
  await button('Verify').tap();
  await says(/^This did not go through/);
  await button('Close').tap();
  failing();
  await button('Verify').tap();

  const code = phone.page.getByLabel('We sent you a code to verify your phone number');
  await code.waitFor();
  const right = phone.server.mailbox.codeOf('+4915112349999') ?? '';
  await code.fill(right === '1111' ? '2222' : '1111');
  await button('Verify').tap();
  await says('The code is wrong');
  await code.fill(right);
  await button('Verify').tap();
  await says('Your mobile number has been verified.');
  await says('491 51 1234 9999');
});

it('tells the code by a call, for which a captcha is asked', async () => {
  await phone.signIn();
  await phone.open(`${VERIFICATION}/phone`);
  await phone.situation('Another code after 2 seconds, or after a minute');
  await button('Add new number').tap();
  await phone.page.getByLabel('Phone', { exact: true }).fill('+4915112348888');
  await button('Verify').tap();
  await phone.page.getByText('Resend Code', { exact: true }).tap();
  await phone.page.getByText('Get a callback').tap();

  const answerCaptcha = async (read: () => string | Promise<string>) => {
    // Each picture that comes empties the field.
    await button('Refresh').tap({ trial: true });
    await phone.page.getByPlaceholder('Enter the characters').fill(await read());
    await button('Verify').tap();
  };
  await answerCaptcha(() => '????');
  await says('The characters are wrong');
  await answerCaptcha(() => phone.readNewCaptcha());

  const code = phone.page.getByLabel('Please answer the incoming call and enter the numbers you hear');
  await phone.fillCode(code, '+4915112348888');
  await phone.page.getByRole('button', { name: 'Verify', disabled: false }).tap();
  await says('Your mobile number has been verified.');
});

it('lets a player who must declare their wealth go on once they have, also after a failure', async () => {
  await phone.signIn('emil');
  const failing = phone.server.faults.add({ path: '/jsapi/verification/menu', status: 500 });
  await phone.open('/casino');
  await says(/Your account is limited/);
  await button('Close').tap();
  failing();

  // The app may also have asked again by itself.
  await button('Try again').or(button('Submit')).first().tap();
  await button('Submit').tap();
  await says('*required field');
  await phone.page.getByRole('radio', { name: 'Up to €20,000' }).tap();
  await phone.page.getByRole('radio', { name: 'Salary' }).tap();
  await phone.page.getByLabel('Please select your occupation').fill('nur');
  await phone.page.getByText('Nurse').tap();
  await button('Submit').tap();
  await says('Please answer this, too');
  await phone.page.getByRole('checkbox').tap();
  await button('Submit').tap();
  await says('Thank you! Your details were updated.');
  await phone.page.getByRole('heading', { name: 'Profile' }).waitFor();

  await phone.open('/account/profile/source-of-wealth');
  await phone.page.getByRole('radio', { name: 'Up to €20,000', checked: true }).waitFor();
  expect(await phone.page.getByRole('button', { name: 'Submit' }).count()).toBe(0);
});
