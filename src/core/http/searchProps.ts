type SearchValue = string | number | boolean | null | undefined;

/** A query of the record's members. Empty ones are left out, and a key that `initial` has is replaced in its place. */
export function setSearchProps(props: Readonly<Record<string, SearchValue>>, initial = '') {
  const query = new URLSearchParams(initial);
  for (const [key, value] of Object.entries(props)) {
    if (value) query.set(key, String(value));
  }
  return query;
}
