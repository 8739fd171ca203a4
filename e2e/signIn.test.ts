import { startPhone, until } from './phone';

const phone = startPhone();
const PASSWORD = 'Velmora1';
const LOGIN = '/jsapi/user/login';

const byRole = (name: string) => phone.page.getByRole('button', { name, exact: true });
const balance = () => phone.page.getByText('1,284.50');
const isIn = () => balance().first().waitFor();

async function fillIn(login: string, password = PASSWORD) {
  await phone.page.getByPlaceholder('Email').fill(login);
  await phone.page.getByPlaceholder('Password').fill(password);
}

async function signIn(name: string, password?: string) {
  await fillIn(`${name}@velmora.example`, password);
  await byRole('Sign in').tap();
}

it('signs in from the menu by the keyboard alone, and out again', async () => {
  const { page } = phone;
  await phone.open();
  await page.getByText('Menu').tap();
  await page.getByText('Sign in').tap();
  await page.getByPlaceholder('Email').fill('emma@velmora.example');
  await page.keyboard.press('Enter');
  await page.keyboard.type(PASSWORD);
  await page.keyboard.press('Enter');
  await isIn();

  await page.getByText('Menu').tap();
  await page.getByText('Log out').tap();
  await page.getByText('Promo', { exact: true }).waitFor();
});

describe('lets nobody in after all when the server answers', () => {
  const answered = () => phone.page.waitForResponse((response) => response.url().endsWith(LOGIN));
  const isOut = async () => {
    await byRole('Sign in').waitFor();
    expect(await balance().count()).toBe(0);
  };

  it('after someone else has come to the form', async () => {
    const { page, server } = phone;
    await phone.open('/login');
    const answer = answered();
    server.faults.add({ path: LOGIN, delay: 3000, times: 1 });
    await signIn('emma');
    await page.getByText('Casino', { exact: true }).tap();
    await page.getByText('Menu').tap();
    await page.getByText('Sign in').tap();
    await signIn('noah', 'wrong');
    await phone.says('Wrong login or password');
    await answer;
    await isOut();
  });

  it('after the window for the code was closed', async () => {
    const { page, server } = phone;
    await phone.open('/login');
    await signIn('mia');
    await phone.fillCode(page.getByLabel('tfa-input'), 'mia@velmora.example');
    const answer = answered();
    server.faults.add({ path: LOGIN, delay: 1000, times: 1 });
    await page.keyboard.press('Enter');
    await byRole('Cancel').tap();
    await answer;
    await until(() => phone.countAsked('/jsapi/user/logout') > 0);
    await isOut();
  });
});

it('leads back to the game from which the visitor came', async () => {
  const { page, server } = phone;
  let place: string | undefined;
  page.on('console', (message) => {
    // The log is grouped by screen.
    place = / => \[(.*)\]/.exec(message.text())?.[1] ?? place;
  });
  await page.request.post(`${server.address}/console/session`, { data: { layout: 'b2b_2' } });
  await phone.open('/game/neon-ronin');
  await byRole('Sign Up').tap();
  await until(() => place === '/registration');
  await byRole('Sign In').first().tap();
  await signIn('leo');
  await until(() => place === '/game-iframe/neon-ronin');
});

it('leads straight back to the page that has asked for the sign-in', async () => {
  const { page } = phone;
  const places: string[] = [];
  page.on('console', (message) => {
    const [, place] = / => \[(.*)\]/.exec(message.text()) ?? [];
    if (place) places.push(place);
  });
  await phone.open('/finance');
  await page.frameLocator('iframe').getByText('Up', { exact: true }).dispatchEvent('click');
  await signIn('emma');
  await isIn();
  await page.frameLocator('iframe').getByText('Up', { exact: true }).waitFor();
  expect(places).toEqual(['/finance', '/login', '/finance']);
});

it('takes a phone number, and an address that begins like one', async () => {
  const { page } = phone;
  await phone.open('/login');
  await page.getByPlaceholder('Email').tap();
  await page.keyboard.type('1989anna@velmora.example');
  expect(await page.getByPlaceholder('Email').inputValue()).toBe('1989anna@velmora.example');

  await page.getByPlaceholder('Email').fill('');
  await page.keyboard.type('4915112345678');
  await page.getByPlaceholder('Password').fill(PASSWORD);
  expect(await page.locator('[aria-invalid=true]').count()).toBe(0);
  await byRole('Sign in').tap();
  await isIn();
});

it('sends a link to who has forgotten the password', async () => {
  const { page, server } = phone;
  await phone.open('/login');
  await signIn('eva');
  await page.getByText('You have entered a wrong password several times').waitFor();

  // The sign-in page, which has a field for the address too, goes when this one has loaded.
  await typeCaptcha(() => '????');
  await page.getByPlaceholder('Email').fill('eva@velmora.example');
  await byRole('Password Reset').tap();
  await page.getByText('The characters are wrong').waitFor();

  await page.getByPlaceholder('Email').fill('nobody@velmora.example');
  await typeCaptcha(() => phone.readNewCaptcha());
  await byRole('Password Reset').tap();
  const refusal = page.getByText('We know no account with this');
  await refusal.waitFor();
  await typeCaptcha(() => phone.readNewCaptcha());
  await expect(refusal.isVisible()).resolves.toBe(true);

  await page.getByPlaceholder('Email').fill('eva@velmora.example');
  await byRole('Password Reset').tap();
  await page.getByText('We just have sent you a password reset link.').waitFor();
  await page.getByText('eva@velmora.example', { exact: true }).waitFor();
  expect(server.mailbox.codeOf('eva@velmora.example')).toBeDefined();
});

/** Each picture that comes empties the field. */
async function typeCaptcha(read: () => string | Promise<string>) {
  await byRole('Refresh').tap({ trial: true });
  await phone.page.getByPlaceholder('Enter the characters').fill(await read());
}

it('asks for the second factor until the code is right', async () => {
  const { page } = phone;
  await phone.open('/login');
  await signIn('mia');
  const code = page.getByLabel('tfa-input');
  await code.fill('12345');
  await code.press('Enter');
  await page.getByText('Must be 6 characters').waitFor();
  await code.clear();
  // The form takes a moment after its refusal, less than anyone needs to type.
  await code.pressSequentially('nonono', { delay: 50 });
  await code.press('Enter');
  await page.getByText('The code is wrong').waitFor();
  await phone.fillCode(code, 'mia@velmora.example');
  await code.press('Enter');
  await isIn();
  expect(await page.getByRole('dialog').count()).toBe(0);
});

it('asks for the code of a letter after the second factor', async () => {
  const { page, server } = phone;
  const to = 'mia@velmora.example';
  Object.assign(server.players.find(({ login }) => login === to) ?? {}, { unconfirmed: 'emailCode' });
  await phone.open('/login');
  await signIn('mia');
  await phone.fillCode(page.getByLabel('tfa-input'), to);
  await page.keyboard.press('Enter');
  await page.getByText('Dear Player').waitFor();
  await page.getByLabel(/^Code 1 \//).tap();
  await page.keyboard.type(server.mailbox.codeOf(to) ?? '');
  await isIn();
});

it.each([
  ['ida@velmora.example', '/jsapi/user/confirm_reg_digit_code'],
  ['+4915112345614', '/jsapi/user/account/code/verify'],
])('takes the code that went to %s after a wrong one, which the player has corrected too early', async (to, path) => {
  const { page, server } = phone;
  server.faults.add({ path, delay: 3000, times: 1 });
  await phone.open('/login');
  await signIn(to.startsWith('ida') ? 'ida' : 'pia');
  await page.getByLabel(/^Code 1 \//).tap();
  const code = server.mailbox.codeOf(to) ?? '';
  await page.keyboard.type(code.replace(/\d/g, (digit) => String(9 - Number(digit))));
  await page.getByLabel(/^Code 1 \//).tap();
  await page.keyboard.type(code);
  await page.getByText(/The code (is wrong|you entered isn’t correct)/).waitFor();
  await page.keyboard.type(code);
  await isIn();
});

it('proves anew with every try that no robot signs in', async () => {
  const { page } = phone;
  const tokens: string[] = [];
  await page.route(`**${LOGIN}`, (route) => {
    const { captcha } = route.request().postDataJSON();
    if (captcha) tokens.push(captcha);
    return tokens.length === 1 ? route.abort() : route.continue();
  });
  await phone.open('/login');
  await signIn('leo');
  await page.getByText('Server error').waitFor();
  await byRole('Sign in').tap();
  await isIn();
  expect(new Set(tokens).size).toBe(2);
});

describe('keeps what was typed, and says what happened, when the server', () => {
  it.each([
    ['refuses', { status: undefined, password: 'Wrong1234' }, 'Wrong login or password'],
    ['fails', { status: 500 }, 'Server error'],
    ['can not be reached', { status: 0 }, 'Server error'],
  ])('%s', async (_, { status, password }: { status?: number; password?: string }, text) => {
    const { page, server } = phone;
    const mend = status === undefined ? () => {} : server.faults.add({ path: LOGIN, status });
    await phone.open('/login');
    await signIn('emma', password);
    await page.getByText(text).first().waitFor();
    mend();
    if (password) await page.getByPlaceholder('Password').fill(PASSWORD);
    await byRole('Sign in').tap();
    await isIn();
  });

  it('answers late', async () => {
    const { page, server } = phone;
    server.faults.add({ path: LOGIN, delay: 1500 });
    await phone.open('/login');
    await signIn('emma');
    await page.locator('[aria-busy=true]', { hasText: 'Sign in' }).waitFor();
    await isIn();
  });
});

it("lets nobody in without a position under Ontario's rules", async () => {
  const { page, server } = phone;
  await phone.situation("Ontario's rules on or off");
  await phone.open('/login');
  // A badge without a width can't be tapped.
  await page.getByRole('link', { name: 'Ontario' }).tap({ trial: true });
  await fillIn('emma@velmora.example');
  expect(await byRole('Sign in').isDisabled()).toBe(true);
  await page.getByRole('checkbox').tap();

  await byRole('Sign in').tap();
  await page.getByText('Please allow geolocation').waitFor();
  await byRole('Close').tap();

  await page.context().setGeolocation({ latitude: 43.65, longitude: -79.38 });
  await page.context().grantPermissions(['geolocation'], { origin: server.address });
  await byRole('Sign in').tap();
  await isIn();
});
