import { parseCasinoForSection, parseLiveDealers } from '@/_services/games/parsers';
import { parseEach } from '@/core/http/parseEach';
import { parseImage } from '@/core/media/mediaParseHelpers';
import type { ParserValues } from '@/core/media/selectors';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import type { CmsPageRecord, ServerCmsPage } from './types';

export function parseCmsPage(
  { background, bg_image_id, title, linkText, casino = [], livedealers = [], page }: ServerCmsPage,
  ...[mediaUrl, layoutVersion, sportUrl]: ParserValues
): CmsPageRecord {
  return {
    background,
    banner: parseImage(bg_image_id, '1228x400', mediaUrl),
    casino: parseEach(casino, (game) => parseCasinoForSection(game, mediaUrl, layoutVersion, sportUrl)),
    linkText,
    livedealers: parseEach(livedealers, (game) => parseLiveDealers(game, mediaUrl, layoutVersion)),
    page: unescapeHtml(page),
    title,
  };
}
