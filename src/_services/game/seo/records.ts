/*
 * Describes a game's info content as the server sends it. The page's type is derived from the same
 * description, so a field that is added or renamed here changes both the reading and the type.
 */
import { byKey, flag, list, number, optional, type Read, record, text } from '@/core/http/readers';

const seoImage = record({ image_url: text(''), alt: text('') });

export const gameSeo = record({
  /** HTML. */
  content_top: text(''),
  /** HTML. */
  content_bottom: text(''),
  content_top_only: flag(false),
  information: optional(list(record({ label: text(''), value: text('') }))),
  /** Ratings in percent by name. `summary` is the overall rating. */
  overall_impression: optional(byKey(number())),
  game_pros: optional(list(text())),
  game_cons: optional(list(text())),
  top_image: optional(seoImage),
  banner_image: optional(seoImage),
  images: optional(list(seoImage)),
});
export type GameSeoRecord = Read<typeof gameSeo>;
