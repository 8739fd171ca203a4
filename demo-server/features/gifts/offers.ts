import type { ServerGift } from '@/_services/gifts/records';
import type { Data } from '../../feature';
import { HOUR } from '../../time';
import { tournamentPlans } from '../competitions/plans';
import { catalogue } from '../games/catalogue';
import { inCurrency, inWallet } from '../site/currencies';

/** A label, a text with placeholders, and what fills them: plain values, or `amount` in hundredths of a euro. */
type Line = [label: string, value: string, fillers?: Record<string, string | number>];

/** A range of deposits in whole euros, and what it brings: percent, or whole euros. */
interface Tier {
  from: number;
  to: number;
  bonus: number;
  highest: number;
  wager: number;
}

/** What players are offered. Amounts are in hundredths of a euro unless said. */
export interface Offer {
  id: string;
  type: 'cash_bonus' | 'raw_cashbonus' | 'user_offer' | 'extra_cashback' | 'tournament_booster' | 'sport_quest';
  /** On the picture. */
  title: string;
  subtitle: string;
  /** What the picture names, if that is an amount. */
  amount?: number;
  icon?: string;
  name: string;
  description: string;
  lines: Line[];
  /** How long it can be had, and what it becomes lasts. */
  hours: number;
  deposit?: number;
  /** No later deposit brings it. */
  isForFirstDeposit?: boolean;
  tiers?: Tier[];
  isFixed?: boolean;
  wagering?: string;
  countsOnSports?: boolean;
  games?: string[];
  /** Rounds in those games that cost nothing. */
  spins?: number;
  /** What each of them may bet, unless it is the least that the games take. */
  chip?: number;
  /** How often what they win has to be wagered. Without it the player has it at once. */
  wager?: number;
  /** Bets that have to be made first. */
  bets?: number;
  conditions?: string;
  isAfterLoss?: boolean;
  tournaments?: Data[];
}

/** What one can bet while a bonus is part of the balance. */
export const MAX_BET = 500;
export const MIN_BET = Math.min(...catalogue.map(({ minBet }) => minBet));

/**
 * Rounds that are bought, or come with a deposit, win a bonus, which is worth less than their price by the time it has
 * been wagered so often.
 */
export const WAGER = 15;

export const freeBetOf = ({ games = [], chip }: Pick<Offer, 'games' | 'chip'>) =>
  chip ?? Math.max(0, ...catalogue.filter(({ slug }) => games.includes(slug)).map(({ minBet }) => minBet));

const spins = (count: number, game: string): Line[] => [
  ['Free spins', '{{number}}', { number: count }],
  ['Bet', 'up to {{amount}}', { amount: freeBetOf({ games: [game] }) }],
];

/** What the registration promises. */
export const welcome: Offer[] = [
  {
    id: 'gift-welcome',
    type: 'cash_bonus',
    title: '200%',
    subtitle: 'up to {{amount}}',
    amount: 20_000,
    icon: 'promo',
    name: 'Welcome bonus',
    description: 'Your first deposit, and twice as much from us',
    lines: [['Deposit', 'from {{amount}}', { amount: 1_000 }]],
    hours: 240,
    deposit: 1_000,
    isForFirstDeposit: true,
    tiers: [{ from: 10, to: -1, bonus: 200, highest: 200, wager: 30 }],
    wagering: 'welcome-wagering',
  },
  {
    id: 'gift-welcome-spins',
    type: 'user_offer',
    title: '200',
    subtitle: 'free spins',
    name: 'Ten days of free spins',
    description: 'Play them all tonight, or a few every evening for ten days',
    lines: [
      ['Deposit', 'from {{amount}}', { amount: 1_000 }],
      ['Wagering', 'x{{number}}', { number: WAGER }],
    ],
    hours: 240,
    deposit: 1_000,
    games: ['neon-ronin'],
    spins: 200,
    wager: WAGER,
  },
];

/** All six kinds, with one game, with several and with none. */
export const offers: Offer[] = [
  {
    id: 'gift-reload',
    type: 'cash_bonus',
    title: '100%',
    subtitle: 'up to {{amount}}',
    amount: 30_000,
    icon: 'promo',
    name: 'Weekend reload',
    description: 'Double your deposit & make a weekend of it',
    lines: [['Deposit', 'from {{amount}}', { amount: 1_000 }]],
    hours: 60,
    deposit: 1_000,
    tiers: [
      { from: 10, to: 49.99, bonus: 50, highest: 20, wager: 20 },
      { from: 50, to: 199.99, bonus: 100, highest: 150, wager: 25 },
      { from: 200, to: -1, bonus: 100, highest: 300, wager: 30 },
    ],
    wagering: 'welcome-wagering',
    countsOnSports: true,
  },
  {
    id: 'gift-treat',
    type: 'raw_cashbonus',
    title: '{{amount}}',
    subtitle: 'no deposit',
    amount: 500,
    name: 'A treat on the house',
    description: 'Five euros to play with, just because you are here',
    lines: [['Wagering', 'x{{number}}', { number: 1 }]],
    hours: 30,
    tiers: [{ from: 0, to: -1, bonus: 5, highest: 5, wager: 1 }],
    isFixed: true,
    wagering: 'slots-wagering',
  },
  {
    id: 'gift-spins',
    type: 'user_offer',
    title: '10',
    subtitle: 'free spins',
    name: 'Ten rounds with the dragon',
    description: 'Ten spins in the cave, and every coin you carry out is yours',
    lines: spins(10, 'dragons-tithe'),
    hours: 44,
    games: ['dragons-tithe'],
    spins: 10,
    conditions:
      'Your next 10 rounds of Dragon&#39;s Tithe cost nothing, up to {{amount}} each.\r\nWhat they win is paid to your balance at once.\r\nNo wagering, no small print.',
  },
  {
    id: 'gift-trio',
    type: 'user_offer',
    title: '30',
    subtitle: 'free spins',
    name: 'Thirty spins, three worlds',
    description: 'Thirty free spins for a deposit, in the game you choose',
    lines: [
      ['Deposit', 'from {{amount}}', { amount: 2_000 }],
      ['Wagering', 'x{{number}}', { number: WAGER }],
    ],
    hours: 90,
    deposit: 2_000,
    games: ['neon-ronin', 'cherry-parade', 'frost-giants-keep'],
    spins: 30,
    wager: WAGER,
  },
  {
    id: 'gift-regular',
    type: 'user_offer',
    title: '20',
    subtitle: 'free spins',
    name: 'For our regulars',
    description: 'Play for a little while, and twenty spins are on us',
    lines: [['Bet', 'in any game']],
    hours: 120,
    games: ['jaguar-temple'],
    spins: 20,
    bets: 2_000,
  },
  {
    id: 'gift-cashback',
    type: 'extra_cashback',
    title: '10%',
    subtitle: 'extra cashback',
    name: 'A softer landing',
    description: 'For a whole day, a tenth of what you lose comes back',
    lines: [['Valid for', '{{number}} hours', { number: 24 }]],
    hours: 24,
  },
  {
    id: 'gift-booster',
    type: 'tournament_booster',
    title: 'x2',
    subtitle: 'points',
    icon: 'tournament',
    name: 'Double points',
    description: 'Every point in our tournaments counts twice',
    lines: [['Valid for', '{{number}} hours', { number: 24 }]],
    hours: 70,
    tournaments: [],
  },
  {
    id: 'gift-quest',
    type: 'sport_quest',
    title: '{{amount}}',
    subtitle: 'for three wins',
    amount: 1_000,
    icon: 'sport',
    name: 'Three in a row',
    description: 'Win three bets in a row at odds of 1.5 or more, and the prize is yours',
    lines: [['Odds', 'from {{number}}', { number: 1.5 }]],
    hours: 100,
  },
];

/** What comes after a bad evening. */
export const consolation: Offer = {
  id: 'gift-consolation',
  type: 'user_offer',
  title: '15',
  subtitle: 'free spins',
  name: 'Chin up!',
  description: 'Fifteen free spins, with our best wishes',
  lines: spins(15, 'cherry-parade'),
  hours: 24,
  games: ['cherry-parade'],
  spins: 15,
  isAfterLoss: true,
};

/** Boosters for one tournament, for two, and for certain games. */
export function limitedBoosters(): Offer[] {
  const booster = offers.find(({ type }) => type === 'tournament_booster');
  const tournaments = tournamentPlans().map(({ id: slug, name }) => ({ slug, name }));
  const scopes: Partial<Offer>[] = [
    { id: 'gift-booster-one', tournaments: tournaments.slice(0, 1) },
    { id: 'gift-booster-two', tournaments: tournaments.slice(0, 2) },
    { id: 'gift-booster-games', games: ['neon-ronin', 'cherry-parade'] },
  ];
  return booster ? scopes.map((scope) => ({ ...booster, ...scope })) : [];
}

/** One player's own copy of an offer. Amounts are in hundredths of a euro. */
export interface Gift {
  offer: Offer;
  /** In milliseconds. */
  ends: number;
  isChosen: boolean;
  /** What the player has paid in for it while it still waits to be activated. */
  paid: number;
  isActivated: boolean;
  /** Rounds that are still free. */
  spins: number;
  /** What the player has bet for it. */
  bets: number;
  /** What the player has lost with its cashback; wins make it less, and less than nothing. */
  lost: number;
  /** Name of what the player has to fill in or confirm first, as sent to the app. */
  activationError?: string;
}

export const createGift = (offer: Offer): Gift => ({
  offer,
  ends: Date.now() + offer.hours * HOUR,
  isChosen: false,
  paid: 0,
  isActivated: false,
  spins: offer.spins ?? 0,
  bets: 0,
  lost: 0,
});

export const cashbackOf = ({ lost }: Gift) => Math.max(Math.round(lost / 10), 0);

/** What the player has yet to pay in for it, in hundredths of a currency. */
export const missingOf = ({ offer, paid }: Gift, currency: string) =>
  Math.max(inCurrency(offer.deposit ?? 0, currency) - inWallet(paid, currency), 0);

/** Whoever a gift or a bonus is written for. */
export interface Reader {
  currency: string;
  lang: string;
  t(text: string): string;
}

/** As the platform sends it. */
export function giftRecord(gift: Gift, games: Data[], { currency, lang, t }: Reader): Data {
  const { offer, isActivated } = gift;
  const { id, type, amount = freeBetOf(offer), deposit = 0, tiers, lines, conditions } = offer;
  const money = (euros: number) => inCurrency(euros, currency);
  const amountText = (own: number) =>
    `${(own / 100).toLocaleString(lang, { maximumSignificantDigits: 6 })} ${currency}`;
  const write = (euros: number) => amountText(money(euros));
  const missing = missingOf(gift, currency);
  const cashback = inWallet(cashbackOf(gift), currency);
  const say = (text: string) => t(text).replace('{{amount}}', write(amount));
  // Of such a gift the cashier shows only the description, none of the lines.
  const wagering =
    deposit && offer.wager
      ? [t('What they win has to be wagered {{number}} times').replace('{{number}}', String(offer.wager))]
      : [];
  const props = lines.map(([key, value, fillers = {}]) => ({
    key,
    value,
    template_variables: 'amount' in fillers ? { amount: write(Number(fillers.amount)) } : fillers,
  }));
  return {
    id,
    type,
    deposit: missing || money(deposit),
    deposit_fulfilled: deposit > 0 && !missing,
    is_choosen: gift.isChosen,
    is_activated: isActivated,
    activate_error_reason: gift.activationError,
    time: gift.ends,
    accumulate: deposit > 0,
    image_description: {
      // What the player is asked to collect.
      title: cashback ? amountText(cashback) : say(offer.title),
      subtitle: say(offer.subtitle),
      icon: offer.icon,
    },
    short_description: { title: { value: t(offer.name) }, props },
    long_description: {
      description: { description: [t(offer.description), ...wagering].join('\n').replaceAll('&', '&amp;') },
      props: [props],
      activation_conditions: deposit ? [{ key: 'Deposit', value: amountText(missing || money(deposit)) }] : [],
    },
    ...(tiers && {
      amount_type: offer.isFixed ? 'fixed' : 'percentage',
      deps: tierRecords(offer, money),
    }),
    ...(offer.wagering && {
      wagering_setting: {
        wagering_setting: offer.wagering,
        wager_schema: 'default',
        wagering_setting_sports: offer.countsOnSports ? sportsSettings : undefined,
      },
    }),
    ...(type === 'user_offer' && { game_currency: currency, antiloser_present: Boolean(offer.isAfterLoss) }),
    ...((offer.games || type === 'tournament_booster') && { games }),
    ...(conditions && { freebet: { description: say(conditions), align: 'left' } }),
    ...(offer.bets && {
      activate_condition: {
        bets: {
          start_value: 0,
          end_value: money(offer.bets),
          current_value: Math.min(money(gift.bets), money(offer.bets)),
        },
      },
    }),
    ...(type === 'extra_cashback' && {
      is_accepted: isActivated,
      cashback_available: cashback > 0,
      cashback_amount: cashback,
    }),
    ...(offer.tournaments && { tournaments: offer.tournaments }),
  } satisfies { [Field in keyof ServerGift]?: unknown };
}

/** In whole units of the currency, but for what the bonus has brought. */
export const tierRecords = ({ tiers = [], isFixed, hours }: Offer, money: (euros: number) => number): Data[] => {
  const whole = (euros: number) => money(euros * 100) / 100;
  return tiers.map(({ from, to, bonus, highest, wager }) => ({
    f: whole(from),
    t: to === -1 ? -1 : whole(to),
    bonus: isFixed ? whole(bonus) : bonus,
    maxbonus: whole(highest),
    wager,
    ttl: hours,
    max_bet_type: 'fixed',
    max_bet_amount: money(MAX_BET),
    // What a bonus wins is the player's own at once.
    cap: 0,
    cap_percentage: false,
  }));
};

/** Which bets on sports count, for gifts and for the bonuses that they become. */
export const sportsSettings = {
  min_coeff: 1.5,
  max_coeff: -1,
  max_bet: { EUR: 20, USD: 20 },
  settings: [
    { number: 1, number_to: 2, coeff_from: 1.5, coeff_to: 5, wager: 1 },
    { number: 3, number_to: -1, coeff_from: 1.3, coeff_to: -1, wager: 2 },
  ],
};

/** How often a single bet counts. */
export function sportsShare(odds: number) {
  const [single] = sportsSettings.settings;
  return single && odds >= single.coeff_from && odds <= single.coeff_to ? single.wager : 0;
}
