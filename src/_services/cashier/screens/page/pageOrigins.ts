import type { CashData } from '@/core/init-data/records';

/** From where the cashier speaks to the app; the host may come without its protocol. */
export const pageOrigins = ({ cash_url, cash_host }: CashData) =>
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
