import { byKey, flag, list, number, optional, type Read, record, text } from '@/core/http/readers';

const byLang = byKey(text());

const slide = record({
  _id: text(),
  /** The carousel that shows the slide, such as "casino_promo". */
  refers_to: text(),
  background: optional(text()),
  text: byLang,
  text_2: byLang,
  text_3: byLang,
  image_uploaded: byLang,
  button_text: byLang,
  url: text(),
  /** The link leads out of the app. */
  is_extended: flag(),
  enabled: byKey(flag()),
  video_mov: byLang,
  video_webm: byLang,
  video_priority: byKey(flag()),
  /** How long the slide stays, in milliseconds. */
  duration: optional(number()),
});
export type ServerSlide = Read<typeof slide>;

export const slides = record({ promo: list(slide) });
