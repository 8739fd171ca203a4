import {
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
  textOrNumber,
} from '@/core/http/readers';
import type { EAllPromoType } from './enums';

export const byLang = byKey(text());

/** The server sends an empty object for a missing record. */
export const unlessEmpty =
  <Value>(read: Reader<Value>): Reader<Value | undefined> =>
  (value, name) =>
    Object.keys(Object(value)).length ? read(value, name) : undefined;

/** Reads each promotion by the description of its type. `readType` keeps the fields that it doesn't describe. */
export const byPromoType = <Schemas extends Record<string, Reader<object>>>(schemas: Schemas) => {
  type Promo = { [Type in keyof Schemas]: Read<Schemas[Type]> & { promo_type: Type } }[keyof Schemas];
  const readType = record({ promo_type: text('') });
  return ((value, name) => {
    const promo = readType(value, name);
    return schemas[promo.promo_type]?.(promo, name) ?? promo;
  }) as Reader<Promo>;
};

// Tournaments, contests and lotteries

export type CompetitionState = 'active' | 'upcoming' | 'finished';

export const competitionFields = {
  slug: required(text()),
  name: byLang,
  current_state: text<CompetitionState>(''),
  /** Time of the next change of state, in ms since the epoch. */
  next_state_counter: number(0),
  /** In UTC, such as "2024-03-05 13:05:00". */
  finish_date: optional(text()),
  background: text(''),
  image_id: byLang,
  image_icon_id: byLang,
  total_participants: number(0),
};

export const previousRounds = list(record({ slug: required(text()), date: text(''), is_winner: flag(false) }));
export type PreviousRounds = Read<typeof previousRounds>;

// Widgets

const byAudience = <Value>(read: Reader<Value>) => record({ auth: read, non_auth: read });

export const serverWidget = record({
  _id: text(''),
  promo_type: text<EAllPromoType.WIDGET>(''),
  order: number(0),
  /** A running total in hundredths, such as `{ jackpots_won: 125000 }`. */
  counter: optional(byKey(number())),
  url: byAudience(text()),
  /** Whether `url` is outside the app. */
  is_extended: byAudience(flag()),
  text: byAudience(byLang),
  title: byAudience(byLang),
  widget_image: text(''),
  /** Pictures by language. A "ru" picture replaces `widget_image` in all languages. */
  widget_images: optional(byLang),
  background: text(''),
  /** Whether the widget is shown, by language. */
  enabled: optional(byKey(flag())),
  label: optional(text()),
  refers_to: list(text<'casino' | 'live_dealers' | 'sports'>()),
});
export type ServerPromotionsWidget = Read<typeof serverWidget>;

export const boardRowFields = {
  rank: number(0),
  nick: text(''),
  /** A number, or a text such as "12.5x". Absent if the player has none, which isn't the same as 0. */
  score: optional(textOrNumber()),
  /** Shown as it is, since the server has already formatted amounts. */
  prize: optional(textOrNumber()),
  is_you: flag(false),
};

/** `user_page` is the page that lists the player. */
export const boardPage = optional(record({ page: number(0), total_pages: number(0), user_page: optional(number()) }));
export type LeaderboardPagination = NonNullable<Read<typeof boardPage>>;

export const serverQuest = record({
  id: required(text()),
  promo_type: text<EAllPromoType.SPORT_QUEST>(''),
  description: byLang,
  title: byLang,
  image_id: byLang,
  background: text(''),
  reward: byLang,
  /** In hundredths. */
  min_bet: number(0),
  min_coefficient: optional(textOrNumber()),
  /** End of the quest, in ms since the epoch. */
  counter: number(0),
  /** Numbers of bets. */
  progress: record({ current: number(0), total: number(0) }),
});
export type ServerSportQuest = Read<typeof serverQuest>;

// Realtime events

export const questProgressEvent = record({ id: text(''), progress: record({ current: number(0) }) });
export type SportQuestProgressEvent = Read<typeof questProgressEvent>;
