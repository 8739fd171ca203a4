/*
 * Checks the money rules of the server through its own interfaces: tests sign sample players in,
 * send the requests of the app, the cashier and the games, and compare answers and balances.
 * Records, bets and awards count in hundredths of the currency, while deposits and payouts are
 * requested in whole units, so `payIn(10)` adds 1,000. Time moves through `pass` or
 * `jest.setSystemTime`, and a mocked `Math.random` decides games and draws. Each test gets a new
 * server, so nothing carries over from one to the next.
 */
import type { Data } from './feature';
import { PAYOUT_TIME } from './features/cashier/payments';
import { texts } from './features/content/pageTexts';
import { deal } from './features/play/deal';
import { spin } from './features/play/reels';
import { ownMoneyIn } from './features/player/changeBalance';
import { seededRandom } from './seededRandom';
import { type DemoServer, startServer } from './server';
import type { Player } from './sessions';
import { DAY, HOUR, MINUTE, SECOND } from './time';

let server: DemoServer;

beforeEach(async () => {
  // Only the clock and intervals are faked: real requests need the other timers.
  jest.useFakeTimers({
    // A Monday, so that the Friday Draw doesn't pay prizes during the tests.
    now: new Date('2026-03-16T12:00'),
    doNotFake: ['setTimeout', 'clearTimeout', 'setImmediate', 'nextTick', 'queueMicrotask'],
  });
  // Has to come after the timers are faked. Intervals that the server creates at its start would
  // otherwise be real ones, and `pass` couldn't advance them.
  server = await startServer();
});
afterEach(async () => {
  // Closes the server while the fake timers are still installed, so that a fake interval is
  // cleared by the matching fake function.
  await server.close();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * Sends a POST if there is a body, otherwise a GET; the remaining properties become headers. The
 * status isn't checked, so tests look for errors in the JSON itself. An answer that isn't JSON
 * rejects.
 */
async function request(address: string, { body, ...headers }: { body?: object } & Record<string, unknown> = {}) {
  const response = await fetch(address, {
    method: body ? 'POST' : 'GET',
    headers: { 'Content-Type': 'application/json', ...headers } as Record<string, string>,
    body: body && JSON.stringify(body),
  });
  return (await response.json()) as Data;
}

/** Signs a player in, and returns functions that send the requests of the app and of third-party pages. */
async function signIn(name: string) {
  // This first request has no session yet, so the `sid` comes from the answer. Later requests send
  // it both as a header and as a cookie.
  const { sid } = (await request(`${server.address}/jsapi/user/info`)).meta;
  const own = { 'X-Sid': sid, Cookie: `velmora_sid=${sid}` };
  const login = `${name}@velmora.example`;
  // The console assigns the session to a player by login alone, so no password is needed here.
  await request(`${server.address}/console/session`, { ...own, body: { player: login } });
  // The server runs in this process, so `record` is the object that it works with. Tests see
  // changes without another request, and some write to it to prepare a case.
  const { record } = server.players.find((player) => player.login === login) ?? {};
  if (!record) throw new Error(`Nobody is called ${name}`);

  const jsapi = async (path: string, body?: object) =>
    (await request(`${server.address}/jsapi/${path}`, { ...own, body })).data;
  // The key in the path tells the cashier who is asking: the session's header and cookie aren't
  // sent to the outside address.
  const cash = async (path: string, body: object) => {
    const { cash_key } = await jsapi('cash/url', {});
    return request(`${server.outsideAddress}/cashier/${path}/${cash_key}`, { body });
  };
  return {
    record,
    jsapi,
    cash,
    // Takes the currency from the record at the time of the call, so a test has to select another
    // wallet before it opens the game. The answer contains either `game_session` or `error`.
    open: (slug: string) => jsapi(`mobile_iframe_url/${slug}?game_currency=${record.currency}`),
    play: async (session: string, body: object) => request(`${server.outsideAddress}/play/${session}`, { body }),
    // Places a bet of one euro for each of the odds: `[1.6, 1.6, 1.6]` costs 300. The page sends a
    // form instead of JSON, and the token from the first request identifies the player.
    bet: (odds: number[]) =>
      jsapi('start/sbtech/').then(({ game_session: token }) =>
        fetch(`${server.outsideAddress}/sport/bets`, {
          method: 'POST',
          body: new URLSearchParams({ token, bets: JSON.stringify(odds) }),
        }),
      ),
    payOut: (amount: number) => cash('payout', { amount, currency: record.currency, method: 'cardiva' }),
    async payIn(amount: number) {
      // A deposit takes two steps: the order returns the address of a payment page, and the POST
      // to that page completes it. The balance doesn't change before the second step.
      const { url } = await cash('deposit', { amount, currency: record.currency, method: 'cardiva' });
      await request(`${server.outsideAddress}${url.split('?')[0]}`, { body: {} });
    },
    /** Presses a button in the console. */
    async press(title: string) {
      // The console expects the position of a button, not its title. The list is therefore read
      // again before each press, and the title must match exactly.
      const { situations } = await request(`${server.address}/console/state`, own);
      const index = situations.findIndex((one: Data) => one.title === title);
      await request(`${server.address}/console/situation`, { ...own, body: { index } });
    },
    /** Titles and amounts of the awards in the player's history of the last days. */
    async awards(): Promise<[string, number][]> {
      // Starts a day early and ends a day late, because an award may have a neighbouring date in
      // the player's time zone. Awards from several days ago are left out, and so is whatever
      // doesn't fit on a page of 50.
      const day = (at: number) => new Date(at).toISOString().slice(0, 10);
      const period = { date_from: day(Date.now() - DAY), date_to: day(Date.now() + DAY) };
      const page = { page_num: 1, page_size: 50 };
      const { invoices } = await jsapi('cash/cash_transaction_history', { ...period, ...page });
      // Payments have an icon and awards have none, which is how the two are told apart in the
      // common list.
      return invoices
        .filter(({ payment_icon }: Data) => !payment_icon.length)
        .map(({ customer_purse, amount }: Data) => [customer_purse, amount]);
    },
  };
}

/**
 * The period covers everything, but a page holds one entry. Tests that use this compare just the
 * latest payment or round.
 */
const wholeHistory = { date_from: '2000-01-01', date_to: '2100-01-01', page_num: 1, page_size: 1 };

/** Advances the clock. Intervals only run during the last two seconds. */
function pass(time: number) {
  // Setting the clock doesn't run any interval. `pass(10 * MINUTE)` jumps ahead by 9:58 and then
  // ticks through two seconds, in which the server notices all that has become due. It therefore
  // handles those events late and together, not at their own times. A `time` below two seconds
  // would first set the clock back.
  jest.setSystemTime(Date.now() + time - 2 * SECOND);
  jest.advanceTimersByTime(2 * SECOND);
}

it.each([
  ['BTC', 0.000001],
  ['JPY', 100],
])('rounds balances to the smallest unit, so that they can be paid out completely: %s', async (currency, coin) => {
  const { record, jsapi, open, play, payIn, payOut } = await signIn('emma');
  await jsapi('user/set_currency/chosen', { currency });
  await jsapi('user/set_currency/game', { currency });
  // The half yen is less than the smallest unit, so the deposit itself already has to be rounded.
  // The bets below are 0.0012 for bitcoin and 0.0012 × 10,000,000 = 12,000, or 120 yen.
  await payIn(currency === 'JPY' ? 50_000.5 : 0.1234567);
  const { game_session } = await open('neon-ronin');
  for (let round = 0; round < 30; round += 1)
    await play(game_session, { bet: 0.0012 * (currency === 'JPY' ? 1e7 : 1) });

  // An amount divided by the smallest unit has to be a whole number. The comparison tolerates the
  // tiny errors of floating-point division, but not a fraction of a unit.
  const { balance, bet_cashback } = record.currencies[currency];
  for (const amount of [balance, bet_cashback]) expect(amount / coin).toBeCloseTo(Math.round(amount / coin), 6);
  // Dividing by 100 turns the record's hundredths into the units of the cashier. The rest has to
  // be exactly 0, since a remainder below the smallest unit could never be paid out.
  expect(await payOut(balance / 100)).toMatchObject({ balance: 0 });
});

it('charges nothing for free rounds, even with an empty balance', async () => {
  const { record, jsapi, open, play } = await signIn('noah');
  await jsapi('user/promo/gifts/accept', { present: 'gift-spins', type: 'user_offer' });
  const { game_session } = await open('dragons-tithe');
  // The balance is empty before, so `credit` can equal `win` only if the stake of 200 wasn't
  // charged. `free` is the stake of the rounds that are left, and becomes 0 after the last one.
  const { credit, win, free } = await play(game_session, { bet: 200 });
  expect({ credit, free }).toEqual({ credit: win, free: 200 });
  expect(record.balance).toBe(win);
  // The reality check counts in whole units, hence the division by 100. The free round adds its
  // win to the sums, but no bet.
  const check = await jsapi('game/reality_check/stop/', { sessions: [{ session: game_session }] });
  expect(check).toMatchObject({ bets_sum: 0, wins_sum: win / 100 });
});

it('removes an expired bonus from the balance', async () => {
  const { record, press, jsapi } = await signIn('emma');
  const { balance, bonusbalance } = record;
  // Prevents a cashback payment during the test.
  record.currencies.EUR.cashback_amount = 0;
  // Then the next bonus is credited.
  await press('Let the current bonus end in ten seconds');
  // Five of the ten seconds are over, so the bonus has to be untouched. After seven more it has
  // ended.
  pass(5 * SECOND);
  expect(record.bonusbalance).toBe(bonusbalance);
  pass(7 * SECOND);
  // `balance` includes the bonus, so the difference is the player's own money. Comparing `balance`
  // alone would fail, because the next bonus has been credited by now.
  expect(record.balance - record.bonusbalance).toBe(balance - bonusbalance);
  const { notifications } = await jsapi('user/notifications/list');
  expect(notifications[0]).toMatchObject({ name: 'expired-bonus' });
  // After four days no bonus is left, and what remains is exactly the own money from the start.
  pass(4 * DAY);
  expect(record).toMatchObject({ balance: balance - bonusbalance, bonusbalance: 0 });
});

it('ends a spent bonus and continues with the next one', async () => {
  // The ball falls on zero.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const { record, jsapi, payIn, open, play } = await signIn('noah');
  await payIn(10);
  await jsapi('user/promo/gifts/accept', { present: 'gift-welcome' });
  pass(MINUTE);
  await jsapi('user/promo/gifts/accept', { present: 'gift-treat' });
  // The first gift adds 2,000 to the 1,000 paid in. The second one waits until that bonus has
  // ended, so its 500 aren't in the balance yet.
  expect(record).toMatchObject({ balance: 3_000, bonusbalance: 2_000 });
  const { game_session } = await open('grand-salon-roulette');
  // The remaining nine cents are below the minimum bet.
  for (const bet of [500, 500, 500, 500, 500, 491]) await play(game_session, { bet, side: 'red' });
  expect(record).toMatchObject({ balance: 500, bonusbalance: 500 });
  expect((await jsapi('user/promo/cashbonuses/get')).bonuses).toMatchObject([{ bonus_amount: 500, active: true }]);
});

it('adds a win to the bonus, as far as the bonus has paid the bet', async () => {
  const random = jest.spyOn(Math, 'random').mockReturnValue(0);
  const { record, jsapi, payIn, open, play } = await signIn('noah');
  await payIn(10);
  await jsapi('user/promo/gifts/accept', { present: 'gift-welcome' });
  const { game_session } = await open('grand-salon-roulette');
  // The ball falls on zero, and then on one, which is red.
  for (const bet of [400, 400]) await play(game_session, { bet, side: 'red' });
  // The middle of the second of 37 equal parts, so that rounding can't move the ball to a
  // neighbouring number.
  random.mockReturnValue(1.5 / 37);
  // The two lost bets took 800 of the 1,000 paid in. This bet takes the last 200 of own money and
  // 300 of the bonus, which falls to 1,700. The win of 1,000 is split in the same proportion: 400
  // go to own money, and 600 raise the bonus to 2,300.
  await play(game_session, { bet: 500, side: 'red' });
  // Own money paid 2 of the 5 euros.
  expect(record).toMatchObject({ balance: 2_700, bonusbalance: 2_300 });
  // The dialog that removes a bonus adds these up.
  const bonuses = [{ bonus_amount: 2_000, bets: 0, wins: 300 }];
  expect(await jsapi('user/promo/cashbonuses/get')).toMatchObject({ bonuses });
});

// Calls the function directly, with a record that has just the fields it needs. Amounts are
// hundredths of a bitcoin, so six decimals are whole satoshis.
it('pays out all bitcoins beside a bonus', () => {
  const record = { currencies: { BTC: { balance: 0.370368, bonusbalance: 0.246912 } } };
  // Floating-point numbers give 0.12345599999999998.
  expect(ownMoneyIn({ record } as unknown as Player, 'BTC')).toBe(0.123456);
});

it('gives up a small remainder of a bonus when the next one is activated', async () => {
  // The ball falls on zero.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const { record, jsapi, payIn, open, play } = await signIn('noah');
  await payIn(10);
  await jsapi('user/promo/gifts/accept', { present: 'gift-welcome' });
  const { game_session } = await open('grand-salon-roulette');
  // These bets lose 2,980 of 3,000. Own money is spent first, so the remaining 20 belong to the
  // bonus, and they are enough for it to keep running.
  for (const bet of [500, 500, 500, 500, 500, 480]) await play(game_session, { bet, side: 'red' });
  expect(record).toMatchObject({ balance: 20, bonusbalance: 20 });

  await payIn(10);
  await jsapi('user/promo/gifts/accept', { present: 'gift-reload' });
  // The new bonus equals the deposit of 1,000. The old 20 are gone: otherwise the balance would be
  // 2,020.
  expect(record).toMatchObject({ balance: 2_000, bonusbalance: 1_000 });
});

it('rejects games and bets while a table is closed or a bonus forbids it', async () => {
  const { open, play, press } = await signIn('emma');
  const { game_session } = await open('grand-salon-roulette');
  await press('The first live table closes, or opens again');
  expect(await open('grand-salon-roulette')).toEqual({ error: 'provider_unavailable' });
  // The session was opened before the table closed. It has to be rejected too, so opening a game
  // can't be the only place where this is checked.
  expect(await play(game_session, { bet: 100, side: 'red' })).toEqual({ error: 'provider_unavailable' });
  // This player has a running bonus from the start, and the game can't be played with one.
  expect(await open('craps-quarter')).toEqual({ error: 'not_allowed_with_bonus' });
});

it('lets free rounds be played in games that a bonus can’t be used for, but no other bets', async () => {
  const { jsapi, open, play, payIn } = await signIn('noah');
  await payIn(20);
  await jsapi('shop/products/buy/golden-chips', { chosen_currency: 'EUR' });
  const [chips] = (await jsapi('v2/user/promo/gifts')).gifts;
  // The treat is an ordinary bonus, and the chips are free rounds. Both have to be active: without
  // the bonus, the last bet of this test would be allowed.
  for (const present of ['gift-treat', chips.id]) await jsapi('user/promo/gifts/accept', { present });
  pass(MINUTE);
  const { game_session } = await open('infinite-twenty-one');
  // The free rounds are worth 3 euros each, so a stake of 4 is refused, and the answer names the
  // highest one.
  expect(await play(game_session, { bet: 400 })).toEqual({ error: 'bonus', highest: 300 });
  // There are ten chips. The first nine rounds count `left` down from 9 to 1, and the tenth
  // reports that no free stake remains. The next bet would come from the balance, which the bonus
  // forbids in this game.
  for (let left = 9; left > 0; left -= 1) expect(await play(game_session, { bet: 300 })).toMatchObject({ left });
  expect(await play(game_session, { bet: 300 })).toMatchObject({ free: 0 });
  expect(await play(game_session, { bet: 300 })).toEqual({ error: 'not_allowed_with_bonus' });
});

it('pays each prize once, and adds it to the history', async () => {
  // Every round wins, so that the player also wins a prize in the tournament.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const { record, jsapi, open, play, payIn, awards } = await signIn('noah');
  await payIn(100);
  await jsapi('user/promo/gifts/accept', { present: 'gift-booster', type: 'tournament_booster' });
  const { game_session } = await open('neon-ronin');
  // Enough bets for ten lottery tickets, one of which wins, and for a round of the contest.
  const playForAll = async () => {
    // Five bets of 200 are 1,000 in total, so each of the ten tickets costs 100.
    for (let round = 0; round < 5; round += 1) await play(game_session, { bet: 200 });
  };
  const sumOf = (list: [string, number][]) => list.reduce((sum, [, amount]) => sum + amount, 0);

  await playForAll();
  pass(10 * MINUTE);
  const first = await awards();
  expect(first.map(([name]) => name).sort()).toEqual(['Five-Minute Dash', 'Lucky Ten Minutes']);
  await playForAll();
  // Read after the second series of bets, so that from here on only prizes change the balance. The
  // first prizes are already in it, which is why their sum is subtracted at the end.
  const { balance } = record;
  pass(10 * MINUTE);
  pass(HOUR);

  const all = await awards();
  const names = all.map(([name]) => name).sort();
  // Each prize of the first series has to appear exactly twice by now, once per series, and the
  // tournament's prize once. A prize that is paid again at a later tick would add another name.
  expect(names).toEqual(['Coffee Break Cup', ...first.flatMap(([name]) => [name, name]).sort()]);
  expect(all).toContainEqual(['Lucky Ten Minutes', 5_000]);
  expect(record.balance - balance).toBe(sumOf(all) - sumOf(first));
});

it('converts prizes exactly, and shows the same amount beforehand', async () => {
  const { jsapi, press, awards, bet } = await signIn('emma');
  await jsapi('user/set_currency/chosen', { currency: 'BTC' });
  // Read before the bets that complete the quest, since the amount promised here is later compared
  // with the one paid.
  const quest = (await jsapi('quests')).sport_quests.find(({ title }: Data) => title.en === 'Derby week');
  await bet([1.6, 1.6, 1.6]);
  await press('A friend signs up by the player’s link, and pays in');
  // Ten euros each, in hundredths of a bitcoin.
  expect(await awards()).toEqual(
    expect.arrayContaining([
      ['Derby week', 0.017241],
      ['Friend_11', 0.017241],
    ]),
  );
  // The text shows whole bitcoins and the history hundredths: 0.017241 / 100 = 0.00017241. Both
  // have to come from the same rounding, or the player would get another amount than the one
  // promised.
  expect(quest.reward.en).toContain('0.00017241');
});

it('raises the VIP status by bets, and pays cashback every week', async () => {
  const { record, jsapi, open, play, press, awards } = await signIn('emma');
  const standing = async () => (await jsapi('vip_program/statuses')).current;
  const { status, amount, target_amount } = await standing();
  expect([status.slug, amount, target_amount]).toEqual(['silver', 365_000, 500_000]);
  // Three times 50,000 raise the sum from 365,000 to 515,000. That passes the target of 500,000,
  // so the status becomes gold, with the next target at 2,000,000. The award has the name of the
  // status just completed, silver.
  for (const _ of [1, 2, 3]) await press('Bets of 500 euros for the next status');
  expect(await standing()).toMatchObject({ status: { slug: 'gold' }, amount: 515_000, target_amount: 2_000_000 });
  expect(await awards()).toEqual([['Silver', 500]]);

  // The ball falls on zero.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const { game_session } = await open('grand-salon-roulette');
  const { cashback_amount } = record;
  await play(game_session, { bet: 500, side: 'red' });
  // The lost bet of 500 adds 8 percent to the cashback: 40. It is only collected here, and paid
  // after the week.
  expect(record.cashback_amount).toBe(cashback_amount + 40);
  pass(7 * DAY);
  expect(record.cashback_amount).toBe(0);
  expect(await awards()).toContainEqual(['Cashback', cashback_amount + 40]);
  const { notifications } = await jsapi('user/notifications/list');
  expect(notifications.map(({ text }: Data) => text.en)).toContainEqual(
    expect.stringMatching(/^Your cashback for the week: €\d/),
  );

  // In a new month, the oldest bets no longer count. The sum was 515,000 + 500 = 515,500 and falls
  // to 360,500, because 155,000 drop out. That is below 500,000, so the player is back at silver.
  jest.setSystemTime(new Date('2026-04-01T12:00'));
  const { months_counters, current_month } = await jsapi('vip_program/users_info');
  expect([current_month, months_counters.length]).toEqual([0, 5]);
  // Those 1,500 euros, the sample bets of 100 and the 5 at the roulette are now a past month's.
  expect(await standing()).toMatchObject({ status: { slug: 'silver' }, amount: 200_000 + 160_500 });
});

it('rejects payments below the minimum', async () => {
  const { record, payIn, payOut } = await signIn('emma');
  const { balance, holdbalance } = record;
  // 9.99 and 19.99 are one cent below the minimum of a deposit and of a payout. The amounts after
  // them, 10 and 20, are the minimums themselves and have to be accepted.
  await expect(payIn(9.99)).rejects.toThrow();
  expect(await payOut(19.99)).toEqual({});
  await payIn(10);
  expect(record.balance).toBe(balance + 1_000);
  await payOut(20);
  expect(record.holdbalance).toBe(holdbalance + 2_000);
});

it('makes a payment only once if the request is retried', async () => {
  const { record, cash } = await signIn('mia');
  const { balance } = record;
  const order = { id: 'an-order', amount: 50, currency: 'EUR', method: 'cardiva' };
  // The `id` marks the second request as a repetition. It gets the same answer as the first, but
  // the 50 euros leave the balance once.
  for (const _ of [1, 2]) expect(await cash('payout', order)).toMatchObject({ standing: 'sent', amount: 50 });
  expect(record.balance).toBe(balance - 5_000);

  // The deposit has the same `id` as the payout, and still counts as a payment of its own. Its
  // page is confirmed twice, but adds 5,000 once, which brings the balance back to where it began.
  const { url } = await cash('deposit', order);
  for (const _ of [1, 2]) {
    expect(await request(server.outsideAddress + url, { body: {} })).toEqual({ isFirst: false });
  }
  expect(record.balance).toBe(balance);
});

it('forfeits rebate and cashback during a long break', async () => {
  const { record, jsapi } = await signIn('emma');
  const { balance } = record;
  // No ticket wins.
  jest.spyOn(Math, 'random').mockReturnValue(0.999);
  // The break is given in minutes: 182 days are 262,080.
  await jsapi('user/profile/update_casino_limits', { key: 'self_excluded_until', value: 182 * 24 * 60 });
  // A week is long enough for the cashback to be due. Both amounts are then 0 while the balance is
  // unchanged, so they were dropped and not paid.
  pass(7 * DAY);
  expect(record.currencies.EUR).toMatchObject({ bet_cashback: 0, cashback_amount: 0 });
  expect(record.balance).toBe(balance);
});

it('accepts exactly the bets that competitions require, in a currency with rounded amounts', async () => {
  const { record, jsapi, open, play, payIn } = await signIn('emma');
  for (const kind of ['chosen', 'game']) await jsapi(`user/set_currency/${kind}`, { currency: 'JPY' });
  await payIn(50_000);
  // Loads the list again on every call, because the player's standing changes with each bet. The
  // slug is compared by its beginning, so it may have a suffix.
  const find = async (path: string, list: string, id: string) =>
    (await jsapi(path))[list].find(({ slug }: Data) => slug.startsWith(id));
  const cup = () => find('contests', 'contests', 'ten-in-a-row');
  const draw = () => find('lotteries', 'lottery_rounds', 'lucky-ten-minutes');
  const race = () => find('tournaments', 'tournaments', 'midnight-race');

  const { game_session } = await open('neon-ronin');
  // Bets exactly the minimum that the app shows. If the check used an unrounded amount that is
  // slightly higher, this bet would score nothing.
  await play(game_session, { bet: (await race()).min_bet });
  expect((await race()).user_status.score).toBeGreaterThan(0);

  const price = (await draw()).ticket_price;
  // Together with the first bet this is exactly the price of one ticket, so a difference of a
  // single yen would show up as a missing ticket.
  await play(game_session, { bet: price - (await race()).min_bet });
  expect((await draw()).user_tickets).toBe(1);

  const { current_bets_sum, target_bets_sum } = (await cup()).user_status;
  expect(current_bets_sum).toBe(price);
  // The first two bets add up to `price`. Ten equal bets cover the rest, so the sum reaches the
  // target without exceeding it, and that has to be enough to qualify.
  for (const _ of Array(10)) await play(game_session, { bet: (target_bets_sum - price) / 10 });
  expect((await cup()).user_status).toMatchObject({ current_bets_sum: target_bets_sum, qualified: true });
  expect(record.game_currency).toBe('JPY');
});

it('pays a jackpot’s current value, and resets it', async () => {
  const { jsapi, open, play, press, awards } = await signIn('noah');
  await jsapi('user/promo/gifts/accept', { present: 'gift-spins', type: 'user_offer' });
  const valuesOf = async () => Object.values<Data>((await jsapi('jackpots/get')).jackpots.jackpots);
  const before = await valuesOf();
  await press('The player’s next spin at a jackpot game wins it');
  const { game_session } = await open('dragons-tithe');
  await play(game_session, { bet: 50 });
  const after = await valuesOf();
  // The jackpot that was won is the one whose value has dropped. The award has to equal its value
  // before the spin. If none had dropped, `won` would be undefined and the comparison would fail.
  const [won] = before.filter(({ jackpotCValue }, index) => after[index]?.jackpotCValue < jackpotCValue);
  expect((await awards()).map(([, amount]) => amount)).toEqual([won?.jackpotCValue]);
});

it('shows payment dates in the player’s time zone', async () => {
  const { record, jsapi, payIn } = await signIn('emma');
  await payIn(50);
  const [{ date }] = (await jsapi('cash/cash_transaction_history', wholeHistory)).invoices;
  // Moves the time by the player's offset, so that the UTC notation shows the local time.
  // Characters 11 to 15 are hours and minutes: with an offset of 2, 12:00 UTC gives `14:00`.
  const here = new Date(Date.now() + record.tz * HOUR).toISOString();
  expect(date.split(' ')[1]).toBe(here.slice(11, 16));
});

it('applies a monthly limit to calendar months', async () => {
  jest.setSystemTime(new Date('2026-03-30T12:00'));
  const { record, jsapi, payIn } = await signIn('noah');
  const value = { interval: 'monthly', amount: 6_000 };
  await jsapi('user/profile/update_casino_limits', { key: 'cash_spend_limit', value });
  // The limit is 60 euros a month, and each day tries to pay in 50. The second deposit would make
  // 100 in March and is refused, which `catch` ignores. The third is three days after the first,
  // but in April, so it counts from zero.
  for (const [day, balance] of [
    ['2026-03-30', 5_000],
    ['2026-03-31', 5_000],
    ['2026-04-02', 10_000],
  ] as const) {
    jest.setSystemTime(new Date(`${day}T12:00`));
    await payIn(50).catch(() => {});
    expect([day, record.balance]).toEqual([day, balance]);
  }
});

// The new limit applies at once if it can't allow more than the old one in any period. For 310,000
// a month, a daily 10,000 gives at most 31 × 10,000 = 310,000, but 10,100 gives 313,100. For
// 20,000 a week, a monthly 10,000 is the highest, as two months can meet in one week. Six weeks of
// 11,000 are 66,000, more than 60,000 a month.
it.each([
  ['daily', 60_000, 'monthly', 1_000_000, false],
  ['daily', 60_000, 'monthly', 60_000, true],
  ['monthly', 310_000, 'daily', 10_000, true],
  ['monthly', 310_000, 'daily', 10_100, false],
  // A week can overlap with two months, and a month with six weeks.
  ['weekly', 20_000, 'monthly', 20_000, false],
  ['weekly', 20_000, 'monthly', 10_000, true],
  ['monthly', 60_000, 'weekly', 11_000, false],
])('changes a limit at once if the new one is at least as strict in every period: %s %i to %s %i', async (...row) => {
  const [interval, amount, next, nextAmount, isAtOnce] = row;
  const { record, jsapi } = await signIn('emma');
  for (const value of [
    { interval, amount },
    { interval: next, amount: nextAmount },
  ])
    await jsapi('user/profile/update_casino_limits', { key: 'cash_spend_limit', value });
  // A looser limit doesn't replace the old one yet, so the record still has the first amount.
  expect(record.casino_limits.cash_spend_limit.amount).toBe(isAtOnce ? nextAmount : amount);
});

it('calculates net deposits for days in the player’s time zone', async () => {
  const { record, jsapi, payIn } = await signIn('noah');
  record.tz = -5;
  // At UTC−5 a day starts at 05:00 UTC. The first deposit is therefore still on the 9th, the
  // second is the first minute of the 10th, the third is the last minute of the 11th, and the
  // fourth is on the 12th.
  for (const [moment, amount] of [
    ['2026-03-10T04:59Z', 10],
    ['2026-03-10T05:00Z', 20],
    ['2026-03-12T04:59Z', 40],
    ['2026-03-12T05:00Z', 80],
  ] as const) {
    jest.setSystemTime(new Date(moment));
    await payIn(amount);
  }
  // The times of day don't matter, since whole local days count: the 40 euros at 23:59 on the 11th
  // are included. The result is 20 + 40 = 60 euros.
  const period = { date_from: '2026-03-10 12:00:00', date_to: '2026-03-11 12:00:00' };
  expect(await jsapi('user/profile/net_deposits', period)).toEqual({ value: 6_000 });
  // The registration date, which is in UTC.
  record.reg_date = '2026-03-10 04:30:00';
  // 04:30 UTC is 23:30 on the 9th for the player. The range therefore includes the first deposit
  // as well, and all four make 150 euros.
  const whole = { date_from: record.reg_date, date_to: '2026-03-12 12:00:00' };
  expect(await jsapi('user/profile/net_deposits', whole)).toEqual({ value: 15_000 });
});

it('counts sports bets towards the bonus and sport quests, including quests from gifts', async () => {
  const { record, jsapi, bet, awards } = await signIn('emma');
  const { balance } = record;
  const wagered = async () => (await jsapi('user/promo/cashbonuses/get')).bonuses[0].wager_bets;
  const before = await wagered();
  await bet([1.6, 1.6, 1.6]);
  // `wager_bets` is the amount that still has to be bet, so three bets of 100 reduce it by 300.
  expect(await wagered()).toBe(before - 300);
  expect(await awards()).toContainEqual(['Derby week', 1_000]);
  expect(record.balance).toBe(balance - 300 + 1_000);

  const titles = async () => (await jsapi('quests')).sport_quests.map(({ title }: Data) => title.en);
  // Makes sure that the quest isn't offered anyway, so its later presence is due to the gift.
  expect(await titles()).not.toContain('Three in a row');
  await jsapi('user/promo/gifts/accept', { present: 'gift-quest', type: 'sport_quest' });
  expect(await titles()).toContain('Three in a row');
});

it('allows one free payout a day, and completes others after the player has accepted the commission', async () => {
  const { record, jsapi, payOut } = await signIn('mia');
  const { balance } = record;
  const answer = (invoice_id: string, is_confirmed: string) =>
    jsapi('cash/commission_confirm', { invoice_id, is_confirmed });
  expect(await payOut(100)).toMatchObject({ standing: 'sent', balance: balance - 10_000 });
  pass(HOUR);
  const [refused, accepted, open] = [await payOut(50), await payOut(40), await payOut(30)];
  expect([refused, accepted, open].map(({ standing }) => standing)).toEqual(['asks', 'asks', 'asks']);
  await answer(refused.id, '0');
  await answer(accepted.id, '1');
  // The first payout of 10,000 has been completed within the hour. Of the three others, the
  // refused 5,000 have returned to the balance, while the accepted 4,000 and the open 3,000 are on
  // hold.
  expect(record).toMatchObject({ balance: balance - 17_000, holdbalance: 7_000 });
  pass(PAYOUT_TIME);
  // Only the accepted payout has been completed. The open one stays on hold for as long as its
  // question isn't answered.
  expect(record).toMatchObject({ balance: balance - 17_000, holdbalance: 3_000 });
  // A day after the free payout. Payouts with a commission don't count.
  pass(DAY - MINUTE * 30);
  const free = await payOut(20);
  expect(free).toMatchObject({ standing: 'sent' });

  // Then the open one is free, so it no longer waits for an answer.
  await jsapi('cash/cancel_payout', { invoice_id: free.id });
  // The canceled 20 euros return to the balance, and the day's free payout is available again. The
  // open 30 euros use it: the hold falls to 0, and the balance stays the same because they were
  // already deducted.
  pass(PAYOUT_TIME);
  expect(record).toMatchObject({ balance: balance - 17_000, holdbalance: 0 });
});

it('counts deposits towards a bonus until a bet or payout, and cancels the bonus with a payout', async () => {
  const { record, jsapi, payIn, payOut, open, play } = await signIn('mia');
  const accept = (present: string) => jsapi('user/promo/gifts/accept', { present });
  const spins = async () => (await jsapi('v2/user/promo/gifts')).gifts.find(({ id }: Data) => id === 'gift-trio');
  await payIn(15);
  // The gift requires 20 euros. While deposits are insufficient, `deposit` is the missing part:
  // 2,000 − 1,500 = 500. Once they suffice, it shows the full amount.
  expect(await spins()).toMatchObject({ deposit: 500, deposit_fulfilled: false });
  await payIn(10);
  expect(await spins()).toMatchObject({ deposit: 2_000, deposit_fulfilled: true });
  await payOut(25);
  // After the payout the earlier deposits no longer count, so the full 2,000 are required again,
  // and the other gift can't be accepted either.
  expect(await spins()).toMatchObject({ deposit: 2_000, deposit_fulfilled: false });
  expect(await accept('gift-reload')).toHaveProperty('error');

  await payIn(50);
  const { game_session } = await open('neon-ronin');
  // A bet has the same effect as the payout above: the 50 euros just paid in no longer entitle to
  // a bonus.
  await play(game_session, { bet: 50 });
  expect(await accept('gift-reload')).toHaveProperty('error');

  await payIn(50);
  await accept('gift-reload');
  const { balance } = record;
  expect(record.bonusbalance).toBe(5_000);
  // This payout has a commission that the player hasn't accepted yet.
  const { id: invoice_id } = await payOut(20);
  expect(record).toMatchObject({ balance: balance - 2_000, bonusbalance: 5_000 });
  await jsapi('cash/commission_confirm', { invoice_id, is_confirmed: '1' });
  // The bonus is canceled when the player accepts the commission, not when the payout is
  // requested. Until then a player who refuses keeps it.
  expect(record).toMatchObject({ balance: balance - 2_000 - 5_000, bonusbalance: 0 });
});

it('activates two selected gifts by several deposits, if the first is enough for only one of them', async () => {
  const { jsapi, payIn } = await signIn('mia');
  for (const offer_id of ['gift-reload', 'gift-trio']) await jsapi('cash/deposit_gift/set', { offer_id });
  const selected = async () => (await jsapi('v2/user/promo/gifts')).gifts.filter(({ is_choosen }: Data) => is_choosen);
  // Ten euros activate the first gift, which is then no longer selected. They also count towards
  // the second, which requires 20, so 10 are missing there. The next deposit completes it.
  await payIn(10);
  expect(await selected()).toMatchObject([{ id: 'gift-trio', deposit: 1_000 }]);
  await payIn(10);
  expect(await selected()).toEqual([]);
});

it('offers the welcome bonus only for the first deposit', async () => {
  const { jsapi, payIn, open, play } = await signIn('noah');
  const welcome = async () =>
    (await jsapi('v2/user/promo/gifts')).gifts.map(({ id }: Data) => id).filter((id: string) => /welcome/.test(id));
  await payIn(10);
  expect(await welcome()).toEqual(['gift-welcome', 'gift-welcome-spins']);
  const { game_session } = await open('neon-ronin');
  // With the bet, the first deposit can't be used for a bonus any more. The next deposit is the
  // second one, so the welcome bonus disappears, but the spins are still offered.
  await play(game_session, { bet: 50 });
  await payIn(10);
  expect(await welcome()).toEqual(['gift-welcome-spins']);
});

it('lists the welcome bonus among those that a payout cancels, while it can still be activated', async () => {
  const { jsapi, payIn, payOut } = await signIn('noah');
  const canceled = async () => (await jsapi('v2/payout_hints')).gifts_to_cancel;
  expect(await canceled()).toEqual([]);
  // The deposit makes the welcome bonus available, and a payout would take that away. The hint has
  // to name it although it isn't active yet.
  await payIn(50);
  expect(await canceled()).toEqual([{ title: 'Welcome bonus' }]);
  await payOut(20);
  expect(await canceled()).toEqual([]);
});

it('turns wins of free rounds from a deposit into a bonus, and cancels both with a payout', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const { record, jsapi, payIn, payOut, open, play } = await signIn('mia');
  await payIn(20);
  await jsapi('user/promo/gifts/accept', { present: 'gift-trio' });
  const { balance } = record;
  const { game_session } = await open('neon-ronin');
  // The round is free, so the balance rises by the full win. The same amount is added to the
  // bonus, which means that the win isn't the player's own money yet.
  const { win } = await play(game_session, { bet: 50 });
  expect(record).toMatchObject({ balance: balance + win, bonusbalance: win });
  // This is the day's first payout, so it needs no confirmation and cancels at once. The bonus
  // takes the win with it, and just the 2,000 are missing from the earlier balance. The remaining
  // free rounds are lost too.
  await payOut(20);
  expect(record).toMatchObject({ balance: balance - 2_000, bonusbalance: 0 });
  expect(await play(game_session, { bet: 50 })).toMatchObject({ free: 0 });
});

it('sells free rounds for the player’s own money only, and turns their wins into a bonus', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const { record, jsapi, open, play } = await signIn('mia');
  const buy = (id: string) => jsapi(`shop/products/buy/${id}`, { chosen_currency: 'EUR' });
  await buy('neon-ronin-20');
  const { invoices } = await jsapi('cash/cash_transaction_history', wholeHistory);
  // The purchase appears as a payout, with the name of the product in place of a payment method.
  expect(invoices).toMatchObject([{ customer_purse: '20 free spins', amount: 390, type: 'payout' }]);
  const [bought] = (await jsapi('v2/user/promo/gifts')).gifts;
  await jsapi('user/promo/gifts/accept', { present: bought.id });
  const { balance, bet_cashback } = record;
  const { game_session } = await open('neon-ronin');
  const { win } = await play(game_session, { bet: 50 });
  // The mocked number is constant, so both rounds win the same amount. The rebate in
  // `bet_cashback` must not grow, because free rounds cost the player nothing.
  expect(await play(game_session, { bet: 50 })).toMatchObject({ credit: balance + 2 * win });
  expect(record).toMatchObject({ balance: balance + 2 * win, bonusbalance: 2 * win, bet_cashback });

  // Shows that the balance is large when the purchase is refused. Most of it may be bonus, which
  // the shop doesn't accept as payment.
  expect(record.balance).toBeGreaterThan(250_000);
  expect(await buy('salon-evening')).toEqual({ error: 'NOT_ENOUGH_FUNDS' });
  const { game_session: other } = await open('cherry-parade');
  // The wins are a running bonus now, so its highest bet of 500 applies, even in a game that the
  // free rounds weren't for.
  expect(await play(other, { bet: 600 })).toEqual({ error: 'bonus', highest: 500 });
  expect(await play(other, { bet: 500 })).toHaveProperty('win');
});

it('uses the wallet that a device shows, even after another device has selected a different one', async () => {
  // Two sessions of the same player, like two devices. Both share one record, but each one has its
  // own selected wallet.
  const [first, second] = [await signIn('emma'), await signIn('emma')];
  const { record, jsapi, open, play, press } = first;
  await jsapi('user/info');
  const euros = await open('neon-ronin');
  await second.jsapi('user/set_currency/chosen', { currency: 'USDT' });
  // A deep copy is needed, because the server changes the wallets in place.
  const before = structuredClone(record.currencies);

  await jsapi('user/promo/activate_bonuscode', { code: 'DRAGON10' });
  const { win } = await play(euros.game_session, { bet: 100 });
  // The code adds 1,000 and the bet costs 100, both in euros. The other wallet has to stay exactly
  // the same, although it was selected last.
  expect(record.currencies.EUR.balance).toBe(before.EUR.balance + 1_000 - 100 + win);
  expect(record.currencies.USDT).toEqual(before.USDT);

  // The bonus is in the EUR wallet, but its rules also apply to bets from other wallets.
  const { game_session } = await second.open('neon-ronin');
  expect(await second.play(game_session, { bet: 501 })).toEqual({ error: 'bonus', highest: 500 });
  // The player already had a bonus before the code added another, so two have to be wagered before
  // the highest bet no longer applies.
  await press('The current bonus is wagered');
  await press('The current bonus is wagered');
  expect(await second.play(game_session, { bet: 501 })).toHaveProperty('win');
});

it('doesn’t allow bets with a bonus while a payout awaits confirmation', async () => {
  const { record, jsapi, payIn, payOut, open, play, bet } = await signIn('noah');
  Object.assign(record, { has_confirmed_phone: true, personality_confirmed: true });
  await payIn(70);
  // Uses the free payout of the day, so that the later one has to ask about its commission.
  await payOut(20);
  await payIn(50);
  await jsapi('user/promo/gifts/accept', { present: 'gift-reload' });
  expect(record).toMatchObject({ balance: 15_000, bonusbalance: 5_000 });

  const { id: invoice_id, standing } = await payOut(100);
  expect(standing).toBe('asks');
  const { game_session } = await open('neon-ronin');
  // The payout holds 10,000 of the 15,000, so the remaining 5,000 are all bonus. Confirming would
  // cancel them, and until that is decided they can't be bet, neither in games nor on sports.
  // Canceling the payout makes them available again.
  expect(await play(game_session, { bet: 50 })).toEqual({ error: 'credit' });
  await bet([2]);
  expect(record.balance).toBe(5_000);
  await jsapi('cash/cancel_payout', { invoice_id });
  expect(await play(game_session, { bet: 50 })).toHaveProperty('win');
});

it.each([
  ['lost', 0.999, 2_000, 0],
  ['won', 0, 2_700, 700],
])(
  'ends a bonus that was bet on sports after the last match, or pays its share of the win: %s',
  async (_, luck, balance, left) => {
    const { record, jsapi, bet, payIn } = await signIn('noah');
    await jsapi('user/promo/gifts/accept', { present: 'gift-treat' });
    const [{ bonustransaction }] = (await jsapi('user/promo/cashbonuses/get')).bonuses;
    const warns = async () =>
      (await jsapi('user/promo/gifts/popup_cancel', { bonus: bonustransaction })).has_active_sport_bets;
    expect(await warns()).toBe(false);
    // These odds are too low for quests.
    await bet([1.4, 1.4, 1.4, 1.4, 1.4]);
    expect(record).toMatchObject({ balance: 0, bonusbalance: 0 });
    expect(await warns()).toBe(true);
    // Adds 2,000 of own money after the bets, which must stay separate from the bonus.
    await payIn(20);

    jest.spyOn(Math, 'random').mockReturnValue(luck);
    // Within this minute the matches end. Five bets of 100 at 1.4 win 700, all of it bonus, as the
    // bonus paid the whole stake: 2,000 + 700 = 2,700. If they are lost, the empty bonus ends now,
    // not when its balance reached 0.
    pass(MINUTE);
    expect(record).toMatchObject({ balance, bonusbalance: left });
    expect((await jsapi('user/promo/cashbonuses/get')).bonuses).toHaveLength(left ? 1 : 0);
    const day = new Date().toISOString().slice(0, 10);
    const asked = { date_from: day, date_to: day, page_num: 1, page_size: 10 };
    const { rounds_history } = await jsapi('user/profile/rounds_history', asked);
    expect(rounds_history).toMatchObject([{ bet: 500, win: balance - 2_000 }]);
  },
);

it('pays no wins for open sports bets after their bonus was removed', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const { record, jsapi, bet } = await signIn('noah');
  await jsapi('user/promo/gifts/accept', { present: 'gift-treat' });
  const [{ bonustransaction: bonus }] = (await jsapi('user/promo/cashbonuses/get')).bonuses;
  await bet([2, 2]);
  // The bets are still open here, and the mocked number lets them win later. Their stake came from
  // the bonus, so after its removal nothing may be paid.
  await jsapi('user/promo/gifts/cancel', { bonus });
  pass(MINUTE);
  expect(record).toMatchObject({ balance: 0, bonusbalance: 0 });
});

it('pays the extra cashback on a day’s losses, even if the player doesn’t collect it', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const { jsapi, open, play, awards } = await signIn('mia');
  await jsapi('user/promo/gifts/accept', { present: 'gift-cashback' });
  const { game_session } = await open('grand-salon-roulette');
  const cashback = async () => {
    const { gifts } = await jsapi('v2/user/promo/gifts');
    const { cashback_amount, image_description } = gifts.find(({ id }: Data) => id === 'gift-cashback');
    return [cashback_amount, image_description.title];
  };
  expect(await cashback()).toEqual([0, '10%']);
  // Both bets lose, 4,000 in total, and 10 percent of that are 400. The title changes from the
  // percentage to the amount as soon as there is one.
  for (let round = 0; round < 2; round += 1) await play(game_session, { bet: 2_000, side: 'red' });
  expect(await cashback()).toEqual([400, '4 EUR']);
  // The ball falls on zero, so this bet wins 36 times its stake. The day's loss is 4,000 + 100 −
  // 3,600 = 500, and the cashback falls to 50: wins reduce it again.
  await play(game_session, { bet: 100, side: 'zero' });
  expect(await cashback()).toEqual([50, '0.5 EUR']);
  pass(DAY);
  expect(await awards()).toContainEqual(['A softer landing', 50]);
});

it.each([
  ['Slots', () => spin(1)],
  ['Roulette', () => deal('roulette', 1, 'red')],
  ['Cards', () => deal('blackjack', 1, 'bank')],
])('pays out the share that "Rules & Payouts" states: %s', (game, play) => {
  // The sequence is the same in every run, so the test can't fail by chance.
  jest.spyOn(Math, 'random').mockImplementation(seededRandom('a long evening'));
  // Reads the percentage from the table on the page that players see. If the row is missing,
  // `promised` is undefined, the difference is NaN, and the test fails.
  const [, promised] = new RegExp(`<td>${game}[^<]*</td><td>([\\d.]+)%`).exec(texts.bettingrules?.en?.body ?? '') ?? [];
  const rounds = 40_000;
  let won = 0;
  for (let round = 0; round < rounds; round += 1) won += play().win;
  // The stake is 1, so the average win times 100 is the share in percent. It may differ by less
  // than three percentage points.
  expect(Math.abs((100 * won) / rounds - Number(promised))).toBeLessThan(3);
});

it('lists a referred friend, and rewards both players after a sufficient deposit', async () => {
  const host = await signIn('emma');
  await host.press('New addresses need no confirmation');
  const friend = { email: 'pal@velmora.example', password: 'Velmora1', t_nick: 'Pal', currency: 'EUR' };
  const birthday = { day: '5', month: '3', year: '1990' };
  const { link } = await host.jsapi('refer-a-friend/info');
  // The new account is linked to its host through this parameter, just as if the friend had opened
  // the link.
  const partner = new URL(link).searchParams.get('partner');
  await request(`${server.address}/jsapi/user/create`, { body: { ...friend, ...birthday, partner } });
  const newest = async () => (await host.jsapi('refer-a-friend/info')).referees[0];
  expect(await newest()).toMatchObject({ nick: 'Pal', total: 0 });

  const { balance } = host.record;
  const pal = await signIn('pal');
  // Ten euros aren't sufficient, so the friend is listed but brings no reward yet.
  await pal.payIn(10);
  expect(await newest()).toMatchObject({ nick: 'Pal', total: 0 });
  await pal.payIn(20);
  await pal.payIn(20);
  expect(await newest()).toMatchObject({ nick: 'Pal', total: 1_000 });
  // The friend has paid in 50 euros and got 10 more: 6,000. The host got 10 as well. Both rewards
  // appear once, although there were several deposits.
  expect([host.record.balance - balance, pal.record.balance]).toEqual([1_000, 6_000]);
});

it('includes both days of a range in the history, also for devices in a western time zone', async () => {
  jest.setSystemTime(new Date('2026-03-10T12:00'));
  const { jsapi, open, play } = await signIn('noah');
  const { game_session } = await open('neon-ronin');
  // The bonus from the code provides the money for the three bets, as this player starts without
  // any.
  await jsapi('user/promo/activate_bonuscode', { code: 'DRAGON10' });
  for (const moment of ['2026-03-10T12:00', '2026-03-11T12:00', '2026-03-12T03:00']) {
    jest.setSystemTime(new Date(moment));
    await play(game_session, { bet: 50 });
  }
  const asked = { date_from: '2026-03-10', date_to: '2026-03-11', page_num: 1, page_size: 10 };
  const rounds = async () => (await jsapi('user/profile/rounds_history', asked)).rounds_history;
  // It may still be the 11th on the device.
  expect(await rounds()).toHaveLength(3);
  // A day later the 11th is over in every time zone. The round of the 12th is then left out, and
  // the two within the range remain.
  pass(DAY);
  expect(await rounds()).toHaveLength(2);
});

it('changes the player’s data when the console sends an event about it', async () => {
  const { record, jsapi, press } = await signIn('emma');
  const { balance } = record;
  await press('The player pays in 50 euros');
  expect(record.balance).toBe(balance + 5_000);

  await press('The player has a record win');
  // The balance has changed by 5,000 from the deposit, by −100 for the bet and by the win, so this
  // solves for the win. The history has to show the same bet and win.
  const win = record.balance - balance - 5_000 + 100;
  expect(win).toBeGreaterThanOrEqual(500_000);
  expect((await jsapi('user/profile/rounds_history', wholeHistory)).rounds_history).toMatchObject([{ bet: 100, win }]);

  const running = async () => (await jsapi('user/promo/cashbonuses/get')).bonuses.length;
  const before = await running();
  await press('The current bonus is wagered');
  expect(await running()).toBe(before - 1);

  await press('The player loses 50 euros with the extra cashback');
  const { gifts } = await jsapi('v2/user/promo/gifts');
  // Ten percent of the lost 50 euros.
  expect(gifts.find(({ type }: Data) => type === 'extra_cashback')).toMatchObject({ cashback_amount: 500 });

  await press('Tournament booster present activated');
  const { result } = await jsapi('games-tournaments', { game_slugs: ['neon-ronin'] });
  expect(result['neon-ronin'][0].booster).toMatchObject({ multiplier: 2 });

  await press('A sport quest from a gift');
  expect((await jsapi('quests')).sport_quests.map(({ id }: Data) => id)).toContain('three-in-a-row');
});
