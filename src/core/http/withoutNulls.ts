/** What the server sends without a value counts as absent, however deep it stands. */
export function withoutNulls<Value>(value: Value | null): Value | undefined;
export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter(isThere).map(withoutNulls);
  if (typeof value !== 'object') return value;
  if (!value) return undefined;
  const entries = Object.entries(value).filter(([, part]) => isThere(part));
  return Object.fromEntries(entries.map(([key, part]) => [key, withoutNulls(part)]));
}

const isThere = (value: unknown) => value !== null && value !== undefined;
