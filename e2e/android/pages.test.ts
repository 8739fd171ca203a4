/*
 * Walks through the app's pages on a simulated Android phone and fails if an expected text doesn't
 * show up. The tours sign in by request and then press buttons, while the longer test uses the
 * sign-in form and changes data along the way. Steps build on each other, because a button is
 * looked up on the page that the step before it left open. Tests don't, since `startAndroid`
 * provides a new server before each one.
 */
import type { Data, Feature, Player } from '@demo/feature';
import type { Invoice } from '@demo/features/cashier/payments';
import { flag } from '@/core/http/readers';
import { startAndroid } from './phone';

/** Steps of a tour through the app: a button to press, and a text that then shows. */
type Tour = [press: string, text: string][];

/**
 * Waits for 'Log out' as the sign that the menu is open, and only then presses the entry.
 * `openFromMenu('Limits', 'Pause My Play')` adds two steps to a tour.
 */
const openFromMenu = (entry: string, text: string): Tour => [
  ['Menu', 'Log out'],
  [entry, text],
];

/**
 * A button name must equal a whole text, label or placeholder, whereas an expected text may be
 * part of a longer one. 'Back' steps name a text of the page returned to.
 */
const tours: Record<string, Tour> = {
  'the tabs': [
    ['Live', 'Grand Salon Roulette'],
    ['Gifts', 'Weekend reload'],
    ['Casino', 'Last played'],
  ],
  'gifts and bonuses': [
    ['Gifts', 'Weekend reload'],
    ['Active Bonuses', 'Remove this bonus'],
    ['My Promotions', 'Status Bonuses'],
    ['Refer a friend', 'Friend Invite History:'],
    ['Shop', 'Best sellers'],
    ['Achievements', 'General achievements'],
    ['Bonus Codes', 'Submit'],
  ],
  'the account': [
    ...openFromMenu('Profile', 'Kastanienallee 12'),
    ['Balance', 'Pending withdrawals:'],
    ['Security', 'Login History'],
    ['Privacy', 'Email subscription'],
    ['History', 'Notifications'],
    ['Games', 'Result'],
    ['Back', 'Notifications'],
    ['Transactions', 'Amount'],
  ],
  'the limits': [
    ...openFromMenu('Limits', 'Pause My Play'),
    ['Deposit Limits', 'When you reach your set limit'],
    ['Back', 'Pause My Play'],
    ['Reality Check', '15 minutes'],
    ['Back', 'Pause My Play'],
    ['Self-Exclusion', 'Back'],
    ['Back', 'Pause My Play'],
    ['Net Deposits', 'Entire net deposit history'],
  ],
  'the other pages of the menu': [
    ...openFromMenu('Tournaments', 'Upcoming tournaments:'),
    ...openFromMenu('Lotteries', 'Upcoming lotteries:'),
    ...openFromMenu('Transactions', 'Date of request'),
    ...openFromMenu('Search', 'Neon Ronin'),
    ...openFromMenu('Language: English', 'Português (Brasil)'),
    ...openFromMenu('All', 'Filters'),
    ['Filters', 'Copperfox'],
  ],
};

/** Adds a language whose code `Intl` rejects. */
const internationalEnglish: Feature = ({ initData }) => {
  // `int` fits no place after the language: a region has two letters or three digits, and scripts
  // and variants are longer. `Intl` throws a RangeError for such a code.
  const settings = { slug: 'en-int', label: 'English', icon: 'flag-en.svg' };
  initData(() => ({ LANG: 'en-int', LANGS: ['en-int'], langs_settings: [settings] }));
};

/** Adds a pending payout for "emma". */
const pendingPayout: Feature = ({ players: [player], payments }) => {
  const payout = { _id: 'payout', kind: 'withdrawal', at: Date.now(), amount: 10_000, currency: 'EUR', state: 0 };
  if (player) payments.of(player).push({ ...payout, purse: '', method: 'cardiva' } as Invoice);
};

// How the server encodes values in JSON. All other tests use the plain style.
describe.each([
  { jsonStyle: 'terse', extra: [pendingPayout] },
  { jsonStyle: 'loose', extra: [pendingPayout, internationalEnglish] },
  { jsonStyle: 'numeric', extra: [pendingPayout] },
  { jsonStyle: 'misshapen', extra: [pendingPayout] },
] as const)('With a $jsonStyle server', ({ jsonStyle, extra }) => {
  // Runs while tests are being collected, so its hooks cover this block. `phone.server` is still
  // undefined here and must be read inside a test, but the methods can be taken out now, because
  // they are arrow functions bound to the phone.
  const phone = startAndroid({ jsonStyle, extra: [...extra] });
  const { waitForText, press, type } = phone;

  it.each(Object.entries(tours))('shows %s', async (_, tour) => {
    // Cookies from this request are in the phone's network by the time the app sends its own first
    // request.
    await phone.signIn();
    phone.open();
    await waitForText('Cherry Parade');
    for (const [name, text] of tour) {
      await press(name);
      await waitForText(text);
    }
  });

  it('signs in, cancels a payout, changes limits and settings, activates a gift, and signs out', async () => {
    const [{ record }] = phone.server.players as [Player];
    record.casino_limits.cash_spend_limit = { interval: 'monthly', amount: 15_000 };
    phone.open();
    await waitForText('Cherry Parade');
    await press('Log in');
    await type('Email', 'emma@velmora.example');
    await type('Password', 'Velmora1');
    await press('Sign in');
    await waitForText('Improve security');

    for (const name of ['Skip', 'Menu', 'Transactions', 'Cancel payout']) await press(name);
    await waitForText('Payout has been canceled');

    for (const name of ['Menu', 'Limits', 'Deposit Limits', 'remove limit']) await press(name);
    await waitForText('Confirm new limit in');

    for (const name of ['Menu', 'Profile', 'Privacy', 'Winners', 'Save Changes']) await press(name);
    await waitForText('Information has been successfully changed');
    // Goes through the phone's own network, so it carries the cookies that the app got by signing
    // in.
    const groups = await phone.network.request(`${phone.server.address}/jsapi/user/account/subscription_groups`, {});
    const { promo, tournaments_and_contests: contests } = ((await groups.json()) as Data).data.subscriptions;
    // The encoding of a boolean depends on the server's style, so `flag` decodes both values
    // before the comparison.
    expect([contests.winners, promo.info_digest].map((value) => flag()(value))).toEqual([true, false]);

    for (const name of ['Gifts', 'Activate: A treat on the house', 'Activate']) await press(name);
    await waitForText('Congratulations!');

    for (const name of ['Continue', 'Menu', 'Log out']) await press(name);
    await waitForText('Sign up');
  });
});
