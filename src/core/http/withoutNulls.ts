/** Fields in which null says something of its own. */
const speaking = new Set([
  // A live table has lost them.
  'dealer',
  'results',
  // The player has yet to answer.
  'game_currency_chosen',
  'rg_reminder_popup',
  // Nothing has changed.
  'bet_cashback_available',
  // The key alone is a no.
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
