/*
 * Plays through tournaments, contests and lotteries in a browser page that the tests share through
 * one phone object. The first test makes its own progress by playing rounds and then looks for
 * their effect on three kinds of competition. The others rely on data that the server already
 * holds, or push a change to the open page through the server's emit function. Most steps wait for
 * a text or element to appear, so a missing result shows up as a timeout.
 */
import { startPhone } from './phone';

const phone = startPhone();

const waitForText = (text: string | RegExp) => phone.page.getByText(text, { exact: true }).first().waitFor();

it('counts rounds towards a tournament, a contest and a lottery', async () => {
  await phone.signIn();
  await phone.open('/game-iframe/neon-ronin');
  const spin = phone.page.frameLocator('iframe').locator('#spin');
  // The contest requires two bets of €1.
  for (const _ of [1, 2]) {
    // The wait is set up before the tap, because a response that arrives before anyone listens
    // would be missed. Awaiting it in each pass keeps the two rounds from overlapping.
    const played = phone.page.waitForResponse(
      (answer) => answer.url().includes('/play/') && answer.request().method() === 'POST',
    );
    await phone.tapInFrame(spin);
    await played;
  }
  await waitForText('You have qualified for the following contest Coffee Break Cup!');
  await phone.page.getByRole('button', { name: 'Go' }).tap();
  await waitForText('qualified');

  await phone.open('/tournaments/midnight-race');
  await waitForText('You');

  await phone.open('/lotteries/lucky-ten-minutes');
  // Two rounds were played, so two tickets are expected, and nth(1) waits for the second one.
  await phone.page.getByRole('button', { name: 'Your tickets: 2' }).tap();
  await phone.page
    .getByRole('dialog')
    .getByText(/^\w{3}-\d{5}$/)
    .nth(1)
    .waitFor();
});

it('paginates and searches the lottery tickets', async () => {
  await phone.signIn();
  await phone.open('/lotteries/friday-draw');
  // The previous draw has the tickets of a whole week.
  await phone.page
    .getByRole('link', { name: /^\d\d\.\d\d\.\d{4}$/ })
    .first()
    .tap();
  await phone.page.getByRole('button', { name: 'Your tickets: 46' }).tap();
  const window = phone.page.getByRole('dialog');
  const tickets = window.getByText(/^\w{3}-\d{5}$/);
  await window.getByRole('button', { name: 'Page 3' }).tap();
  // Page 3 holds the rest of the 46 tickets: 46 = 20 + 20 + 6. Index 6 is the seventh ticket, so
  // its removal shows that the full page before has gone and the count can be read.
  await tickets.nth(6).waitFor({ state: 'detached' });
  expect(await tickets.count()).toBe(6);
  const ticket = (await tickets.first().textContent()) ?? '';
  // The ticket is typed in lower case, so the search has to ignore case to find it.
  await window.getByRole('textbox').fill(ticket.toLowerCase());
  await tickets.nth(1).waitFor({ state: 'detached' });
  expect(await tickets.allTextContents()).toEqual([ticket]);
});

it('updates the prize fund live on the lobby’s card and on the tournament’s page', async () => {
  const { address, emit } = phone.server;
  const answer = await phone.page.request.get(`${address}/jsapi/tournaments`);
  const [race] = (await answer.json()).data.tournaments;
  // The event carries hundredths of a euro: 9,000,000 becomes 900,000,000 and is displayed as
  // €9,000,000.
  const raise = (euros: number) =>
    emit('change_prize_fund', { tournament_id: race._id, prize_fund_by_currency: { EUR: euros * 100 } });

  await phone.open('/casino');
  await phone.page.getByRole('link', { name: 'Midnight Race' }).last().scrollIntoViewIfNeeded();
  raise(9_000_000);
  const fund = phone.page.getByRole('img', { name: /^€9,000,0/ });
  await fund.waitFor();

  await fund.tap();
  await waitForText('Tournament info');
  raise(9_100_000);
  await waitForText('€9,100,000.00');
});

it('resumes the countdown after visiting an earlier round, and shows the 404 page for unknown competitions', async () => {
  await phone.open('/tournaments/midnight-race');
  await waitForText('Ends in:');
  await phone.page
    .getByRole('link', { name: /^\d\d\.\d\d\.\d{4}$/ })
    .first()
    .tap();
  await waitForText('FINISHED');
  await phone.page.goBack();
  await waitForText('Ends in:');

  for (const path of ['/contests/spring', '/tournaments/midnight-race/2020-01-01', '/lotteries/spring']) {
    await phone.open(path);
    await waitForText('Oops! This page doesn’t exist');
  }
});
