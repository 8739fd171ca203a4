import { history } from '@/core/routing/history';

/** Returns whether the bet slip is open. The URL is the source of truth for the page and the tab bar. */
export const hasBetSlip = (search: string) => new URLSearchParams(search).has('betslip');

export function showBetSlip(isOpen: boolean) {
  const { pathname, search } = history.location;
  const query = new URLSearchParams(search);
  if (isOpen) query.set('betslip', 'true');
  else query.delete('betslip');
  history.push(`${pathname}?${query}`.replace(/\?$/, ''));
}
