import { startPhone, until } from './phone';

const phone = startPhone();
const PASSWORD = 'Velmora1';
const LOGIN = '/jsapi/user/login';

const byRole = (name: string) => phone.page.getByRole('button', { name, exact: true });
const balance = () => phone.page.getByText('1,284.50');
const waitForSignIn = () => balance().first().waitFor();

async function fillIn(login: string, password = PASSWORD) {
  await phone.page.getByPlaceholder('Email').fill(login);
  await phone.page.getByPlaceholder('Password').fill(password);
}

async function signIn(name: string, password?: string) {
  await fillIn(`${name}@velmora.example`, password);
  await byRole('Sign in').tap();
}

it('signs in with Enter, and signs out from the menu', async () => {
  const { page } = phone;
  await phone.open();
  await page.getByText('Log in').tap();
  await page.getByPlaceholder('Email').fill('emma@velmora.example');
  await page.keyboard.press('Enter');
  await page.keyboard.type(PASSWORD);
  await page.keyboard.press('Enter');
  await waitForSignIn();

  await page.getByText('Menu').tap();
  await page.getByText('Log out').tap();
  await page.getByText('Log in').waitFor();
});

it('loads games and signs in after the visitor’s session has expired', async () => {
  const { page } = phone;
  const expire = () => phone.triggerSituation('All sessions expire, those of visitors, too');
  await phone.open('/login');
  await page.getByPlaceholder('Email').waitFor();
  await expire();
  await page.getByText('Casino', { exact: true }).tap();
  await page.getByRole('button', { name: 'Cherry Parade' }).first().waitFor();

  await page.getByText('Log in').tap();
  await fillIn('emma@velmora.example');
  await expire();
  await byRole('Sign in').tap();
  await waitForSignIn();
});

describe('ignores the response of a sign-in', () => {
  const loginResponse = () => phone.page.waitForResponse((response) => response.url().endsWith(LOGIN));
  const expectSignedOut = async () => {
    await byRole('Sign in').waitFor();
    expect(await balance().count()).toBe(0);
  };

  it('after another player has started to sign in', async () => {
    const { page, server } = phone;
    await phone.open('/login');
    const response = loginResponse();
    server.faults.add({ path: LOGIN, delay: 3000, times: 1 });
    await signIn('emma');
    await page.getByText('Casino', { exact: true }).tap();
    // Until the lobby has loaded, the form stays on the page.
    await byRole('Sign in').waitFor({ state: 'detached' });
    await page.getByText('Log in').tap();
    await signIn('noah', 'wrong');
    await phone.waitForText('Wrong login or password');
    await response;
    await expectSignedOut();
  });

  it('after the modal for the code was closed', async () => {
    const { page, server } = phone;
    await phone.open('/login');
    await signIn('mia');
    await phone.fillCode(page.getByLabel('tfa-input'), 'mia@velmora.example');
    const response = loginResponse();
    server.faults.add({ path: LOGIN, delay: 1000, times: 1 });
    await page.keyboard.press('Enter');
    await byRole('Cancel').tap();
    await response;
    await until(() => phone.countRequests('/jsapi/user/logout') > 0);
    await expectSignedOut();
  });
});

it('returns to the game that the visitor has come from', async () => {
  const { page, server } = phone;
  let path: string | undefined;
  page.on('console', (message) => {
    // The app logs each screen change as "from => [to]".
    path = / => \[(.*)\]/.exec(message.text())?.[1] ?? path;
  });
  await page.request.post(`${server.address}/console/session`, { data: { layout: 'b2b_2' } });
  await phone.open('/game/neon-ronin');
  await byRole('Sign Up').tap();
  await until(() => path === '/registration');
  await byRole('Sign In').first().tap();
  await signIn('leo');
  await until(() => path === '/game-iframe/neon-ronin');
});

it('returns to the page before the registration, from where "Back" leads on to the one before', async () => {
  const { page } = phone;
  await phone.open('/casino');
  await page.getByRole('tab', { name: 'Live' }).tap();
  await page.waitForURL('**/live-casino');
  await page.getByRole('tab', { name: 'Sign up' }).tap();
  await page.waitForURL('**/registration*');
  await page.getByText('Log in').tap();
  await signIn('emma');
  await page.waitForURL('**/live-casino');
  await waitForSignIn();
  await page.goBack();
  await page.waitForURL('**/casino');
});

it.each([
  ['page', ['Log in']],
  ['demo', ['Play Demo', 'Sign In']],
])('opens a game after a sign-in from its %s, and doesn\'t start it again after "Back"', async (_, way) => {
  const { page } = phone;
  await phone.open('/search/casino');
  await page.getByPlaceholder('Game Search').fill('bastet');
  await byRole("Bastet's Nine Lives").tap();
  await phone.waitForText('Overall impression');
  for (const name of way) await page.getByText(name, { exact: true }).last().tap();
  await signIn('emma');
  await page.waitForURL('**/game-iframe/bastets-nine-lives?*');
  await page.goBack();
  await page.waitForURL('**/search/casino*');
});

it('returns directly to the page that required the sign-in', async () => {
  const { page } = phone;
  const paths: string[] = [];
  page.on('console', (message) => {
    const [, path] = / => \[(.*)\]/.exec(message.text()) ?? [];
    if (path) paths.push(path);
  });
  await phone.open('/finance');
  await page.frameLocator('iframe').getByText('Up', { exact: true }).dispatchEvent('click');
  await signIn('emma');
  await waitForSignIn();
  await page.frameLocator('iframe').getByText('Up', { exact: true }).waitFor();
  expect(paths).toEqual(['/finance', '/login', '/finance']);
});

it.each([
  ['login', 'this tab'],
  ['login', 'another tab'],
  ['registration', 'another tab'],
])('opens the wanted page after a reload of the %s page and a sign-in in %s', async (first, tab) => {
  const { page, server } = phone;
  // Visitors who have signed in before get the sign-in page instead of the registration.
  const cookie = { name: 'tutor_passed', value: 'true', url: server.address };
  if (first === 'login') await page.context().addCookies([cookie]);
  await phone.open('/account/promo/shop');
  await page.waitForURL(`**/${first}*`);
  // Signing in with a social network opens another tab, and then reloads this one.
  if (tab === 'another tab') await phone.signIn('emma');
  await page.reload();
  if (tab === 'this tab') await signIn('emma');
  await page.waitForURL('**/account/promo/shop');
  await waitForSignIn();
});

it('opens the wanted page after a reload on the way from the registration to the sign-in', async () => {
  const { page } = phone;
  await phone.open('/account/promo/shop');
  await page.waitForURL('**/registration*');
  await page.getByText('Log in').tap();
  await page.waitForURL('**/login');
  await page.reload();
  await signIn('emma');
  await page.waitForURL('**/account/promo/shop');
});

it.each([
  ['/casino/slots/theme-is-2', () => phone.page.getByRole('button', { name: /^Nugget Creek/ })],
  ['/games/contributions', () => phone.page.getByText(/^(Wagering|Umsatz):/).first()],
  ['/finance', () => phone.page.locator('iframe')],
])('still shows the contents of %s when the texts of the player’s language arrive later', async (path, getContent) => {
  const { page, server } = phone;
  Object.assign(server.players.find(({ login }) => login.startsWith('emma'))?.record ?? {}, { lang: 'de' });
  server.faults.add({ path: '/static/translations/de', delay: 3_000 });
  await phone.open(path);
  await getContent().waitFor();
  await page.getByText('Log in', { exact: true }).tap();
  await signIn('emma');
  await getContent().waitFor();
  await phone.waitForText('Menü');
  // The data is reset right after the change of the texts.
  await page.waitForTimeout(500);
  await getContent().waitFor();
});

it('accepts phone numbers, and e-mail addresses that start with digits', async () => {
  const { page } = phone;
  await phone.open('/login');
  for (const email of ['1989+anna@velmora.example', '11.1-anna@velmora.example', '007bond@velmora.example']) {
    await page.getByPlaceholder('Email').fill('');
    await page.keyboard.type(email);
    expect(await page.getByPlaceholder('Email').inputValue()).toBe(email);
  }

  await page.getByPlaceholder('Email').fill('');
  await page.keyboard.type('4915112345678');
  await page.getByPlaceholder('Password').fill(PASSWORD);
  expect(await page.locator('[aria-invalid=true]').count()).toBe(0);
  await byRole('Sign in').tap();
  await waitForSignIn();
});

it('sends a link for a forgotten password', async () => {
  const { page, server } = phone;
  await phone.open('/login');
  await signIn('eva');
  await page.getByText('You have entered a wrong password several times').waitFor();

  // Waits for the captcha first: until this page has loaded, the sign-in page shows the same field.
  await typeCaptcha(() => '????');
  await page.getByPlaceholder('Email').fill('eva@velmora.example');
  await byRole('Password Reset').tap();
  await page.getByText('The characters are wrong').waitFor();

  await page.getByPlaceholder('Email').fill('nobody@velmora.example');
  await typeCaptcha(() => phone.readNewCaptcha());
  await byRole('Password Reset').tap();
  const error = page.getByText('We know no account with this');
  await error.waitFor();
  await typeCaptcha(() => phone.readNewCaptcha());
  await expect(error.isVisible()).resolves.toBe(true);

  await page.getByPlaceholder('Email').fill('eva@velmora.example');
  await byRole('Password Reset').tap();
  await page.getByText('We just have sent you a password reset link.').waitFor();
  await page.getByText('eva@velmora.example', { exact: true }).waitFor();
  expect(server.mailbox.codeOf('eva@velmora.example')).toBeDefined();
});

/** Fills in the captcha after its image has loaded, since loading clears the field. */
async function typeCaptcha(read: () => string | Promise<string>) {
  await byRole('Refresh').tap({ trial: true });
  await phone.page.getByPlaceholder('Enter the characters').fill(await read());
}

it('asks for the two-factor code until it is correct', async () => {
  const { page } = phone;
  await phone.open('/login');
  await signIn('mia');
  const code = page.getByLabel('tfa-input');
  await code.fill('12345');
  await code.press('Enter');
  await page.getByText('Must be 6 characters').waitFor();
  await code.clear();
  // Types with a delay, since the form needs a moment after an error.
  await code.pressSequentially('nonono', { delay: 50 });
  await code.press('Enter');
  await page.getByText('The code is wrong').waitFor();
  await phone.fillCode(code, 'mia@velmora.example');
  await code.press('Enter');
  await waitForSignIn();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});

it('asks for an e-mailed code after the two-factor code', async () => {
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
  await waitForSignIn();
});

it('still asks for an e-mailed code after a reload', async () => {
  const { page, server } = phone;
  const to = 'ida@velmora.example';
  await phone.open('/login');
  await signIn('ida');
  await page.getByText('Dear Player').waitFor();

  const removeFault = server.faults.add({ path: '/jsapi/user/info', status: 500 });
  await page.reload();
  await phone.tryAgain(removeFault);
  await page.getByLabel(/^Code 1 \//).tap();
  await page.keyboard.type(server.mailbox.codeOf(to) ?? '');
  await waitForSignIn();
});

it('asks for an SMS code, also after a reload, without the phone number in the address bar', async () => {
  const { page, server } = phone;
  await phone.open('/login');
  await signIn('pia');
  await page.getByLabel(/^Code 1 \//).waitFor();
  await page.reload();
  await page.getByLabel(/^Code 1 \//).tap();
  expect(page.url()).toMatch(/\/registration\?(?!.*(phone=|userId))/);
  await page.keyboard.type(server.mailbox.codeOf('+4915112345614') ?? '');
  await waitForSignIn();
});

it.each([
  ['ida@velmora.example', '/jsapi/user/confirm_reg_digit_code'],
  ['+4915112345614', '/jsapi/user/account/code/verify'],
])('accepts the code sent to %s after a wrong one, even if it was corrected before the response', async (to, path) => {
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
  await waitForSignIn();
});

it('requests a new reCAPTCHA token for every attempt', async () => {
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
  await waitForSignIn();
  expect(new Set(tokens).size).toBe(2);
});

describe('keeps the form input, and shows the state, when the server', () => {
  it.each([
    ['rejects it', { status: undefined, password: 'Wrong1234' }, 'Wrong login or password'],
    ['fails', { status: 500 }, 'Server error'],
    ['is unreachable', { status: 0 }, 'Server error'],
  ])('%s', async (_, { status, password }: { status?: number; password?: string }, text) => {
    const { page, server } = phone;
    const removeFault = status === undefined ? () => {} : server.faults.add({ path: LOGIN, status });
    await phone.open('/login');
    await signIn('emma', password);
    await page.getByText(text).first().waitFor();
    removeFault();
    if (password) await page.getByPlaceholder('Password').fill(PASSWORD);
    await byRole('Sign in').tap();
    await waitForSignIn();
  });

  it('is slow', async () => {
    const { page, server } = phone;
    server.faults.add({ path: LOGIN, delay: 1500 });
    await phone.open('/login');
    await signIn('emma');
    await page.locator('[aria-busy=true]', { hasText: 'Sign in' }).waitFor();
    await waitForSignIn();
  });
});

it("requires the player's location under Ontario's rules", async () => {
  const { page, server } = phone;
  await phone.triggerSituation("Ontario's rules on or off");
  await phone.open('/login');
  // The tap fails if the badge has no width.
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
  await waitForSignIn();
});

it('returns from a social network to the browser', async () => {
  const { page } = phone;
  await phone.open('/login');
  const opened = page.waitForEvent('popup');
  await byRole('Google').tap();
  const tab = await opened;
  await tab.getByText('Go on as Emma').tap();
  for (const one of [tab, page]) await one.getByText('1,284.50').waitFor();
});

it('opens the sign-in of a social network in place if the browser refuses a new window', async () => {
  const { page } = phone;
  await page.addInitScript(() => {
    window.open = () => null;
  });
  await phone.open('/login');
  await byRole('Google').tap();
  await page.waitForURL(/google/);
});
