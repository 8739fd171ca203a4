import { byKey, flag, list, number, optional, type Read, record, text } from '@/core/http/readers';

const byLang = byKey(text());

const slide = record({
  _id: text(),
  /** Category of the carousel that shows the slide, such as "casino_promo". */
  refers_to: text(),
  background: optional(text()),
  text: byLang,
  text_2: byLang,
  text_3: byLang,
  image_uploaded: byLang,
  button_text: byLang,
  url: text(),
  /** Whether the link is outside the app. */
  is_extended: flag(),
  enabled: byKey(flag()),
  video_mov: byLang,
  video_webm: byLang,
  video_priority: byKey(flag()),
  /** Display time of the slide, in ms. */
  duration: optional(number()),
});
export type ServerSlide = Read<typeof slide>;

export const slides = record({ promo: list(slide) });
