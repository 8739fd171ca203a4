/*
 * Checks the pages whose content is embedded or loaded from elsewhere: chat, sportsbook, trading
 * and text pages. One phone object drives the app, while the helpers below reach into the embedded
 * frame, so a test can act on one side and check the effect on the other. Several tests provoke
 * trouble first, such as a lost connection, a blocked script or a failing request, and then check
 * the recovery. Such a fault has to be in place before the page is opened, and lifted before the
 * retry.
 */
import { pressTwice, startPhone, until } from './phone';

const phone = startPhone();
const { waitForText } = phone;

/**
 * The page is looked up on each call, not once when the file loads. The locator finds its frame
 * anew at each use, so it also works after a reload.
 */
const frame = () => phone.page.frameLocator('iframe');

const press = (name: string | RegExp) => phone.tapInFrame(frame().getByRole('button', { name }));

it('delivers chat messages exactly once despite a lost connection', async () => {
  await phone.signIn();
  await phone.open('/support');
  await press('Chat in the app instead');
  await waitForText('Hello, this is Clara from Velmora. How can I help you?');

  // A message that isn't sent yet survives closing the chat.
  const input = phone.page.getByRole('textbox', { name: 'Write your message' });
  // The draft is filled in but not sent. Closing and reopening the chat has to bring back the same
  // input value.
  await input.fill('My deposit');
  await phone.page.getByRole('button', { name: 'Close' }).tap();
  await phone.page.getByRole('button', { name: 'Messages' }).tap();
  expect(await input.inputValue()).toBe('My deposit');

  const send = async (text: string) => {
    await input.fill(text);
    // Each message is sent with a double press, so the counts of 1 at the end also prove that the
    // second press sends no duplicate.
    await pressTwice(phone.page.getByRole('button', { name: 'Send' }));
  };
  await send('Where is my payout?');
  await waitForText('Where is my payout?');

  // The agent replies while the phone is offline, and the next message is queued.
  await phone.page.context().setOffline(true);
  await send('And the documents?');
  await waitForText('Sending …');
  // The connection stays down for 2.5 seconds while the second message is pending. Going online at
  // once could hide a reply that gets lost during the gap.
  await new Promise((resolve) => setTimeout(resolve, 2500));
  await phone.page.context().setOffline(false);
  await waitForText(/Payouts take up to five minutes/);
  await waitForText(/A photo of your identity card/);
  // The pending mark has to disappear before the next message, which shows that the queued one was
  // delivered after the reconnection.
  await phone.page.getByText('Sending …').waitFor({ state: 'detached' });

  await send('Thank you');
  await waitForText('You are welcome! Is there anything else?');
  for (const text of [
    'Where is my payout?',
    'And the documents?',
    'Thank you',
    /Payouts take up to five minutes/,
    /this is Clara/,
  ]) {
    // An element that is found through both the dialog and the body counts once, so a result of 2
    // means that the text is really shown twice. This covers sent messages as well as replies.
    expect(await phone.page.getByRole('dialog').or(phone.page.locator('body')).getByText(text).count()).toBe(1);
  }
});

it('lets a frame of the sportsbook use its own server', async () => {
  await phone.open('/sports');
  await frame()
    .frameLocator('iframe')
    .getByText(/^Port Marel \d/)
    .waitFor();
});

it('retries the support chat after its external script failed to load', async () => {
  await phone.page.route('**/support/widget.js*', (route) => route.abort());
  await phone.open('/support');
  const again = phone.page.getByRole('button', { name: 'Try again' });
  await again.waitFor();
  // The block has to be removed before the tap, or the second attempt would fail like the first.
  await phone.page.unroute('**/support/widget.js*');
  await again.tap();
  await frame().getByText('Hello! What can I do for you?').waitFor();
});

it('keeps the support chat for the same player only, and other cookies of the site for all', async () => {
  const { page, server } = phone;
  const text = frame().getByPlaceholder('Type your message');
  // This cookie has nothing to do with the chat. It is set first so that the end of the test can
  // show that changing the player leaves it in place.
  await page.context().addCookies([{ name: 'last_partner', value: '7', url: server.address }]);
  await phone.open('/support');
  await text.fill('I can’t sign in');
  // The text was typed by a visitor who then signs in as emma. It is expected to survive, since
  // the visitor and the player are taken to be the same person.
  await phone.signIn('emma');
  await page.reload();
  await frame()
    .getByText(/^Hello Emma/)
    .waitFor();
  expect(await text.inputValue()).toBe('I can’t sign in');

  // Without a sign-out in the app, as after the end of a session.
  await phone.signIn('noah');
  await page.reload();
  await frame()
    .getByText(/^Hello Noah/)
    .waitFor();
  // The greeting for Noah is awaited first, so this reads the chat of the new player, in which the
  // text typed before must not appear.
  expect(await text.inputValue()).toBe('');
  const names = (await page.context().cookies(server.address)).map(({ name }) => name);
  expect(names).toEqual(expect.arrayContaining(['last_partner', 'velmora_sid']));
});

it('leaves the support chat on the first press of the back button', async () => {
  await phone.open('/casino');
  await phone.page.getByText('Menu', { exact: true }).tap();
  await phone.page.getByText('Support', { exact: true }).tap();
  await frame().getByText('Hello! What can I do for you?').waitFor();
  // Goes back by exactly one entry. Navigations inside a frame share the history of the page, so
  // an extra entry made by the chat would use up this step and leave the frame open.
  await phone.page.evaluate(() => history.back());
  await phone.page.locator('iframe').waitFor({ state: 'detached' });
  await phone.page.getByRole('button', { name: 'Cherry Parade' }).first().waitFor();
});

it('allows camera and microphone only in the support chat', async () => {
  const allowedFeatures = () =>
    frame()
      .locator('body')
      .evaluate(() => {
        // The callback runs inside the frame, so `document` is that of the embedded page. The cast
        // is needed because TypeScript's DOM types don't declare `featurePolicy`.
        const { featurePolicy } = document as unknown as { featurePolicy: { allowedFeatures: () => string[] } };
        return featurePolicy.allowedFeatures().filter((feature) => ['camera', 'microphone'].includes(feature));
      });
  await phone.signIn();
  await phone.open('/support');
  expect((await allowedFeatures()).sort()).toEqual(['camera', 'microphone']);
  await phone.open('/sports');
  expect(await allowedFeatures()).toEqual([]);
});

it('keeps the selected bets during a visit to the casino, and toggles the bet slip from the tab bar', async () => {
  await phone.signIn();
  await phone.open('/sports');
  await press('1 1.85');
  await press('X 3.10');
  await press('My bet slip');
  const slip = frame().getByRole('region', { name: 'Bet slip' });
  await slip.waitFor();
  // The tab bar closes a slip that the embedded page has opened.
  await phone.page.getByText('Bet slip', { exact: true }).tap();
  await slip.waitFor({ state: 'detached' });
  await press(/Spin a round in the casino/);
  await phone.page.locator('iframe').waitFor({ state: 'detached' });

  // The embedded page is loaded a second time here. The button for "each of 2" exists only if both
  // bets chosen before the visit to the casino are still there.
  await phone.open('/sports');
  await phone.page.getByText('Bet slip', { exact: true }).tap();
  await frame()
    .getByRole('button', { name: 'Bet €1 on each of 2' })
    .evaluate((button: HTMLElement) => {
      // Both clicks happen within one script call, so no network answer can arrive between them.
      // The request count of 1 shows that the second click places no further bets.
      button.click();
      button.click();
    });
  await frame().getByText('Your bets are placed. Good luck!').waitFor();
  expect(phone.countRequests('/sport/bets')).toBe(1);
  await waitForText('1,282.50');
});

it("opens the sportsbook's page that a notification links to", async () => {
  await phone.signIn();
  await phone.open('/sports');
  const tennis = frame().getByText('M. Larsen – T. Okafor');
  // The tennis match has to be visible first. Otherwise its absence at the end could simply mean
  // that the page hadn't loaded yet.
  await tennis.waitFor();
  await phone.waitForRealtime();
  await phone.triggerSituation('Notification of the sportsbook');
  await phone.page.getByText('Place a bet').tap();
  // The page shows only football.
  await tennis.waitFor({ state: 'detached' });
});

it('drags the quest widget over the sportsbook: back after a short drag, collapsed to a tab after a longer one', async () => {
  await phone.signIn();
  await phone.open('/sports');
  const gauge = phone.page.getByRole('button', { name: /^Bets \d/ });
  // A missing box counts as 0, which fits none of the positions awaited below (8, -116 or less
  // than 0), so the polling goes on until the widget is measurable.
  const left = async () => Math.round((await gauge.boundingBox())?.x ?? 0);
  const drag = async (distance: number) => {
    const { x, y } = (await gauge.boundingBox()) ?? { x: 0, y: 0 };
    const lift = await phone.drag({ x: x + 70, y: y + 60 }, { x: distance });
    // Waits until the widget has followed the finger past the left edge before lifting it. From
    // its resting place at 8, a drag of -40 leads to about -32 and one of -60 to about -52.
    await until(async () => (await left()) < 0);
    await lift();
  };

  await gauge.waitFor();
  await until(async () => (await left()) === 8);
  await drag(-40);
  await until(async () => (await left()) === 8);
  // The limit lies between the two distances: after 40 pixels the widget returns to 8, after 60 it
  // settles at -116, where the "Show" button brings it back.
  await drag(-60);
  await until(async () => (await left()) === -116);
  await phone.page.getByRole('button', { name: 'Show', exact: true }).tap();
  await until(async () => (await left()) === 8);
});

it('opens the content pages from the footer, and renders their tables and special characters', async () => {
  await phone.open('/aboutus');
  // The test starts on the "About us" page, so that link comes fourth, when another page is open.
  // Its heading differs from its link, hence the exception below.
  for (const name of ['Terms and Conditions', 'Responsible Gaming', 'Privacy Policy', 'About us', 'Rules & Payouts']) {
    await phone.page.getByRole('link', { name }).last().tap();
    await phone.page
      .getByRole('heading', { name: name === 'About us' ? 'About Velmora' : name })
      .first()
      .waitFor();
  }
  await phone.open('/termsandconditions');
  await phone.page.getByRole('cell', { name: 'within 5 minutes' }).waitFor();
  // The ampersand has to appear as a plain character. An entity displayed literally, such as
  // "&amp;", wouldn't match.
  await waitForText(/voids all pays & plays/);
  await phone.page.getByText('Promotions Terms', { exact: true }).first().tap();
  await phone.page.getByRole('heading', { name: 'Promotions Terms' }).waitFor();
  await phone.open('/no-such-page');
  await waitForText(/This page doesn’t exist/);
});

it('tells a new player about the e-mailed link, and retries a page that failed to load', async () => {
  const removeFault = phone.server.faults.add({ path: '/jsapi/page', status: 500 });
  await phone.open('/registration/success?email=emma%40velmora.example');
  // The fault is handed over as a function, so that the helper can lift it as part of the retry.
  await phone.tryAgain(removeFault);
  await waitForText('open it to confirm your address');
});

it('shows visitors a game’s info page, and asks them to sign in for trading', async () => {
  await phone.open('/game/cookie-comet');
  await waitForText('Overall impression');
  await phone.page.getByRole('button', { name: 'Sign Up Now' }).waitFor();
  await phone.open('/finance?asset=true');
  await press('Bitcoin');
  await press('Up');
  // The password field is searched in the app and not in the frame: pressing "Up" in the embedded
  // page has to open the sign-in outside it.
  await phone.page.getByPlaceholder('Password').waitFor();
});
