/*
 * Converts the server's page into the record that the store keeps. The banner and the games are
 * resolved with the media settings that the saga passes in, and the HTML is unescaped here, so it
 * must not be unescaped again when it is shown. The background stays as received, and the screen
 * parses it.
 */
import { parseCasinoForSection, parseLiveDealers } from '@/_services/games/parsers';
import { parseImage } from '@/core/media/mediaParseHelpers';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import type { ELayoutVersion } from '@/core/system-layout/types';
import type { ServerCmsPage } from './records';
import type { CmsPageRecord } from './types';

export function parseCmsPage(
  { background, bg_image_id, title, linkText, casino, livedealers, page }: ServerCmsPage,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
  sportUrl?: string,
): CmsPageRecord {
  return {
    background,
    banner: parseImage(bg_image_id, '1228x400', mediaUrl),
    casino: casino.map((game) => parseCasinoForSection(game, mediaUrl, layoutVersion, sportUrl)),
    linkText,
    livedealers: livedealers.map((game) => parseLiveDealers(game, mediaUrl, layoutVersion)),
    page: unescapeHtml(page),
    title,
  };
}
