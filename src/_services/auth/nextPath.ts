import { createPath, parsePath } from 'history';
import { setSearchProps } from '@/core/http/searchProps';

/** What the next page hears has been confirmed: the e-mail address, or a new account. */
type Confirmed = '1' | '2';

/** Where a new player goes: the server's choice or the cashier. */
export function createNextPath(redirectUrl: string | undefined, confirmed: Confirmed) {
  const { search, ...place } = parsePath(redirectUrl || '/account/cashier/deposit');
  return createPath({ ...place, search: `${setSearchProps({ confirmed }, search)}` });
}
