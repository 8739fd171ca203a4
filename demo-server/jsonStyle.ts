/**
 * How the server writes the data of its answers and events; the app has to read all styles alike.
 * - `plain`: as the features give it.
 * - `terse`: without what is null, empty, 0 or false.
 * - `loose`: numbers and booleans as texts, empty records as lists, and lists as records of their places with a gap at
 *   the beginning.
 */
export const jsonStyles = {
  plain: (data: unknown) => data,
  terse: (data: unknown) => shorten(copy(data)),
  loose: (data: unknown) => loosen(copy(data)),
};
export type JsonStyle = keyof typeof jsonStyles;

const copy = (data: unknown): unknown => data && JSON.parse(JSON.stringify(data));

function shorten(value: unknown, name?: string): unknown {
  if (Array.isArray(value)) return value.map((item) => shorten(item));
  if (!value || typeof value !== 'object') return value;
  const entries = Object.entries(value).map(([key, part]) => [key, shorten(part, key)]);
  // A service is on while its name is there, and a live table shows its figures while it has `results`.
  const isSaid = ([key, part]: unknown[]) => name === 'services' || key === 'results' || !isEmpty(part);
  return Object.fromEntries(entries.filter(isSaid));
}

const isEmpty = (value: unknown) => !value || (typeof value === 'object' && !Object.keys(value).length);

function loosen(value: unknown): unknown {
  if (typeof value === 'boolean') return value ? '1' : '0';
  if (typeof value === 'number') return String(value);
  if (!value || typeof value !== 'object') return value;
  const entries = Array.isArray(value) ? value.map((item, place) => [place + 1, item]) : Object.entries(value);
  return entries.length ? Object.fromEntries(entries.map(([key, part]) => [key, loosen(part)])) : [];
}
