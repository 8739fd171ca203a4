import { byKey, flag, list, nullable, number, optional, type Read, record, required, text } from '@/core/http/readers';

// Most fields are optional, without a default: records are merged into the stored ones, so that a missing field keeps
// its stored value.

const limits = byKey(record({ min: number(0), max: required(number()) }));
/** By currency code. */
export type BetLimits = Read<typeof limits>;

const liveFields = {
  /** Stays undefined for tables without live details. */
  results: nullable(list(list(record({ value: text(''), color: optional(text()) })))),
  /** In whole units. */
  betLimits: optional(limits),
  dealer: nullable(text()),
  freeSeats: nullable(number()),
  players: nullable(number()),
  online: optional(flag()),
  table_lang: optional(text()),
};

/** How much the player's bets on a game count towards wagering and rebate. */
const contributionFields = {
  /** Share of a bet that is returned as rebate. */
  bet_cashback: optional(number()),
  allowed_with_bonus: optional(flag()),
  /** Share of a bet that counts towards wagering. */
  wager: optional(number()),
  /** Overrides for single gifts, by gift id. */
  wager_list: optional(byKey(record({ allowed_with_bonus: flag(false), wager: number(0) }))),
  /** Allows showing `wager` as a range, such as "10-100%". */
  use_bet_coverage: optional(flag()),
  /** Bounds of that range, in percent of `wager`. */
  wager_range: optional(list(number())),
};

export const gameFields = {
  ...liveFields,
  ...contributionFields,
  gid: text(''),
  seo_slug: optional(text()),
  category: optional(text()),
  ext_id: optional(text()),
  section: optional(text()),
  operator: optional(text()),
  icon: optional(text()),
  name: text(''),
  names: optional(byKey(text())),
  new: optional(flag()),
  demo: optional(flag()),
  is_iframe_allowed: optional(flag()),
  is_mobile: flag(false),
  tag_chips: list(record({ text: text(''), color: optional(text()) })),
  game_vertical_image: optional(text()),
  game_image: optional(text()),
  jackpotID: optional(text()),
  /** The player's best win as a multiple of the bet. */
  multiplier: optional(number()),
  /** The player's best win in hundredths of the game currency. */
  'win-amount': optional(number()),
  order: optional(number()),
  /** Paths below the media address. */
  video_webm: optional(text()),
  video_mp4: optional(text()),
};
/** A casino game or a live table. */
export const serverGame = record(gameFields);
export type ServerGame = Read<typeof serverGame>;

const gamesByCategory = byKey(list(serverGame));
const sections = { casino: optional(gamesByCategory), livedealers: optional(gamesByCategory) };
const counts = byKey(number());

/** Rows of a lobby: its games by category. */
export const gamesForMain = record(sections);
export type ServerGamesForMain = Read<typeof gamesForMain>;

/** `count` contains the total number of games by category. */
export const gamesBySection = record({ ...sections, count: record({ casino: counts, livedealers: counts }) });
export type ServerGamesBySection = Read<typeof gamesBySection>;

export const liveDealers = record({ games: list(serverGame) });
export const liveDealersPromo = record({ games: list(serverGame), promo: list(serverGame) });

const tableChange = record({ ...liveFields, gid: text(''), seo_slug: optional(text()) });
export type TableChange = Read<typeof tableChange>;
export const tableChanges = record({ games: list(tableChange) });
