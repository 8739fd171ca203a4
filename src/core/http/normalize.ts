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

/** Flags of which a no differs from silence. Some servers write them as 0 and 1. */
const flags = new Set([
  'alert_documents_required',
  'can_change_email',
  'confirm_by_code',
  'has_confirmed_phone',
  'is_iframe_allowed',
  'is_in',
  'online',
  'personality_confirmed',
  'privacypolicy_accepted',
  'rg_reminder_popup',
  'success',
  'terms_accepted',
]);

/** Makes alike what servers write differently, however deep it stands. What has no value counts as absent. */
export function normalize<Value>(value: Value | null): Value | undefined;
export function normalize(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter(isThere).map(normalize);
  if (typeof value !== 'object') return value;
  if (!value) return undefined;
  const entries = Object.entries(value).filter(([key, part]) => isThere(part) || speaking.has(key));
  return Object.fromEntries(entries.map(([key, part]) => [key, normalizeField(key, part)]));
}

function normalizeField(key: string, value: unknown) {
  if (flags.has(key) && (value === 0 || value === 1)) return Boolean(value);
  return value && normalize(value);
}

const isThere = (value: unknown) => value !== null && value !== undefined;
