import { boardPage, boardRowFields } from '@/_services/promotions/pageRecords';
import { list, number, type Read, record, text } from '@/core/http/readers';

// Descriptions that the lobby doesn't need. It loads `records` with the first page, so these are separate.

export const lotteryTickets = record({ tickets: list(text()), winning_tickets: list(text()) });
export type ServerLotteryTickets = Read<typeof lotteryTickets>;

export const lotteryBoard = record({ leaderboard: list(record(boardRowFields)), pagination: boardPage });
export type LotteryLeaderboardPage = Read<typeof lotteryBoard>;
export type LotteryLeaderboardEntry = LotteryLeaderboardPage['leaderboard'][number];

// Events

export const ticketsChange = record({
  _id: text(),
  slug: text(),
  user_tickets: number(),
  user_tickets_today: number(),
  /** The new ones. */
  tickets: list(text()),
});
export type LotteryTicketsEvent = Read<typeof ticketsChange>;
