import type { CashData } from '@/core/init-data/records';
import { readLink } from '@/core/routing/readLink';

/** Returns the origins whose messages the app accepts. `cash_host` may lack the protocol. */
export const getPageOrigins = ({ cash_url, cash_host }: CashData) =>
  [
    cash_url,
    cash_host && (/^https?:/.test(cash_host) ? cash_host : `https://${cash_host.replace(/^\/+/, '')}`),
  ].flatMap((address) => {
    try {
      return address ? new URL(address).origin : [];
    } catch {
      return [];
    }
  });

/** The home page, the casino and the account, also with a language in front. */
const APP_PAGE = /^(\/[a-z]{2}(-[a-z]{2,3})?)?(\/(casino|account)(\/[^?#]*)?)?\/?([?#]|$)/i;

/** Whether a URL is a page of the app, to which banks may return the player. The server has other pages, too. */
export function isAppPage(url: string) {
  const link = readLink(url);
  return Boolean(link && 'to' in link && APP_PAGE.test(link.to));
}
