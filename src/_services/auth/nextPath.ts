import { createPath, parsePath } from 'history';
import { setSearchProps } from '@/core/http/searchProps';

/** Values of the query parameter `confirmed`, which the next page reads to confirm what the player has just done. */
export const CONFIRMED = { email: '1', newAccount: '2' } as const;

/** Returns the page after a registration or confirmation: the server's redirect, or else the cashier. */
export function createNextPath(redirectUrl: string | undefined, confirmed: '1' | '2') {
  const { search, ...place } = parsePath(redirectUrl || '/account/cashier/deposit');
  return createPath({ ...place, search: `${setSearchProps({ confirmed }, search)}` });
}
