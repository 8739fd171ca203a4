import { serverGame } from '@/_services/games/records';
import { list, optional, type Read, record, text } from '@/core/http/readers';

export const cmsPage = record({
  background: optional(text()),
  /** Empty for a page without a banner. */
  bg_image_id: text(''),
  title: optional(text()),
  linkText: optional(text()),
  casino: list(serverGame),
  livedealers: list(serverGame),
  /** Escaped HTML. */
  page: text(''),
});
export type ServerCmsPage = Read<typeof cmsPage>;
