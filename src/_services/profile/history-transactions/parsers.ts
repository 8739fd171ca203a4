/*
 * Reduces the server's invoices to the fields named here, so a new field must be added to be
 * passed on.
 */
import { parseEach } from '@/core/http/parseEach';
import type { ServerHistoryTransactions, Transaction } from './types';

export const parseProfileHistoryTransactions = ({ invoices }: ServerHistoryTransactions): Transaction[] =>
  parseEach(invoices, ({ amount, currency, customer_purse, date, paid, payment_icon, type, _id }) => ({
    amount,
    currency,
    customer_purse,
    date,
    paid,
    payment_icon,
    type,
    _id,
  }));
