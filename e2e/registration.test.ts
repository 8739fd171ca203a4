/*
 * Takes new players through the registration steps, and signed-in ones through the form for
 * missing data. The step helpers build on `fill` and `press` and must run in the order of the
 * form: personal data, address, then the code from the server's mailbox. The tests send the final
 * form themselves, because some press the button twice or expect an error. Faults are added before
 * the page or the action that should meet them.
 */
import { pressTwice, startPhone, until } from './phone';

const phone = startPhone();

const field = (label: string) => phone.page.getByLabel(label, { exact: true });
/**
 * Limited to `#root`, so buttons outside it aren't found; the "Ok" of the date picker is looked up
 * on the whole page instead.
 */
const button = (name: string) => phone.page.locator('#root').getByRole('button', { name, exact: true });
const press = (name: string) => button(name).tap();

/**
 * Presses a button that looks disabled but shows validation errors. Only its parent counts as enabled for Playwright.
 */
const pressInactive = (name: string) => button(name).locator('..').tap();

/**
 * Types at the caret like a user and clears nothing, so a field that already has text must be
 * emptied first or set with Playwright's own `fill`.
 */
async function fill(values: Record<string, string>) {
  for (const [label, value] of Object.entries(values)) {
    await field(label).click();
    // Types without a delay between the keys.
    await phone.page.keyboard.type(value);
  }
}

async function fillPersonalInfo() {
  await fill({ Username: 'annabel', 'First Name': 'Ann', 'Last Name': 'Bell' });
  await press('Date of Birth');
  await phone.page.getByRole('button', { name: 'Ok', exact: true }).tap();
  await press('Next');
}

async function fillAddress() {
  await fill({ City: 'Berlin', Street: 'Lindenweg 4', Postcode: '10115' });
  await phone.page.getByRole('checkbox').first().tap();
}

async function confirmCode(to: string) {
  // The code has to reach the mailbox first, hence the wait. It's typed in one go from the first
  // box, and no button is pressed afterwards, so the last digit has to submit it.
  await until(() => phone.server.mailbox.codeOf(to));
  await phone.page.getByLabel('Code 1 / ').click();
  await phone.page.keyboard.type(phone.server.mailbox.codeOf(to) ?? '');
}

/** Waits for the redirect of a new player to the cashier. */
async function waitForSignIn() {
  await phone.page.getByText('0.00', { exact: true }).waitFor();
  await phone.page.getByText('Cashier').waitFor();
}

it('registers a player by e-mail', async () => {
  await phone.open('/registration?bonuscode=WELCOME&partner=player-emma');
  await fill({ Email: 'ann@gmial.com', Password: 'Sunflower8' });
  await phone.page.getByRole('button', { name: 'ann@gmail.com' }).tap();
  expect(await field('Bonus Code').inputValue()).toBe('WELCOME');
  await pressTwice(button('Next'));
  await field('Username').waitFor();

  await pressInactive('Next');
  await phone.page.getByText('This field can not be empty').first().waitFor();
  await fillPersonalInfo();
  await fillAddress();
  // Two presses must act as one; the count of create requests below has to be 1.
  await pressTwice(button('Finish'));
  await confirmCode('ann@gmail.com');
  await waitForSignIn();
  expect(phone.countRequests('/jsapi/user/create')).toBe(1);
  expect(phone.server.players.at(-1)?.partner).toBe('player-emma');
});

it('registers a player by phone', async () => {
  await phone.open('/registration');
  // Leaves a half-typed address behind, which must not block the form for phones.
  await fill({ Email: 'changed my mi' });
  await phone.page.getByRole('tab', { name: 'With phone' }).tap();
  await fill({ 'Mobile phone': '15177788899', Password: 'Sunflower8' });
  await press('Next');
  await fillPersonalInfo();
  await fillAddress();
  await press('Finish');
  await confirmCode('+4915177788899');
  await waitForSignIn();
});

it('starts at the first step after a reload, which loses the form input', async () => {
  await phone.open('/registration');
  await fill({ Email: 'ann@gmail.com', Password: 'Sunflower8' });
  await press('Next');
  await field('Username').waitFor();
  await phone.page.reload();
  await field('Email').waitFor();
});

it('selects a type that the app knows, and also sends what only the form of the other type asks for', async () => {
  const { page } = phone;
  const names = (...fields: string[]) => fields.map((name) => ({ name }));
  // Each type has a single list of fields, hence one step, and "Finish" follows directly. The
  // preferred type is unknown to the app, so it must fall back to another, and the test expects
  // the e-mail form.
  const form = {
    telepathy: [names('password')],
    email: [names('email', 'password', 'bonus_code')],
    phone: [names('phone', 'password')],
  };
  await page.route('**/jsapi/constructor/registration*', (route) =>
    route.fulfill({ json: { data: { form, form_priority: 'telepathy' } } }),
  );
  await phone.open('/registration');
  await fill({ Email: 'ann@velmora.example', 'Bonus Code': 'WELCOME' });
  await page.getByRole('tab', { name: 'With phone' }).tap();
  await fill({ 'Mobile phone': '15177788899', Password: 'Sunflower8' });
  const request = page.waitForRequest('**/jsapi/user/create');
  await press('Finish');
  const sent = (await request).postDataJSON();
  // The bonus code belongs to the e-mail form alone but must be sent with the phone form, whereas
  // the typed address must be left out.
  expect(sent).toMatchObject({ auth_type: 'phone', phone: '+4915177788899', bonus_code: 'WELCOME' });
  expect(sent).toMatchObject({ address_country_iso: 'DE' });
  expect(sent.email).toBeUndefined();
});

it('redirects a new player to the sign-in if the response was lost, and asks for the code there', async () => {
  // The server creates the account but the page gets no answer. That's why signing in with the
  // same number and password works below, and why a code is still due.
  phone.server.faults.add({ path: '/jsapi/user/create', status: 0, isDone: true });
  await phone.open('/registration');
  await phone.page.getByRole('tab', { name: 'With phone' }).tap();
  await fill({ 'Mobile phone': '15177788800', Password: 'Sunflower8' });
  await press('Next');
  await fillPersonalInfo();
  await fillAddress();
  await press('Finish');
  await phone.waitForText('Your account is there. Please sign in');
  await phone.page.getByPlaceholder('Email').fill('+4915177788800');
  await phone.page.getByPlaceholder('Password').fill('Sunflower8');
  await press('Sign in');
  await confirmCode('+4915177788800');
  await waitForSignIn();
});

it('shows each error, and keeps the form input', async () => {
  const { page, server } = phone;
  // Without a realtime connection, the app doesn't refetch the form by itself.
  const connect = server.faults.add({ path: '/stream', status: 0 });
  server.faults.add({ path: '/jsapi/constructor/registration', status: 500, times: 1 });
  // Unlike the other faults with status 500, this one has no `times`, so the check of single
  // fields stays broken. The taken address therefore surfaces only when the second "Finish"
  // reaches the server.
  server.faults.add({ path: '/jsapi/form/validate_field', status: 500 });
  server.faults.add({ path: '/jsapi/user/create', status: 500, times: 1 });

  await phone.open('/registration');
  await page.getByText('Something went wrong. Please try again later.').waitFor();
  await press('Next');
  await field('Email').waitFor();
  connect();
  await fill({ Email: 'emma@velmora.example', Password: 'Sunflower8' });
  await press('Next');
  await fillPersonalInfo();
  await fillAddress();
  await press('Finish');
  await page.getByText('An unexpected error occurred. Please try again later').waitFor();

  // Somebody has this address already: back to its step.
  await press('Finish');
  await page.getByText('There is an account with this already').waitFor();
  expect(await field('Password').inputValue()).toBe('Sunflower8');
  await field('Email').fill('ann@velmora.example');
  await press('Next');
  expect(await field('Last Name').inputValue()).toBe('Bell');
  await press('Next');
  expect(await field('Postcode').inputValue()).toBe('10115');
  await press('Finish');
  await confirmCode('ann@velmora.example');
  await waitForSignIn();
});

it('asks signed-in players for missing account data before they can continue', async () => {
  const { page } = phone;
  await phone.signIn('lena');
  await phone.open('/live-casino');
  const request = page.getByText('Just a few more clicks');
  await request.waitFor();
  await press('Sign Up Now!');
  await page.getByText('This field can not be empty').waitFor();
  await fill({ Username: 'lena_1' });
  await press('Sign Up Now!');
  await request.waitFor({ state: 'detached' });
  await page.getByText('Live', { exact: true }).tap();
  await page.getByRole('button', { name: 'Grand Salon Roulette' }).first().waitFor();
  // Read after the game has appeared, as `count()` doesn't wait; the request must not return on
  // another page.
  expect(await request.count()).toBe(0);
});

it('asks signed-in players for the SMS code of a phone number that was missing, also after a reload', async () => {
  await phone.signIn('jan');
  // A link doesn't lead to the code for somebody else's number.
  await phone.open('/fill-required-fields?phone=%2B4915100000000&userId=player-jan');
  await fill({ 'Mobile phone': '15177788811' });
  await press('Sign Up Now!');
  await phone.waitForText('Verification code sent to');
  await phone.page.reload();
  await confirmCode('+4915177788811');
  await phone.waitForText('Your mobile number has been verified.');
  await phone.waitForText('Select bonus');
});

it('asks players registered by a bank for missing data, and lets them read the terms and correct their phone number', async () => {
  const { page, server } = phone;
  const [player] = server.players;
  const missing = { required_fields: ['phone'], fill_required_fields: ['phone'] };
  // Changes the stored record before the sign-in, so the app loads a player whose phone number is
  // required but empty. If the server had no players, the assignment would go to a throwaway
  // object.
  Object.assign(player?.record ?? {}, { registration_form: 'trustly', phone: '', ...missing });
  await phone.signIn();
  await phone.open('/fill-required-fields');

  await fill({ 'Mobile Number': '15177788800' });
  await pressInactive('Finish');
  await page.getByText('Please agree with our terms and conditions').waitFor();
  await page.getByRole('checkbox').first().tap();
  await page.getByRole('link', { name: 'terms and conditions' }).first().tap();
  await page.getByRole('heading', { name: 'Terms and Conditions' }).waitFor();
  await page.goBack();
  // No second tick is needed, so the checkbox and the number must have survived the visit to the
  // terms.
  await press('Finish');
  await phone.waitForText('Verification code sent to');

  await page.goBack();
  // `fill` would add to the first number, so the field is cleared; the code must then arrive for
  // the corrected one.
  await field('Mobile Number').clear();
  await fill({ 'Mobile Number': '15177788899' });
  await press('Finish');
  await confirmCode('+4915177788899');
  await page.getByText('Verification code sent to').waitFor({ state: 'detached' });
});
