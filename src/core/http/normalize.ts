interface Fields {
  /** Say yes or no, however the server writes it. Names that begin as those of most flags do are known without. */
  flags?: string[];
  /** Their null says something of its own. */
  speaking?: string[];
  /** Records in which a number is a name, such as an id. Any other whose keys are all numbers is a list. */
  byNumber?: string[];
}

const flags = new Set(['active', 'success', 'valid']);
// The key alone is a no.
const speaking = new Set(['error']);
const byNumber = new Set<string>();

/**
 * Says how a feature's fields read that aren't like others, before any answer has them: in its `api` or, if the first
 * page gets them from elsewhere, in its `parsers`. A name means the same in all records.
 */
export function describeFields(fields: Fields) {
  for (const name of fields.flags ?? []) flags.add(name);
  for (const name of fields.speaking ?? []) speaking.add(name);
  for (const name of fields.byNumber ?? []) byNumber.add(name);
}

/** Records that would clear all that they are about when they come empty. */
const mute = new Set(['init_data', 'init_data_change']);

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
export function normalize<Value extends object>(value: Value, name?: string): Value;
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
