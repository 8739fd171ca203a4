import { list, number, optional, type Read, record, text } from '@/core/http/readers';

/** A past deposit or withdrawal. */
const transaction = record({
  _id: text(''),
  date: text(''),
  /** In hundredths of the currency's unit. */
  amount: number(0),
  currency: text(''),
  customer_purse: text(''),
  /** 1: done. 0, -5 and -7: waiting. */
  paid: number(0),
  /** "payin" is a deposit, anything else a withdrawal. */
  type: optional(text()),
});
export type Transaction = Read<typeof transaction>;

export const transactionsPage = record({ invoices: list(transaction), page_count: number(0) });
