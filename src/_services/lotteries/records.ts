import { boardPage, boardRowFields, competitionFields, previousRounds } from '@/_services/promotions/records';
import {
  byKey,
  flag,
  list,
  number,
  oneOrByKey,
  optional,
  type Read,
  record,
  text,
  textOrNumber,
} from '@/core/http/readers';

// Amounts are in hundredths of the currency's unit.

/** One round of a lottery. */
export const serverLottery = record({
  ...competitionFields,
  _id: text(''),
  description: byKey(text()),
  max_daily_tickets: number(0),
  max_winners: number(0),
  total_winners: number(0),
  /** If set, the card links to it instead of the lottery's page. */
  manual_draw_url: optional(text()),
  /** Prize of each winner: an amount or a text. */
  prize: optional(textOrNumber()),
  /** Shown if `prize_fund_amount` is 0, for prizes other than money. */
  prize_fund: optional(oneOrByKey(textOrNumber())),
  prize_fund_amount: number(0),
  ticket_price: number(0),
  previous_rounds: previousRounds,
  random_org_url: optional(text()),
  is_random_org: flag(false),
  user_tickets: number(0),
  user_tickets_today: number(0),
  user_tickets_win: number(0),
  user_total_win: optional(textOrNumber()),
});
export type ServerLottery = Read<typeof serverLottery>;

export const lotteryTickets = record({ tickets: list(text()), winning_tickets: list(text()) });
export type ServerLotteryTickets = Read<typeof lotteryTickets>;

export const lotteryBoard = record({ leaderboard: list(record(boardRowFields)), pagination: boardPage });
export type LotteryLeaderboardPage = Read<typeof lotteryBoard>;
export type LotteryLeaderboardEntry = LotteryLeaderboardPage['leaderboard'][number];

// Realtime events

export const ticketsEvent = record({
  _id: text(''),
  slug: text(''),
  user_tickets: number(0),
  user_tickets_today: number(0),
  /** Numbers of the new tickets. */
  tickets: list(text()),
});
export type LotteryTicketsEvent = Read<typeof ticketsEvent>;
