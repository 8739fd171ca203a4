import { byKey, flag, number, optional, type Read, record, text } from '@/core/http/readers';

const game = record({
  gid: optional(text()),
  seo_slug: optional(text()),
  operator: text(''),
  name: optional(text()),
  demo: optional(flag()),
  is_iframe_allowed: optional(flag()),
  game_vertical_image: optional(text()),
});

/** Public event about a player, such as a big win. */
export const notificationStripEvent = record({
  /** "bigwin" for a big win. Anything else is an achievement. */
  _type: optional(text()),
  achievement_category: optional(text<'game' | 'status' | 'general'>()),
  achievement_type: optional(text()),
  nick: text(''),
  /** By language. */
  name: optional(byKey(text())),
  /** By language. */
  image_urls: optional(byKey(text())),
  /** In hundredths of `currency`. */
  amount: optional(number()),
  currency: optional(text()),
  game: optional(game),
});
export type NotificationStripEvent = Read<typeof notificationStripEvent>;
