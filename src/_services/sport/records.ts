import { byKey, id, list, type Read, record, text } from '@/core/http/readers';

/** Data for starting the sportsbook. */
export const sportData = record({
  lang: text(''),
  game_url: text(''),
  brand_id: id(),
  theme_name: text(''),
  /** Empty for a visitor. */
  game_session: id(),
});
export type SportData = Read<typeof sportData>;

const sportBanner = record({
  id: text(''),
  background: text(''),
  /** A path in the app, or a link into the sportsbook. */
  link: text(''),
  link_title: byKey(text()),
  text: byKey(text()),
});
export type SportBanner = Read<typeof sportBanner>;
export const sportBanners = record({ sport_promos: list(sportBanner) });
