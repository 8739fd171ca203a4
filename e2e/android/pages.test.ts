import type { Data, Feature, Player } from '@demo/feature';
import type { Invoice } from '@demo/features/cashier/payments';
import { flag } from '@/core/http/readers';
import { startAndroid } from './phone';

/** What is pressed, and what the page then says. */
type Road = [press: string, says: string][];

const menu = (entry: string, says: string): Road => [
  ['Menu', 'Log out'],
  [entry, says],
];

const roads: Record<string, Road> = {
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
    ...menu('Profile', 'Kastanienallee 12'),
    ['Balance', 'Pending withdrawals:'],
    ['Security', 'Login History'],
    ['Privacy', 'Email subscription'],
    ['History', 'Notifications'],
    ['Games', 'Result'],
    ['Back', 'Notifications'],
    ['Transactions', 'Amount'],
  ],
  'the limits': [
    ...menu('Limits', 'Pause My Play'),
    ['Deposit Limits', 'When you reach your set limit'],
    ['Back', 'Pause My Play'],
    ['Reality Check', '15 minutes'],
    ['Back', 'Pause My Play'],
    ['Self-Exclusion', 'Back'],
    ['Back', 'Pause My Play'],
    ['Net Deposits', 'Entire net deposit history'],
  ],
  'what else the menu leads to': [
    ...menu('Tournaments', 'Upcoming tournaments:'),
    ...menu('Lotteries', 'Upcoming lotteries:'),
    ...menu('Transactions', 'Date of request'),
    ...menu('Search', 'Neon Ronin'),
    ...menu('Language: English', 'Português (Brasil)'),
    ...menu('All', 'Filters'),
    ['Filters', 'Copperfox'],
  ],
};

/** A language that `Intl` doesn't know. */
const internationalEnglish: Feature = ({ initData }) => {
  const settings = { slug: 'en-int', label: 'English', icon: 'flag-en.svg' };
  initData(() => ({ LANG: 'en-int', LANGS: ['en-int'], langs_settings: [settings] }));
};

/** Emma has asked for a payout. */
const waitingPayout: Feature = ({ players: [player], payments }) => {
  const payout = { _id: 'payout', kind: 'withdrawal', at: Date.now(), amount: 10_000, currency: 'EUR', state: 0 };
  if (player) payments.of(player).push({ ...payout, purse: '', method: 'cardiva' } as Invoice);
};

// All other tests have a server that writes plainly.
describe.each([
  { jsonStyle: 'terse', extra: [waitingPayout] },
  { jsonStyle: 'loose', extra: [waitingPayout, internationalEnglish] },
] as const)('With a $jsonStyle server', ({ jsonStyle, extra }) => {
  const phone = startAndroid({ jsonStyle, extra: [...extra] });
  const { says, press, type } = phone;

  it.each(Object.entries(roads))('shows %s', async (_, road) => {
    await phone.signIn();
    phone.open();
    await says('Cherry Parade');
    for (const [name, text] of road) {
      await press(name);
      await says(text);
    }
  });

  it('signs in and out, and between that changes what the player has', async () => {
    const [{ record }] = phone.server.players as [Player];
    record.casino_limits.cash_spend_limit = { interval: 'monthly', amount: 15_000 };
    phone.open();
    await says('Cherry Parade');
    for (const name of ['Menu', 'Sign in']) await press(name);
    await type('Email', 'emma@velmora.example');
    await type('Password', 'Velmora1');
    await press('Sign in');
    await says('Improve security');

    for (const name of ['Skip', 'Menu', 'Transactions', 'Cancel payout']) await press(name);
    await says('Payout has been canceled');

    for (const name of ['Menu', 'Limits', 'Deposit Limits', 'remove limit']) await press(name);
    await says('Confirm new limit in');

    for (const name of ['Menu', 'Profile', 'Privacy', 'Winners', 'Save Changes']) await press(name);
    await says('Information has been successfully changed');
    const groups = await phone.network.request(`${phone.server.address}/jsapi/user/account/subscription_groups`, {});
    const { promo, tournaments_and_contests: contests } = ((await groups.json()) as Data).data.subscriptions;
    expect([contests.winners, promo.info_digest].map((value) => flag()(value))).toEqual([true, false]);

    for (const name of ['Gifts', 'Activate: A treat on the house', 'Activate']) await press(name);
    await says('Congratulations!');

    for (const name of ['Continue', 'Menu', 'Log out']) await press(name);
    await says('Sign up');
  });
});
