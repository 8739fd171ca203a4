import { competitionFields, previousRounds } from '@/_services/promotions/records';
import { byKey, flag, number, optional, type Read, record, text, unchecked } from '@/core/http/readers';

// Amounts are in hundredths of the currency's unit.

/** One round of a lottery. */
export const serverLottery = record({
  ...competitionFields,
  _id: text(),
  description: byKey(text()),
  max_daily_tickets: number(),
  max_winners: number(),
  total_winners: number(),
  /** If set, the card links to it instead of the lottery's page. */
  manual_draw_url: optional(text()),
  /** Prize of each winner: an amount or a text. */
  prize: unchecked<string | number | undefined>(),
  /** Shown if `prize_fund_amount` is 0. Can be a text, for prizes other than money. */
  prize_fund: unchecked(),
  prize_fund_amount: number(),
  ticket_price: number(),
  previous_rounds: previousRounds,
  /** Link to the draw at RANDOM.ORG. */
  random_org_url: optional(text()),
  is_random_org: flag(),
  user_tickets: number(),
  user_tickets_today: number(),
  user_tickets_win: number(),
  /** An amount or a text. */
  user_total_win: unchecked<string | number | undefined>(),
});
export type ServerLottery = Read<typeof serverLottery>;
