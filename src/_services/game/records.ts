import { serverContest } from '@/_services/contests/records';
import type { EGameDataErrorCode } from '@/_services/games/play';
import { gameFields } from '@/_services/games/records';
import { serverTournament, tournamentBoardRow, tournamentBooster } from '@/_services/tournaments/records';
import {
  byKey,
  flag,
  id,
  list,
  number,
  optional,
  type Read,
  type Reader,
  record,
  required,
  text,
} from '@/core/http/readers';

/** Duration in seconds: 0 if the field is empty, undefined if it is missing. */
const seconds: Reader<number | undefined> = (value, name) =>
  value === undefined ? undefined : (optional(number())(value, name) ?? 0);

export const gameStart = record({
  /** URL of the game, empty for a demo that visitors can't play. */
  game_url: text(''),
  game: required(
    record({
      ...gameFields,
      gid: id(),
      operator_ggi: optional(text()),
      /** The provider's name, such as "Red Tiger". */
      display_operator: optional(text()),
      nogsgameid: optional(text()),
      subcategory: optional(text()),
      screen_ratio: optional(number()),
      game_bg_image: optional(text()),
    }),
  ),
  game_session: id(),
  /** Seconds until the first reality check. Older servers send `next_reality_check`. */
  rc_next: seconds,
  next_reality_check: number(0),
  /** Seconds between reality checks. Older servers send `reality_check`. */
  rc_interval: seconds,
  reality_check: number(0),
  ukgc_requirements: flag(false),
  error_code: optional(text<EGameDataErrorCode>()),
});
export type GameStartResponse = Read<typeof gameStart>;

export const gameStartError = record({
  error: text(''),
  error_code: optional(text()),
  available_game_currencies: optional(list(text())),
});
export type GameStartError = Read<typeof gameStartError>;

/** Tournaments by game slug. */
const tournaments = byKey(
  list(
    record({
      tournament: required(serverTournament),
      leaderboard: list(tournamentBoardRow),
      booster: optional(tournamentBooster),
    }),
  ),
);
export type GamesTournaments = Read<typeof tournaments>;
export const gamesTournaments = record({ result: tournaments });

const contests = byKey(list(record({ contest: required(serverContest) })));
export type GamesContests = Read<typeof contests>;
export const gamesContests = record({ result: contests });
