import { flag, list, number, optional, type Read, record, text } from '@/core/http/readers';

/** A bonus in the history. Amounts are in hundredths of the currency's unit. */
const bonusHistoryItem = record({
  date: text(),
  /** Hours. */
  ttl: number(),
  amount: number(),
  currency: text(),
  status: text<'Active' | 'Wagered' | 'Cancelled' | 'Nulled'>(),
  wager: number(),
  wager_target: number(),
  /** Wagered amount, as a negative number. */
  wager_bets: number(),
  /** Maximum withdrawal; 0 means no limit. */
  cap: optional(number()),
  penalty_amount: number(),
  max_bet: number(),
});
export type BonusHistoryItem = Read<typeof bonusHistoryItem>;

export const bonusHistory = record({
  success: flag(),
  bonuses: list(bonusHistoryItem),
  /** The sum of all bonuses in the requested period, in hundredths. */
  total: number(),
  page_count: number(),
});
