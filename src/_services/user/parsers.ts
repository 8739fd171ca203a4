/*
 * Converts server records of the player, terms and notifications into the form that the app keeps.
 * `parseUser` handles a complete record, and `parseUserFields` reuses it for partial ones.
 * `parseUserBalance` instead merges an event into the existing player and returns only the
 * changes. `partialUpdate` can then write such changes into a record.
 */
import { parseServerDate } from '@/core/date/serverDate';
import type { Read } from '@/core/http/readers';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import {
  EPhoneConfirmation,
  type ReceivedBonus,
  type serverTerms,
  type UserBalance,
  type UserChange,
  type UserNotification,
  type UserRecord,
} from './records';
import type { LoggedUser, TermsData } from './types';

const LEVELS_PER_RANK = 4;

/**
 * Leaves out `last_modified_date` and fills gaps, so that readers needn't check for missing
 * bonuses, limits or balance. `confirmedPhones` is a single phone despite its name: the first one
 * that isn't unconfirmed, or undefined.
 */
export function parseUser({ last_modified_date, ...user }: UserRecord): LoggedUser {
  return {
    ...user,
    t_nick: user.t_nick ?? '',
    balance: user.balance || 0,
    bonuses: user.bonuses?.map(parseBonus) ?? [],
    casino_limits: user.casino_limits ?? {},
    casino_status: { ...user.casino_status, starsCount: countStars(user.casino_status?.level) },
    confirmedPhones: user.phones?.find(({ confirmed }) => confirmed !== EPhoneConfirmation.UNCONFIRMED),
    phone_country_only: user.phone_country_only?.toLowerCase() ?? '',
  };
}

/** Fields that the record lacks get their defaults. */
export function parseUserFields(record: UserChange, fields = Object.keys(record)): Partial<LoggedUser> {
  // The empty `_id` only satisfies `parseUser`. It isn't returned unless `fields` asks for it.
  const user = parseUser({ _id: '', ...record });
  // Picks just the requested fields, so defaults for others can't overwrite known values. With an
  // empty record and `['balance']` the result is `{ balance: 0 }`.
  return Object.fromEntries(fields.map((field) => [field, user[field as keyof LoggedUser]]));
}

export function parseUserBalance(event: UserBalance, user: LoggedUser): Partial<LoggedUser> {
  // Without a level in the event the current one is kept, so the stars stay right too.
  const { currency, cpoints, level = user.casino_status.level, left, size } = event;
  const { balance, bonusbalance, holdbalance, bet_cashback, cashback_amount } = event;
  const wallet = withoutUndefined({ balance, bonusbalance, holdbalance, bet_cashback, cashback_amount });
  // The top-level amounts belong to the active currency. An event for another wallet changes only
  // its entry in `currencies`.
  const isActiveWallet = currency === user.currency;
  const points = withoutUndefined({ abs: cpoints, level, left, size });

  // Builds new objects instead of changing `user`. Level 6, for example, gives 6 % 4 = 2 stars.
  return {
    ...withoutUndefined({ casino_points: cpoints }),
    casino_status: { ...user.casino_status, ...points, starsCount: countStars(level) },
    ...(currency &&
      user.currencies && {
        currencies: { ...user.currencies, [currency]: { ...user.currencies[currency], ...wallet } },
      }),
    ...(isActiveWallet && wallet),
  };
}

/**
 * A spread would copy undefined over a known value, so such fields are removed first. Zero and
 * null stay, since they are real changes.
 */
const withoutUndefined = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Partial<Fields>;

export const parseTermsData = (terms: Read<typeof serverTerms>): TermsData => ({
  showAgreeWithTerms: terms.show_agree_with_terms,
  showDataPolicy: terms.show_data_policy,
  message: unescapeHtml(terms.message),
});

/**
 * Keeps only notifications that have both a text and a button text in at least one language, and
 * copies just the listed fields.
 */
export const parseNotifications = (notifications: UserNotification[]): UserNotification[] =>
  notifications
    .filter(({ text, button_text }) => hasTexts(text) && hasTexts(button_text))
    .map(({ _id, name, text, button_url, button_text, m_button_url, viewed, created, event_unixtime, event }) => ({
      _id,
      name,
      text,
      button_url,
      button_text,
      m_button_url,
      viewed,
      created,
      event_unixtime,
      event,
    }));

const hasTexts = (texts: object) => Object.keys(texts).length > 0;

/** Does nothing for visitors, whose record is false. */
export function partialUpdate<Target extends object>(
  target: Target | false | undefined,
  fields?: Partial<Target> | null,
) {
  // Changes `target` itself and returns it. Null or undefined `fields` leave it as it is, but an
  // undefined value inside `fields` overwrites.
  return target && Object.assign(target, fields);
}

function parseBonus(bonus: ReceivedBonus): ReceivedBonus {
  if (!bonus.active) return bonus;
  // `ttl` counts hours from `date`, so 24 gives the same time one day later. Despite the name, the
  // result is a point in time in milliseconds, not a remaining duration.
  return { ...bonus, timestamp_till_end: parseServerDate(bonus.date).add(bonus.ttl, 'hour').valueOf() };
}

/** Returns the level within the current rank, which is shown as a number of stars. */
const countStars = (level = 0) => level % LEVELS_PER_RANK;
