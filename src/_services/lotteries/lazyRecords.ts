import { boardPage, boardRowFields } from '@/_services/promotions/lazyRecords';
import { list, number, type Read, record, text } from '@/core/http/readers';

// Schemas that the lobby doesn't need. They are separate from `records.ts` to keep them out of the initial bundle.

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
