import type { Invoice } from '../../records';

/** Returns "14.03.2026 …" as 20260314, and an unreadable date as 0, which sorts it last. */
function getDay({ date }: Invoice) {
  const [, day, month, year] = /^(\d\d).(\d\d).(\d{4})/.exec(date) ?? [];
  return Number(`${year}${month}${day}`) || 0;
}

/** Sorts by day, newest first. Invoices of one day keep their order. */
const sortByDay = (invoices: Invoice[]) => [...invoices].sort((one, other) => getDay(other) - getDay(one));

/** Pending invoices come first. */
export const sortHistory = (pending: Invoice[], done: Invoice[]) => [...sortByDay(pending), ...sortByDay(done)];
