/*
 * Rebuilds a limits record in another currency as new objects, leaving the input untouched.
 * Entries with a numeric amount are exchanged and passed through toCoins, while dates, flags and
 * other entries without an amount keep their value.
 */
import type { Data } from '../../feature';
import { exchange, toCoins } from '../site/currencies';

/** Converts the amounts of a player's limits to another currency. */
export function convertLimits(to: string, from: string, limits: Data = {}): Data {
  const convert = (value: unknown): unknown => {
    const limit = value as Data | null;
    if (typeof limit?.amount === 'number') return { ...limit, amount: toCoins(exchange(limit.amount, from, to), to) };
    // A pending limit wraps the new limit as { value, due_date }, so the amount sits one level
    // deeper. The recursion converts that inner limit and the spread keeps the due date. A null, a
    // string or a plain number has no inner value and is returned as it came.
    return limit?.value ? { ...limit, value: convert(limit.value) } : value;
  };
  const convertAll = (all: Data) =>
    Object.fromEntries(Object.entries(all).map(([key, value]) => [key, convert(value)]));
  // The first spread also visits the pending key, but that map has neither an amount nor a value
  // of its own and passes through unconverted. The second spread must come later to overwrite it
  // with converted entries. Without pending limits it adds nothing, so no empty key appears.
  return { ...convertAll(limits), ...(limits.pending && { pending: convertAll(limits.pending) }) };
}
