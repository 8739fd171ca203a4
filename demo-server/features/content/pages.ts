/*
 * Answers requests for content pages by joining a translated title and body with optional artwork
 * and games from a table in this module. Page name and language come from the path, and game slugs
 * turn into full records through the catalogue. Pages absent from the table get a default
 * background and no games.
 */
import type { ServerCmsPage } from '@/_services/cms/records';
import { escapeHtml } from '../../escapeHtml';
import type { Feature } from '../../feature';
import { gameRecord } from '../games/records';
import { texts } from './pageTexts';

/** Banner, background and games of pages that have them. */
const extras: Record<string, { banner?: string; background?: string; games?: string[] }> = {
  aboutus: {
    banner: 'banner-welcome.webp',
    background: 'gradient-3',
    games: ['dragons-tithe', 'neon-ronin', 'big-reef-fishing', 'bison-thunder'],
  },
  responsiblegaming: { banner: 'banner-lotus.webp', background: 'gradient-2' },
  promotionsterms: { banner: 'banner-weekend.webp', background: 'gradient-7' },
};

/** Content pages, such as "About us". */
export const pages: Feature = ({ get, catalogue }) => {
  get('/jsapi/page/:lang/:name', ({ params, t }) => {
    const page = texts[params.name];
    // Without a translation, English stands in, so a known page doesn't fail in a new language.
    const text = page?.[params.lang] ?? page?.en;
    if (!text) return { errors: ['PAGE_NOT_FOUND'] };

    const { banner = '', background = 'gradient-1', games = [] } = extras[params.name] ?? {};
    return {
      background,
      bg_image_id: banner,
      title: text.title,
      linkText: '',
      casino: games.flatMap((slug) => {
        const game = catalogue.find(slug);
        // flatMap drops slugs that the catalogue doesn't know.
        return game ? [gameRecord(game, t)] : [];
      }),
      livedealers: [],
      page: escapeHtml(text.body),
    } satisfies { [Field in keyof ServerCmsPage]: unknown };
  });
};
