/*
 * Keeps the page number of the transaction history in the URL, so that turning a page is a
 * navigation and the new number comes back through the location.
 */
import { setSearchProps } from '@/core/http/searchProps';
import { history } from '@/core/routing/history';
import { useLocation } from '@/core/routing/Router';

/** Reads the date range and the page number from the URL. */
export function useHistoryTableFormParams() {
  const { pathname, search } = useLocation();
  const query = new URLSearchParams(search);
  return {
    from: query.get('from') ?? '',
    to: query.get('to') ?? '',
    paginationPage: Number.parseInt(query.get('page') ?? '1', 10),
    // Builds on the current query string and stays on the same path.
    handleChangePage: (page: number) => history.push(`${pathname}?${setSearchProps({ page }, search)}`),
  };
}
