import { history } from '@/core/routing/history';

/** Changes the page's query without a new entry in the history. */
export function replaceQuery(change: (query: URLSearchParams) => void) {
  const { pathname, search } = history.location;
  const query = new URLSearchParams(search);
  change(query);
  history.replace({ pathname, search: `?${query}` });
}
