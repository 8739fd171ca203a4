/** Here null speaks: a question without an answer yet, a figure that stays as it was, a table between its rounds. */
const speaking = new Set(['bet_cashback_available', 'game_currency_chosen', 'results', 'rg_reminder_popup']);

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
