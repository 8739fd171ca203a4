import { flag, list, number, optional, type Read, record, text } from '@/core/http/readers';

/** A bonus in the history. Amounts are in hundredths of the currency's unit. */
const bonusHistoryItem = record({
  date: text(''),
  /** Hours from `date` until the bonus expires. */
  ttl: number(0),
  amount: number(0),
  currency: text(''),
  status: text<'Active' | 'Wagered' | 'Cancelled' | 'Nulled'>(''),
  /** Multiplier: 35 if the bonus has to be wagered 35 times. */
  wager: number(0),
  wager_target: number(0),
  /** Wagered amount, as a negative number. */
  wager_bets: number(0),
  /** Maximum withdrawal; 0 means no limit. */
  cap: optional(number()),
  penalty_amount: number(0),
  max_bet: number(0),
});
export type BonusHistoryItem = Read<typeof bonusHistoryItem>;

export const bonusHistory = record({
  success: flag(false),
  bonuses: list(bonusHistoryItem),
  /** The sum of all bonuses in the requested period, in hundredths. */
  total: number(0),
  page_count: number(0),
});
