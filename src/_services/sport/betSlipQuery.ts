import { history } from '@/core/routing/history';

/** The bet slip is open while the query says so, whoever has opened it: the page, the tab bar or the way back. */
export const hasBetSlip = (search: string) => new URLSearchParams(search).has('betslip');

export function showBetSlip(isOpen: boolean) {
  const { pathname, search } = history.location;
  const query = new URLSearchParams(search);
  if (isOpen) query.set('betslip', 'true');
  else query.delete('betslip');
  history.push(`${pathname}?${query}`.replace(/\?$/, ''));
}
