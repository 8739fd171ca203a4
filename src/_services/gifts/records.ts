import { serverGame } from '@/_services/games/records';
import {
  byKey,
  flag,
  id,
  list,
  number,
  optional,
  type Read,
  record,
  required,
  text,
  textOrNumber,
} from '@/core/http/readers';

export type GiftType =
  'cash_bonus' | 'raw_cashbonus' | 'user_offer' | 'extra_cashback' | 'tournament_booster' | 'sport_quest';

const variables = optional(byKey(textOrNumber()));

const prop = record({ key: text(''), value: text(''), template_variables: variables });
type Prop = Read<typeof prop>;

export const props = list<Prop | Prop[]>((value, name) =>
  'key' in Object(value) ? prop(value, name) : list(prop)(value, name),
);
export type LabelledValues = Read<typeof props>;

export const limitFields = {
  max_bet_type: text<'fixed' | 'bonus' | 'bonus_dep' | 'fixed_percent' | ''>(''),
  /** In hundredths, but a percentage in deposit tiers limited by `bonus` or `bonus_dep`. */
  max_bet_amount: number(0),
  penalty_type: text(''),
  penalty_amount: number(0),
  /** Maximum withdrawal; 0 means no limit. In hundredths, but in whole units in the tiers of a gift. */
  cap: number(0),
};

/** Amounts are in whole units of the currency unless noted. */
const depositTier = record({
  ...limitFields,
  /** The range, `f` to `t`, inclusive. If `t` is -1, there is no upper limit. */
  f: number(0),
  t: number(0),
  /** Percent of the deposit, or a fixed amount: see `amount_type`. */
  bonus: number(0),
  maxbonus: number(0),
  wager: number(0),
  /** Hours. */
  ttl: number(0),
  /** Whether `cap` is a percentage of the bonus, such as 300 for three times the bonus. */
  cap_percentage: flag(false),
  /** True in all tiers of an active bonus, false in those of a gift. */
  active: flag(false),
  /** Bonus received, in hundredths. */
  bonus_amount: number(0),
});
export type DepositTier = Read<typeof depositTier>;

export const tiersFields = { amount_type: text<'percentage' | 'fixed' | ''>(''), deps: list(depositTier) };

export const sportsWagering = record({
  min_coeff: number(0),
  /** -1 means no limit. */
  max_coeff: number(0),
  /** Highest bet by currency code, in whole units. */
  max_bet: byKey(number()),
  /** Wager multipliers of coupons with `number` to `number_to` events and odds from `coeff_from` to `coeff_to`. */
  settings: list(
    record({ number: number(0), number_to: number(0), coeff_from: number(0), coeff_to: number(0), wager: number(0) }),
  ),
  branch_titles: list(text()),
  league_titles: list(text()),
  event_titles: list(text()),
});

/** Amounts are in hundredths of the currency's unit. */
export const serverGift = record({
  id: required(id()),
  type: text<GiftType>(''),
  /** Deposit needed to activate the gift. */
  deposit: number(0),
  /** The deposit was made, but the gift isn't activated yet. */
  deposit_fulfilled: flag(false),
  /** Whether the gift is in the deposit cart. */
  is_choosen: flag(false),
  is_activated: flag(false),
  /** End of the countdown, as a timestamp in ms. */
  time: number(0),
  image_description: record({ title: text(''), subtitle: text(''), icon: text('') }),
  short_description: record({ title: record({ value: text(''), template_variables: variables }), props }),
  long_description: record({
    description: record({ description: text('') }),
    props,
    activation_conditions: list(record({ key: text(''), value: text('') })),
  }),
  /** Details that the player has to confirm first, such as "phone". */
  activate_error_reason: text(''),
  /** The required deposit may be made in several payments. */
  accumulate: flag(false),
  activate_condition: byKey(record({ start_value: number(0), end_value: number(0), current_value: number(0) })),

  ...tiersFields,
  wagering_setting: record({
    wagering_setting: text(''),
    wager_schema: text(''),
    wagering_setting_sports: optional(sportsWagering),
  }),

  /** Empty for a booster that applies to all games. */
  games: list(serverGame),
  game_currency: optional(text()),
  freebet: record({ description: text(''), align: text<'left' | 'center' | 'right'>('left') }),
  /** Given to the player after a loss. */
  antiloser_present: flag(false),

  // Only for an extra cashback
  cashback_available: flag(false),
  cashback_amount: number(0),
  is_accepted: flag(false),

  tournaments: list(record({ slug: text(''), name: byKey(text()) })),
});
export type ServerGift = Read<typeof serverGift>;

export const giftsResponse = record({
  gifts: list(serverGift),
  allow_presents: optional(flag()),
});

// Realtime events

export const extraCashback = record({
  /** The gift's id. */
  _id: id(),
  cashback_amount: number(0),
  cashback_available: flag(false),
  image_description: record({ title: optional(text()) }),
});
export type ExtraCashback = Read<typeof extraCashback>;

export const updatedGifts = record({ present_ids: list(id()) });
export type UpdatedGifts = Read<typeof updatedGifts>;

export const promoRedirect = record({ redirect_promo: flag(false) });
export type PromoRedirect = Read<typeof promoRedirect>;

/** Deposit needed for a gift, in whole units. 1 stands for the minimum deposit. */
export const missingDeposit = record({ amount: number(0), currency: optional(text()) });
export type MissingDeposit = Read<typeof missingDeposit>;

/** Limits for sports bets with the active bonus. `max_bet` contains hundredths, by currency code. */
export const sportsCondition = record({ max_bet: byKey(number()), max_coeff: number(-1), min_coeff: number(0) });
export type SportsCondition = Read<typeof sportsCondition>;

/** Progress of the bonus with the id `btr`: its current amount, the wagered amount and the target. */
export const wagerProgress = record({ btr: id(), cb: number(0), wb: number(0), wt: number(0) });
export type WagerProgress = Read<typeof wagerProgress>;
