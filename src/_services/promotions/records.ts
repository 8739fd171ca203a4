import {
  asSent,
  byKey,
  flag,
  list,
  number,
  optional,
  type Read,
  type Reader,
  record,
  required,
  text,
} from '@/core/http/readers';
import type { EAllPromoType } from './enums';

const byLang = byKey(text());

/** A record that the server may leave empty where there is none. */
export const unlessEmpty =
  <Value>(read: Reader<Value>): Reader<Value | undefined> =>
  (value, name) =>
    Object.keys(Object(value)).length ? read(value, name) : undefined;

/** Promotions of several kinds, each read by its own description. Other kinds stay as they were sent. */
export const byKind = <Kinds extends Record<string, Reader<object>>>(kinds: Kinds) => {
  type Promo = { [Kind in keyof Kinds]: Read<Kinds[Kind]> & { promo_type: Kind } }[keyof Kinds];
  const kindOf = record({ promo_type: text() });
  return ((value, name) => {
    const promo = kindOf(value, name);
    return kinds[promo.promo_type]?.(promo, name) ?? promo;
  }) as Reader<Promo>;
};

// Tournaments, contests and lotteries

export type CompetitionState = 'active' | 'upcoming' | 'finished';

/** What all competitions have in common. Texts and pictures are by language. */
export const competitionFields = {
  slug: required(text()),
  name: byLang,
  current_state: text<CompetitionState>(),
  /** When the next change of state is due, in milliseconds since the epoch. */
  next_state_counter: number(),
  /** UTC, "2024-03-05 13:05:00". */
  finish_date: optional(text()),
  background: text(),
  image_id: byLang,
  image_icon_id: byLang,
  total_participants: number(),
};

export const previousRounds = list(record({ slug: required(text()), date: text(), is_winner: flag() }));
export type PreviousRounds = Read<typeof previousRounds>;

/** One row of a leaderboard. */
export const boardRowFields = {
  rank: number(),
  nick: text(),
  score: ((value) => value ?? 0) as Reader<string | number>,
  /** An amount comes with its sign. */
  prize: asSent<string | number | undefined>(),
  is_you: flag(),
};

/** Which page of a leaderboard this is, and which one the player is on. */
export const boardPage = optional(record({ page: number(), total_pages: number(), user_page: optional(number()) }));
export type LeaderboardPagination = NonNullable<Read<typeof boardPage>>;

// Widgets and sport quests

/** A value for signed-in players and one for visitors. */
const byVisitor = <Value>(read: Reader<Value>) => record({ auth: read, non_auth: read });

export const serverWidget = record({
  _id: text(),
  promo_type: text<EAllPromoType.WIDGET>(),
  order: number(),
  /** Its first key names a running total, its value is the amount in hundredths. */
  counter: optional(byKey(number())),
  url: byVisitor(text()),
  /** The address leads out of the app. */
  is_extended: byVisitor(flag()),
  text: byVisitor(byLang),
  title: byVisitor(byLang),
  widget_image: text(),
  widget_images: optional(byLang),
  background: text(),
  /** By language. */
  enabled: optional(byKey(flag())),
  label: optional(text()),
  refers_to: list(text<'casino' | 'live_dealers' | 'sports'>()),
});
export type ServerPromotionsWidget = Read<typeof serverWidget>;

export const serverQuest = record({
  id: required(text()),
  promo_type: text<EAllPromoType.SPORT_QUEST>(),
  description: byLang,
  title: byLang,
  image_id: byLang,
  background: text(),
  reward: byLang,
  /** In hundredths. */
  min_bet: number(),
  min_coefficient: asSent<string | number>(),
  /** When the quest ends, in milliseconds since the epoch. */
  counter: number(),
  /** In bets. */
  progress: record({ current: number(), total: number() }),
});
export type ServerSportQuest = Read<typeof serverQuest>;

// Events

export const questProgress = record({ id: text(), progress: record({ current: number() }) });
export type SportQuestProgressEvent = Read<typeof questProgress>;
