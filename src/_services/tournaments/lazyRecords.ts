import { boardPage, boardRowFields } from '@/_services/promotions/lazyRecords';
import { byKey, id, list, number, type Read, record, text, unchecked } from '@/core/http/readers';
import { trigger } from './records';

// Schemas that the lobby doesn't need. They are separate from `records.ts` to keep them out of the initial bundle.

export const tournamentBoardRow = record({ ...boardRowFields, id: text(''), booster: unchecked() });
export type TournamentLeaderboardEntry = Read<typeof tournamentBoardRow>;

export const tournamentBoard = record({ leaderboard: list(tournamentBoardRow), pagination: boardPage });
/** `pagination` is only present if the leaderboard was loaded page by page. */
export type TournamentLeaderboard = Read<typeof tournamentBoard>;

export const tournamentBooster = record({
  multiplier: number(0),
  /** End of the booster, in ms since the epoch. */
  counter: number(0),
});
export type TournamentBooster = Read<typeof tournamentBooster>;

// Realtime events

export const leaderboardEvent = record({ tournament_round_id: id(), leaderboard: list(tournamentBoardRow) });
export type TournamentLeaderboardEvent = Read<typeof leaderboardEvent>;

export const triggerEvent = record({ tournament_id: id(), trigger });
export type TournamentTriggerEvent = Read<typeof triggerEvent>;

/** New prize fund of a tournament. Its fields mean the same as in `serverTournament`. */
export const prizeFundEvent = record({
  tournament_id: id(),
  prize_fund_by_currency: byKey(number()),
  bank_period: number(0),
  bank_animation: number(0),
  bank_delta_by_currency: byKey(number()),
});
export type TournamentPrizeFundEvent = Read<typeof prizeFundEvent>;
