import { createPath, parsePath } from 'history';
import { setSearchProps } from '@/core/http/searchProps';

/** Tells the next page what was confirmed. 1: the e-mail address, 2: a new account. */
type Confirmed = '1' | '2';

/** Returns the page after a registration: the server's redirect or the cashier. */
export function createNextPath(redirectUrl: string | undefined, confirmed: Confirmed) {
  const { search, ...place } = parsePath(redirectUrl || '/account/cashier/deposit');
  return createPath({ ...place, search: `${setSearchProps({ confirmed }, search)}` });
}
