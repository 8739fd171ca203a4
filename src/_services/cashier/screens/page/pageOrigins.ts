import type { CashData } from '@/core/init-data/records';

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
