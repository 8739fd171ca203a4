/*
 * Defines the shop's products and turns each into two shapes: `productRecord` builds what the app
 * displays, and `giftOf` builds the offer from which a purchased gift is created. Both read the
 * same label lines, so the card and the gift show the same conditions. Prices are in hundredths of
 * a euro, but the `euros` of a line are whole euros and are multiplied by 100 on the way out.
 */
import { randomUUID } from 'node:crypto';
import type { ServerProduct } from '@/_services/shop/records';
import type { Call } from '../../feature';
import { freeBetOf, type Offer, WAGER } from '../gifts/offers';
import { inCurrency } from '../site/currencies';

/** A label and its value: an amount, a text with a number, or a number. */
type Line = [label: string, value: { euros: number } | { text: string; number: number } | number];

/**
 * The lines are only for display, while `gift` holds the values that the gift gets. Nothing links
 * the two, so change them together: 'dragon-bonus' shows 14 days and x15, and its gift repeats
 * them as 14 * DAY hours and a tier with wager 15. The id must be unique, because a purchase takes
 * the first match and counts by it.
 */
interface Product {
  id: string;
  /** In hundredths of a euro. */
  price: number;
  /**
   * Also the key for its translation, the name of the gift and the title of the payment.
   */
  title: string;
  /** Slugs of casino games or live tables. */
  games: string[];
  /** Shown on the card and in the details. */
  short: Line[];
  /** Only shown in the details. */
  rest?: Line[];
  /**
   * HTML, and the key for its translation, so an edit here needs the same edit in the shop's
   * texts.
   */
  description?: string;
  /** Maximum number of purchases per player and month. */
  limit?: number;
  /** The gift that the player receives. */
  gift: Pick<Offer, 'type' | 'title' | 'subtitle' | 'hours'> & Partial<Offer>;
}

/**
 * In hours, the unit of a gift's `hours`: 14 * DAY is 336.
 */
const DAY = 24;
const wagering: Line = ['Wagering', { text: 'x{{number}}', number: WAGER }];

/**
 * Builds a free spins product for one game. The id joins both, as in 'neon-ronin-50', so a game
 * can have each count only once. The price is in hundredths, so 890 is 8.90 euros. The title
 * contains the count and is translated as a whole, which is why the shop's texts have an entry for
 * each count. The 7 in the line and in `hours` must stay equal.
 */
const spins = (game: string, count: number, price: number): Product => ({
  id: `${game}-${count}`,
  price,
  title: `${count} free spins`,
  games: [game],
  short: [
    ['Free spins', count],
    ['Bet', { euros: freeBetOf({ games: [game] }) / 100 }],
    ['Valid for', { text: '{{number}} days', number: 7 }],
  ],
  rest: [wagering],
  description: '<p>What the spins win is yours as a bonus, <b>without a limit</b>.</p>',
  gift: {
    type: 'user_offer',
    title: String(count),
    subtitle: 'free spins',
    spins: count,
    wager: WAGER,
    hours: 7 * DAY,
  },
});

/** Includes products for one game, several or none, and one that is too expensive for most players. */
export const products: Product[] = [
  spins('neon-ronin', 50, 890),
  {
    id: 'dragon-bonus',
    price: 1_500,
    title: 'Dragon’s hoard',
    games: ['dragons-tithe', 'frost-giants-keep'],
    short: [
      ['Bonus', { euros: 25 }],
      ['Wagering requirement', { text: 'x{{number}}', number: 15 }],
      ['Valid for', { text: '{{number}} days', number: 14 }],
    ],
    description: '<p>A bonus for the dragon’s cave, and for the keep of the giants next door.</p>',
    limit: 2,
    gift: {
      type: 'raw_cashbonus',
      title: '{{amount}}',
      amount: 2_500,
      subtitle: 'no deposit',
      tiers: [{ from: 0, to: -1, bonus: 25, highest: 25, wager: 15 }],
      isFixed: true,
      wagering: 'slots-wagering',
      hours: 14 * DAY,
    },
  },
  {
    id: 'golden-chips',
    price: 2_000,
    title: 'Golden chips',
    games: ['infinite-twenty-one'],
    short: [
      ['Chips', 10],
      ['Worth', { euros: 30 }],
      ['Valid for', { text: '{{number}} days', number: 3 }],
    ],
    rest: [wagering],
    description: '<p>Bet them at the table like your own. What they win is yours as a bonus.</p>',
    gift: {
      type: 'user_offer',
      title: '10',
      subtitle: 'free bets',
      spins: 10,
      chip: 300,
      wager: WAGER,
      hours: 3 * DAY,
    },
  },
  spins('neon-ronin', 20, 390),
  {
    id: 'double-points',
    price: 490,
    title: 'Double points',
    games: [],
    short: [
      ['Points', { text: 'x{{number}}', number: 2 }],
      ['Valid for', { text: '{{number}} hours', number: 24 }],
    ],
    description: '<p>Every point in our tournaments counts twice, in all games.</p>',
    limit: 1,
    gift: {
      type: 'tournament_booster',
      title: 'x2',
      subtitle: 'points',
      icon: 'tournament',
      tournaments: [],
      hours: DAY,
    },
  },
  spins('cherry-parade', 100, 2_990),
  spins('neon-ronin', 120, 1_990),
  {
    id: 'salon-evening',
    price: 250_000,
    title: 'A night at the salon',
    games: ['grand-salon-roulette'],
    short: [
      ['Chips', 100],
      ['Worth', { euros: 2_500 }],
      ['Valid for', { text: '{{number}} hours', number: 24 }],
    ],
    rest: [['Wagering', { text: 'x{{number}}', number: 1 }]],
    description: '<p>A seat at the high table, a host of your own, and chips for the whole night.</p>',
    gift: {
      type: 'user_offer',
      title: '100',
      subtitle: 'free bets',
      spins: 100,
      chip: 2_500,
      // Bets with a bonus are limited, so one night isn't enough to wager more.
      wager: 1,
      hours: DAY,
    },
  },
];

/**
 * Used for both the displayed price and the charged one, so they agree for the same currency. A
 * price of 890 stays 890 in USD, whose rate is close to the euro, but in BRL it becomes 890 / 0.17
 * = 5235, rounded to one digit: 5000, or 50.00 BRL.
 */
export const priceIn = ({ price }: Product, currency: string) => inCurrency(price, currency);

/** Returns the gift of a product. Each purchase creates one with its own id. */
export const giftOf = ({ title, games, short, rest = [], description = '', gift }: Product): Offer => ({
  id: randomUUID(),
  name: title,
  description,
  games: games.length ? games : undefined,
  lines: [...short, ...rest].map(([label, value]) => {
    // Numbers have to be handled first, as the `in` operator below throws on a primitive.
    if (typeof value === 'number') return [label, '{{number}}', { number: value }];
    return 'text' in value
      ? [label, value.text, { number: value.number }]
      : [label, '{{amount}}', { amount: value.euros * 100 }];
  }),
  ...gift,
});

/**
 * Expects the games as records that the caller has already looked up, not as slugs. Only the title
 * and description are translated here. Labels and value templates leave as their English keys,
 * with the variables beside them.
 */
export const productRecord = (product: Product, games: object[], currency: string, { t, lang }: Call) => {
  const { id, title, short, rest = [], description } = product;
  // Merges the label with the template and variables of its value into one object per line.
  const group = (lines: Line[]) => lines.map(([key, value]) => ({ key, ...formatValue(value, currency, lang) }));
  // Without `rest` the second group is an empty list, so the details have two groups for each
  // product. The `satisfies` clause makes the compiler check that the field names are exactly
  // those of `ServerProduct`, but not the types of their values.
  return {
    _id: id,
    price: priceIn(product, currency),
    currency,
    games,
    short_description: { title: { value: t(title) }, props: [group(short)] },
    long_description: {
      props: [group(short), group(rest)],
      description: { description: description && t(description) },
    },
  } satisfies { [Field in keyof ServerProduct]: unknown };
};

function formatValue(value: Line[1], currency: string, lang: string) {
  if (typeof value === 'number') return { value };
  if ('text' in value) return { value: value.text, template_variables: { number: value.number } };
  // Converts through hundredths and back: 25 euros are 2500, in BRL 14706, rounded to 10000, shown
  // as 100. The eight decimals are needed for currencies like BTC, where 25 euros become 0.0004.
  // The default of three decimals would show 0.
  const amount = (inCurrency(value.euros * 100, currency) / 100).toLocaleString(lang, { maximumFractionDigits: 8 });
  return { value: '{{amount}} {{currency}}', template_variables: { amount, currency } };
}
