type SearchValue = string | number | boolean | null | undefined;

/** Creates a query string. Empty values are left out, and existing keys of `initial` replaced. */
export function setSearchProps(props: Readonly<Record<string, SearchValue>>, initial = '') {
  const query = new URLSearchParams(initial);
  for (const [key, value] of Object.entries(props)) {
    if (value) query.set(key, String(value));
  }
  return query;
}
