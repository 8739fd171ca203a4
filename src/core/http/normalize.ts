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

/** Records that would clear all that they are about when they come empty. */
const mute = new Set(['init_data', 'init_data_change']);

/** Records in which a number is a name: an id, the slug of a game, or a level of a tournament's formula. */
const byNumber = new Set(['game_names', 'jackpots', 'result', 'wager_list', 'win multiplier', 'win streak']);

/** The flags whose names don't begin as those of most do. */
const flags = new Set([
  'active',
  'alert_documents_required',
  'aml_can_dep_and_play',
  'antiloser_present',
  'auth_disabled_for_country',
  'bank_animation',
  'blocked',
  'call_allowed',
  'cap_percentage',
  'cashback_available',
  'cashier_popup',
  'confirm_alert',
  'confirm_attempts_limit_reached',
  'confirm_by_code',
  'content_top_only',
  'deposit_fulfilled',
  'deposit_limits_popup',
  'first_last_name_not_in_registration',
  'freezed',
  'game_currency_chosen',
  'hasemail',
  'hideMobileClosedBetslip',
  'in_game',
  'in_wallet',
  'isMobile',
  'keep_active',
  'late_qualification',
  'multi_currency_enabled',
  'next_payout_with_commission',
  'not_allowed',
  'online',
  'password_match',
  'pause_my_play',
  'payment_confirmation_enabled',
  'personality_confirmed',
  'phone_in_registration',
  'privacypolicy_accepted',
  'purses_confirmation_required',
  'registration_disabled_for_country',
  'rg_reminder_popup',
  'self_excluded_promo',
  'show_agree_with_terms',
  'show_data_policy',
  'success',
  'terms_accepted',
  'ukgc_requirements',
  'valid',
  'viewed',
  'vip_user',
  'web_push',
]);
const isFlag = (key: string) => /^(allow|allowed|can|has|is|need|should|use)_/.test(key) || flags.has(key);

/** How servers write yes and no. */
const verdicts = new Map([
  ['', false],
  ['0', false],
  ['false', false],
  ['1', true],
  ['true', true],
]);

/** Makes alike what servers write differently, however deep it stands. What has no value counts as absent. */
export function normalize<Value>(value: Value | null, name?: string): Value | undefined;
export function normalize(value: unknown, name = ''): unknown {
  if (Array.isArray(value)) return value.filter(isThere).map((part) => normalize(part));
  if (typeof value !== 'object') return value;
  if (!value) return undefined;
  const entries = Object.entries(value).filter(
    ([key, part]) => speaking.has(key) || (isThere(part) && !isMute(key, part)),
  );
  // Some servers write a list as a record of its places, in which those of lost entries are missing.
  const isList = entries.length > 0 && !byNumber.has(name) && entries.every(([key]) => /^(0|[1-9]\d*)$/.test(key));
  if (isList) return entries.map(([, part]) => normalize(part));
  return Object.fromEntries(entries.map(([key, part]) => [key, normalizeField(key, part)]));
}

function normalizeField(key: string, value: unknown) {
  if (isFlag(key)) return readFlag(value);
  if (key !== 'feature_flags') return value && normalize(value, key);
  return Object.fromEntries(Object.entries(Object(value)).map(([flag, part]) => [flag, readFlag(part)]));
}

/** A value that is neither yes nor no stays as it is. */
export const readFlag = (value: unknown) =>
  typeof value === 'object' ? value && normalize(value) : (verdicts.get(String(value).toLowerCase()) ?? value);

const isThere = (value: unknown) => value !== null && value !== undefined;

const isMute = (key: string, value: unknown) => mute.has(key) && Object.keys(Object(value)).length === 0;
