import { byKey, flag, list, nullable, number, optional, type Read, record, required, text } from '@/core/http/readers';

// Most fields are optional: a newer record is merged over a stored one, and keeps what it lacks.

const limits = byKey(record({ min: number(), max: required(number()) }));
/** Smallest and largest bet by currency code. */
export type BetLimits = Read<typeof limits>;

/** What changes at a live table while it is shown. */
const liveFields = {
  /** The latest rounds; the first element of each is shown. null: there are none any more. */
  results: nullable(list(list(record({ value: text(), color: optional(text()) })))),
  /** In whole units. */
  betLimits: optional(limits),
  dealer: nullable(text()),
  freeSeats: optional(number()),
  players: optional(number()),
  online: optional(flag()),
  table_lang: optional(text()),
};

/** What the player's bets on a game count for. */
const contributionFields = {
  /** The share of a bet that the rebate returns. */
  bet_cashback: optional(number()),
  allowed_with_bonus: optional(flag()),
  wager: optional(number()),
  /** For single gifts, by gift id. */
  wager_list: optional(byKey(record({ allowed_with_bonus: flag(), wager: number() }))),
  /** The contribution is shown as a range. */
  use_bet_coverage: optional(flag()),
};

/** A casino game or a live table, wherever the server sends one. */
export const serverGame = record({
  ...liveFields,
  ...contributionFields,
  gid: text(),
  /** The record's id, where there is one. */
  seo_slug: optional(text()),
  category: optional(text()),
  ext_id: optional(text()),
  section: optional(text()),
  operator: optional(text()),
  icon: optional(text()),
  name: text(),
  names: optional(byKey(text())),
  new: optional(flag()),
  demo: optional(flag()),
  is_iframe_allowed: optional(flag()),
  is_mobile: flag(),
  tag_chips: list(record({ text: text(), color: optional(text()) })),
  game_vertical_image: optional(text()),
  game_image: optional(text()),
  jackpotID: optional(text()),
  /** The player's best win as a multiple of the bet. */
  multiplier: optional(number()),
  /** The player's best win in hundredths of the game currency. */
  'win-amount': optional(number()),
  wager_range: optional(list(number())),
  order: optional(number()),
  /** Paths below the media address. */
  video_webm: optional(text()),
  video_mp4: optional(text()),
});
export type ServerGame = Read<typeof serverGame>;
