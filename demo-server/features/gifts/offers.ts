import type { ServerGift } from '@/_services/gifts/records';
import type { Data } from '../../feature';
import { HOUR } from '../../time';
import { tournamentPlans } from '../competitions/plans';
import { catalogue } from '../games/catalogue';
import { inCurrency, inWallet } from '../site/currencies';

/** A label, a text with placeholders, and their values. `amount` is in hundredths of a euro. */
type Line = [label: string, value: string, placeholders?: Record<string, string | number>];

/** The bonus for a range of deposits. Amounts are in whole euros. */
interface Tier {
  from: number;
  /** -1: no upper limit. */
  to: number;
  /** Percentage of the deposit, or an amount if the offer is fixed. */
  bonus: number;
  /** Maximum amount of the bonus. */
  highest: number;
  wager: number;
}

/** A gift that players can receive. Amounts are in hundredths of a euro, unless noted. */
export interface Offer {
  id: string;
  type: 'cash_bonus' | 'raw_cashbonus' | 'user_offer' | 'extra_cashback' | 'tournament_booster' | 'sport_quest';
  /** Text on the image. */
  title: string;
  subtitle: string;
  /** Replaces `{{amount}}` in the title and subtitle. */
  amount?: number;
  icon?: string;
  name: string;
  description: string;
  /** Whole terms, which follow the description. */
  terms?: string[];
  lines: Line[];
  /** How long the gift can be activated, and also how long its bonus is valid. */
  hours: number;
  deposit?: number;
  /** Removed once a deposit has counted towards it without being used. */
  isForFirstDeposit?: boolean;
  tiers?: Tier[];
  isFixed?: boolean;
  wagering?: string;
  countsOnSports?: boolean;
  games?: string[];
  /** Number of free rounds in `games`. */
  spins?: number;
  /** Bet of a free round. Default: the highest minimum bet of `games`. */
  chip?: number;
  /** Wagering requirement for wins of free rounds. Without it, wins are paid immediately. */
  wager?: number;
  /** Bets required before activation. */
  bets?: number;
  conditions?: string;
  isAfterLoss?: boolean;
  tournaments?: Data[];
}

/** Maximum bet while a bonus is active, in hundredths of a euro. */
export const MAX_BET = 500;
export const MIN_BET = Math.min(...catalogue.map(({ minBet }) => minBet));

/**
 * Wagering requirement for wins of free rounds that were bought or came with a deposit. With it, such rounds are worth
 * less than they cost.
 */
export const WAGER = 15;

export const freeBetOf = ({ games = [], chip }: Pick<Offer, 'games' | 'chip'>) =>
  chip ?? Math.max(0, ...catalogue.filter(({ slug }) => games.includes(slug)).map(({ minBet }) => minBet));

/** Descriptions for free rounds in a game. */
const spins = (count: number, game: string): Line[] => [
  ['Free spins', '{{number}}', { number: count }],
  ['Bet', 'up to {{amount}}', { amount: freeBetOf({ games: [game] }) }],
];

const welcomeTerms = [
  'This offer is for new players and their first deposit. Whoever plays or withdraws before activating it has to do without.',
  'The bonus has to be wagered 30 times within ten days. What is left of it then is removed.',
  'Slots and roulette count in full towards the wagering, all other tables with a tenth of each bet.',
  'While the bonus is active, no bet may be higher than the maximum below, not even in two parts.',
  'Bonuses are wagered one after the other. A withdrawal before the end cancels them.',
  'One welcome bonus for each person, household and device. If several accounts claim it, all of them lose it.',
];

/** Offers for new players. */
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
    terms: welcomeTerms,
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

/** Offers for all players, at least one of each type. */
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
      { from: 10, to: 49.99, bonus: 100, highest: 50, wager: 20 },
      { from: 50, to: 199.99, bonus: 100, highest: 200, wager: 25 },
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
    description: 'Something to play with, just because you are here',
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
    description: 'For a whole day, a tenth of what you lose in our games comes back',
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

/** A consolation offer after losses. */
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

/** An offer that a player has received. Amounts are in hundredths of a euro. */
export interface Gift {
  offer: Offer;
  /** Timestamp in ms. */
  ends: number;
  /** Selected in the cashier: the next sufficient deposit activates it. */
  isChosen: boolean;
  /** Deposits that count towards its activation. */
  paid: number;
  isActivated: boolean;
  /** Remaining free rounds. */
  spins: number;
  /** Bets that count towards its activation. */
  bets: number;
  /** Losses since its activation, for cashback. Negative if the player is winning. */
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

const shortfall = (required = 0, reached: number, currency: string) =>
  Math.max(inCurrency(required, currency) - inWallet(reached, currency), 0);

/** Returns the deposit that is still missing, in hundredths of the currency. */
export const missingOf = ({ offer, paid }: Gift, currency: string) => shortfall(offer.deposit, paid, currency);
/** Returns the bets that are still missing, in hundredths of the currency. */
export const missingBetsOf = ({ offer, bets, isActivated }: Gift, currency: string) =>
  isActivated ? 0 : shortfall(offer.bets, bets, currency);

/** The currency and language that a record is created for. */
export interface Reader {
  currency: string;
  lang: string;
  t(text: string): string;
}

/** Returns the gift as sent to the app. */
export function giftRecord(gift: Gift, games: Data[], { currency, lang, t }: Reader): Data {
  const { offer, isActivated } = gift;
  const { id, type, amount = freeBetOf(offer), deposit = 0, tiers, lines, terms, conditions } = offer;
  const money = (euros: number) => inCurrency(euros, currency);
  const amountText = (own: number) =>
    `${(own / 100).toLocaleString(lang, { maximumSignificantDigits: 6 })} ${currency}`;
  const formatEuros = (euros: number) => amountText(money(euros));
  const missing = missingOf(gift, currency);
  const cashback = inWallet(cashbackOf(gift), currency);
  const describe = (text: string) => t(text).replace('{{amount}}', formatEuros(amount));
  // Part of the description, because the cashier doesn't show `lines`.
  const wagering =
    deposit && offer.wager
      ? [t('What they win has to be wagered {{number}} times').replace('{{number}}', String(offer.wager))]
      : [];
  const list = terms ? [`<ul>${terms.map((term) => `<li>${t(term)}</li>`).join('')}</ul>`] : [];
  const props = lines.map(([key, value, placeholders = {}]) => ({
    key,
    value,
    template_variables: 'amount' in placeholders ? { amount: formatEuros(Number(placeholders.amount)) } : placeholders,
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
      title: cashback ? amountText(cashback) : describe(offer.spins ? String(gift.spins) : offer.title),
      subtitle: describe(offer.subtitle),
      icon: offer.icon,
    },
    short_description: { title: { value: t(offer.name) }, props },
    long_description: {
      description: { description: [t(offer.description), ...wagering, ...list].join('\n').replaceAll('&', '&amp;') },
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
    ...(type === 'user_offer' && { antiloser_present: Boolean(offer.isAfterLoss) }),
    ...((offer.games || type === 'tournament_booster') && { games }),
    ...(conditions && { freebet: { description: describe(conditions), align: 'left' } }),
    ...(offer.bets && {
      activate_condition: {
        bets: {
          start_value: 0,
          end_value: money(offer.bets),
          current_value: money(offer.bets) - missingBetsOf(gift, currency),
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

/** The tiers as sent to the app: amounts are in whole units of the currency, except for `max_bet_amount`. */
export const tierRecords = ({ tiers = [], isFixed, hours }: Offer, money: (euros: number) => number): Data[] => {
  const inUnits = (euros: number) => money(euros * 100) / 100;
  return tiers.map(({ from, to, bonus, highest, wager }) => ({
    f: inUnits(from),
    t: to === -1 ? -1 : inUnits(to),
    bonus: isFixed ? inUnits(bonus) : bonus,
    maxbonus: inUnits(highest),
    wager,
    ttl: hours,
    max_bet_type: 'fixed',
    max_bet_amount: money(MAX_BET),
    // Wins from bonuses are unlimited.
    cap: 0,
    cap_percentage: false,
  }));
};

/** The sports bets that count towards wagering, by number of selections and odds. */
export const sportsSettings = {
  min_coeff: 1.5,
  max_coeff: -1,
  max_bet: { EUR: 20, USD: 20 },
  settings: [
    { number: 1, number_to: 2, coeff_from: 1.5, coeff_to: 5, wager: 1 },
    { number: 3, number_to: -1, coeff_from: 1.3, coeff_to: -1, wager: 2 },
  ],
};

/** Returns the multiplier with which a single bet counts towards wagering. */
export function sportsShare(odds: number) {
  const [single] = sportsSettings.settings;
  return single && odds >= single.coeff_from && odds <= single.coeff_to ? single.wager : 0;
}
