import { byKey, flag, list, number, optional, type Read, record, text } from '@/core/http/readers';

const textByLang = byKey(text());
const flagByLang = byKey(flag());

const slide = record({
  _id: text(''),
  /** Category of the carousel that shows the slide, such as "casino_promo". */
  refers_to: text(''),
  background: optional(text()),
  text: textByLang,
  text_2: textByLang,
  text_3: textByLang,
  image_uploaded: textByLang,
  button_text: textByLang,
  url: text(''),
  /** Whether the link is outside the app. */
  is_extended: flag(false),
  enabled: flagByLang,
  video_mov: textByLang,
  video_webm: textByLang,
  /** Whether the video replaces the picture. */
  video_priority: flagByLang,
  /** Display time of the slide, in ms. */
  duration: optional(number()),
});
export type ServerSlide = Read<typeof slide>;

export const slides = record({ promo: list(slide) });
