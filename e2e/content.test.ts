import { pressTwice, startPhone, until } from './phone';

const phone = startPhone();
const { says } = phone;

const outside = () => phone.page.frameLocator('iframe');

/** A tap looks in vain for the place of what stands in a page without an origin. */
const press = (name: string | RegExp) => outside().getByRole('button', { name }).dispatchEvent('click');

it('lets a player chat with the agent over a lost connection: nothing is lost, nothing comes twice', async () => {
  await phone.signIn();
  await phone.open('/support');
  await press('Chat in the app instead');
  await says('Hello, this is Clara from Velmora. How can I help you?');

  const send = async (text: string) => {
    await phone.page.getByRole('textbox', { name: 'Write your message' }).fill(text);
    await pressTwice(phone.page.getByRole('button', { name: 'Send' }));
  };
  await send('Where is my payout?');
  await says('Where is my payout?');

  // The answer comes while the phone has no network, and the next question waits.
  await phone.page.context().setOffline(true);
  await send('And the documents?');
  await says('Sending …');
  await new Promise((resolve) => setTimeout(resolve, 2500));
  await phone.page.context().setOffline(false);
  await says(/Payouts take up to five minutes/);
  await says(/A photo of your identity card/);
  await phone.page.getByText('Sending …').waitFor({ state: 'detached' });

  await send('Thank you');
  await says('You are welcome! Is there anything else?');
  for (const text of [
    'Where is my payout?',
    'And the documents?',
    'Thank you',
    /Payouts take up to five minutes/,
    /this is Clara/,
  ]) {
    expect(await phone.page.getByRole('dialog').or(phone.page.locator('body')).getByText(text).count()).toBe(1);
  }
});

it('offers the support chat again when its outside script has failed', async () => {
  await phone.page.route('**/support/widget.js*', (route) => route.abort());
  await phone.open('/support');
  const again = phone.page.getByRole('button', { name: 'Try again' });
  await again.waitFor();
  await phone.page.unroute('**/support/widget.js*');
  await again.tap();
  await outside().getByText('Hello! What can I do for you?').waitFor();
});

it('leads back from the support chat at the first press', async () => {
  await phone.open('/casino');
  await phone.page.getByText('Menu', { exact: true }).tap();
  await phone.page.getByText('Support', { exact: true }).tap();
  await outside().getByText('Hello! What can I do for you?').waitFor();
  await phone.page.evaluate(() => history.back());
  await phone.page.locator('iframe').waitFor({ state: 'detached' });
  await phone.page.getByRole('button', { name: 'Cherry Parade' }).first().waitFor();
});

it('lets only the support use camera and microphone', async () => {
  const usable = () =>
    outside()
      .locator('body')
      .evaluate(() => {
        const { featurePolicy } = document as unknown as { featurePolicy: { allowedFeatures: () => string[] } };
        return featurePolicy.allowedFeatures().filter((feature) => ['camera', 'microphone'].includes(feature));
      });
  await phone.signIn();
  await phone.open('/support');
  expect((await usable()).sort()).toEqual(['camera', 'microphone']);
  await phone.open('/sports');
  expect(await usable()).toEqual([]);
});

it('keeps the bets that were picked over a trip to the casino, and the bet slip in step with the way back', async () => {
  await phone.signIn();
  await phone.open('/sports');
  await press('1 1.85');
  await press('X 3.10');
  await press('My bet slip');
  const slip = outside().getByRole('region', { name: 'Bet slip' });
  await slip.waitFor();
  // What the page has opened the tab bar closes.
  await phone.page.getByText('Bet slip', { exact: true }).tap();
  await slip.waitFor({ state: 'detached' });
  await press(/Spin a round in the casino/);
  await phone.page.locator('iframe').waitFor({ state: 'detached' });

  await phone.open('/sports');
  await phone.page.getByText('Bet slip', { exact: true }).tap();
  await outside()
    .getByRole('button', { name: 'Bet €1 on each of 2' })
    .evaluate((button: HTMLElement) => {
      button.click();
      button.click();
    });
  await outside().getByText('Your bets are placed. Good luck!').waitFor();
  expect(phone.countAsked('/sport/bets')).toBe(1);
  await says('1,282.50');
});

it('lets the quest over the sportsbook be dragged: a little and it returns, further and it leaves a tab', async () => {
  await phone.signIn();
  await phone.open('/sports');
  const gauge = phone.page.getByRole('button', { name: /^Bets \d/ });
  const left = async () => Math.round((await gauge.boundingBox())?.x ?? 0);
  const drag = async (distance: number) => {
    const { x, y } = (await gauge.boundingBox()) ?? { x: 0, y: 0 };
    const lift = await phone.drag({ x: x + 70, y: y + 60 }, { x: distance });
    await until(async () => (await left()) < 0);
    await lift();
  };

  await gauge.waitFor();
  await until(async () => (await left()) === 8);
  await drag(-40);
  await until(async () => (await left()) === 8);
  await drag(-60);
  await until(async () => (await left()) === -116);
  await phone.page.getByRole('button', { name: 'Show', exact: true }).tap();
  await until(async () => (await left()) === 8);
});

it('leads from the footer and from page to page, with tables and signs as they were written', async () => {
  await phone.open('/aboutus');
  for (const name of ['Terms and Conditions', 'Responsible Gaming', 'Privacy Policy', 'About us', 'Rules & Payouts']) {
    await phone.page.getByRole('link', { name }).last().tap();
    await phone.page
      .getByRole('heading', { name: name === 'About us' ? 'About Velmora' : name })
      .first()
      .waitFor();
  }
  await phone.open('/termsandconditions');
  await phone.page.getByRole('cell', { name: 'within 5 minutes' }).waitFor();
  await says(/voids all pays & plays/);
  await phone.page.getByText('Promotions Terms', { exact: true }).first().tap();
  await phone.page.getByRole('heading', { name: 'Promotions Terms' }).waitFor();
  await phone.open('/no-such-page');
  await says(/This page doesn’t exist/);
});

it('tells a new player of the mailed link, and lets a page that failed be asked for again', async () => {
  const mend = phone.server.faults.add({ path: '/jsapi/page', status: 500 });
  await phone.open('/registration/success?email=emma%40velmora.example');
  await phone.tryAgain(mend);
  await says('open it to confirm your address');
});

it('shows visitors a game’s own page, and opens the trading terminal with its assets', async () => {
  await phone.open('/game/cookie-comet');
  await says('Overall impression');
  await phone.page.getByRole('button', { name: 'Sign Up Now' }).waitFor();
  await phone.open('/finance?asset=true');
  await press('Bitcoin');
  await press('Up');
  await phone.page.getByPlaceholder('Password').waitFor();
});
