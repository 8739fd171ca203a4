/**
 * Here null speaks: of a table that has lost its dealer or its rounds, a question yet to be answered, no change, an
 * answer whose key "error" alone is a no.
 */
const speaking = new Set([
  ...['dealer', 'results'],
  ...['game_currency_chosen', 'rg_reminder_popup'],
  'bet_cashback_available',
  'error',
]);

/** What the server sends without a value counts as absent, however deep it stands. */
export function withoutNulls<Value>(value: Value | null): Value | undefined;
export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter(isThere).map(withoutNulls);
  if (typeof value !== 'object') return value;
  if (!value) return undefined;
  const entries = Object.entries(value).filter(([key, part]) => isThere(part) || speaking.has(key));
  return Object.fromEntries(entries.map(([key, part]) => [key, part && withoutNulls(part)]));
}

const isThere = (value: unknown) => value !== null && value !== undefined;
