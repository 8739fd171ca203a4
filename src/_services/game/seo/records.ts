import { byKey, flag, list, number, optional, type Read, record, text } from '@/core/http/readers';

const seoImage = record({ image_url: text(), alt: text() });

/** What there is to tell visitors about a game. */
export const gameSeo = record({
  /** Both contents are HTML. */
  content_top: text(),
  content_bottom: text(),
  content_top_only: flag(),
  information: optional(list(record({ label: text(), value: text() }))),
  /** Percent by name; `summary` is the overall rating. */
  overall_impression: optional(byKey(number())),
  game_pros: optional(list(text())),
  game_cons: optional(list(text())),
  top_image: optional(seoImage),
  banner_image: optional(seoImage),
  images: optional(list(seoImage)),
});
export type GameSeoRecord = Read<typeof gameSeo>;
