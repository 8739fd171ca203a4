import { NumericIds } from './numericIds';

/** How a server writes the data of responses and events, and reads what the app sends. */
interface Format {
  write(data: unknown): unknown;
  /** Reads the JSON of a request or command. */
  read?(data: unknown): unknown;
  /** Reads a URL or form. */
  readText?(text: string): string;
}

/**
 * Ways in which servers serialize their data. The app has to support all of them.
 * - `plain`: unchanged.
 * - `terse`: omits values that are null, empty, 0 or false.
 * - `loose`: numbers and booleans as strings, empty objects as arrays, and arrays as objects keyed by index, from 1.
 *   Except in `typedFields`.
 * - `numeric`: all ids as numbers, and only accepts numbers as ids.
 * - `misshapen`: objects in place of all texts and numbers that the app can do without (`dispensableFields`).
 */
export const jsonStyles = {
  plain: (): Format => ({ write: (data) => data }),
  terse: (): Format => ({ write: (data) => omitEmpty(copy(data)) }),
  loose: (): Format => ({ write: (data) => loosenTypes(copy(data)) }),
  numeric: (): Format => new NumericIds(),
  misshapen: (): Format => ({ write: (data) => misshape(copy(data)) }),
};
export type JsonStyle = keyof typeof jsonStyles;

const copy = (data: unknown): unknown => data && JSON.parse(JSON.stringify(data));

function omitEmpty(value: unknown, name?: string): unknown {
  if (Array.isArray(value)) return value.map((item) => omitEmpty(item));
  if (!value || typeof value !== 'object') return value;
  const entries = Object.entries(value).map(([key, part]): [string, unknown] => [key, omitEmpty(part, key)]);
  // An empty service is still enabled.
  const isKept = ([key, part]: [string, unknown]) => name === 'services' || keptFields.includes(key) || !isEmpty(part);
  return Object.fromEntries(entries.filter(isKept));
}

/**
 * Fields that have another meaning if they are absent. Wallets and live tables are updated field by field: absent means
 * unchanged. And the app only asks the player to accept or choose something if the record says false.
 */
const keptFields = [
  ...['bonusbalance', 'holdbalance', 'bet_cashback', 'cashback_amount'],
  ...['results', 'online', 'players', 'freeSeats'],
  ...['terms_accepted', 'privacypolicy_accepted', 'rg_reminder_popup', 'game_currency_chosen'],
];

const isEmpty = (value: unknown) => !value || (typeof value === 'object' && !Object.keys(value).length);

/** Fields in which the type has a meaning: a number is an amount, and a text is shown as it is. */
const typedFields = ['prize', 'user_total_win'];

function loosenTypes(value: unknown, name = ''): unknown {
  if (typedFields.includes(name)) return value;
  if (typeof value === 'boolean') return value ? '1' : '0';
  if (typeof value === 'number') return String(value);
  if (!value || typeof value !== 'object') return value;
  const entries = Array.isArray(value) ? value.map((item, index) => [index + 1, item]) : Object.entries(value);
  return entries.length ? Object.fromEntries(entries.map(([key, part]) => [key, loosenTypes(part, String(key))])) : [];
}

/** Fields whose readers leave out anything unexpected. If another field has the wrong type, its record is left out. */
const dispensableFields = [
  ...['score', 'prize', 'prize_fund', 'user_total_win', 'min_coefficient', 'template_variables'],
  ...['ROOT_LANG', 'registration_freebet_amount'],
];

function misshape(value: unknown, isDispensable = false): unknown {
  if (typeof value === 'string' || typeof value === 'number') return isDispensable ? { unexpected: value } : value;
  if (!value || typeof value !== 'object') return value;
  if (Array.isArray(value)) return value.map((item) => misshape(item, isDispensable));
  const entries = Object.entries(value);
  return Object.fromEntries(
    entries.map(([key, part]) => [key, misshape(part, isDispensable || dispensableFields.includes(key))]),
  );
}
