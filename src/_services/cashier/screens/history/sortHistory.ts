import type { Invoice } from '../../records';

/** "14.03.2026 …" as 20260314; entries without a readable day come last. */
function dayOf({ date }: Invoice) {
  const [, day, month, year] = /^(\d\d).(\d\d).(\d{4})/.exec(date ?? '') ?? [];
  return Number(`${year}${month}${day}`) || 0;
}

/** Newest day first; those of one day keep their order. */
const byDay = (invoices: Invoice[]) => [...invoices].sort((one, other) => dayOf(other) - dayOf(one));

/** What still waits comes before all that is done. */
export const sortHistory = (pending: Invoice[], done: Invoice[]) => [...byDay(pending), ...byDay(done)];
