import { boardPage, boardRowFields } from '@/_services/promotions/pageRecords';
import { asSent, byKey, flag, list, number, type Read, record, text } from '@/core/http/readers';
import { trigger } from './records';

// Descriptions that the lobby doesn't need. It loads `records` with the first page, so these are separate.

export const tournamentBoardRow = record({ ...boardRowFields, id: text(), booster: asSent() });
export type TournamentLeaderboardEntry = Read<typeof tournamentBoardRow>;

export const tournamentBoard = record({ leaderboard: list(tournamentBoardRow), pagination: boardPage });
/** A board that didn't come page by page has no pagination. */
export type TournamentLeaderboard = Read<typeof tournamentBoard>;

export const tournamentBooster = record({
  multiplier: number(),
  /** When the booster ends, in milliseconds since the epoch. */
  counter: number(),
});
export type TournamentBooster = Read<typeof tournamentBooster>;

// Events

export const boardChange = record({ tournament_round_id: text(), leaderboard: list(tournamentBoardRow) });
export type TournamentLeaderboardEvent = Read<typeof boardChange>;

export const triggerChange = record({ tournament_id: text(), trigger });
export type TournamentTriggerEvent = Read<typeof triggerChange>;

export const fundChange = record({
  tournament_id: text(),
  prize_fund_by_currency: byKey(number()),
  bank_period: number(),
  bank_animation: flag(),
  bank_delta_by_currency: byKey(number()),
});
export type TournamentPrizeFundEvent = Read<typeof fundChange>;
