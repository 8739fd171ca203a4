import type { ServerCmsPage } from '@/_services/cms/records';
import type { Feature } from '../../feature';
import { gameRecord } from '../games/records';
import { texts } from './pageTexts';

/** What stands on a page beside its text. */
const extras: Record<string, { banner?: string; background?: string; games?: string[] }> = {
  aboutus: {
    banner: 'banner-welcome.webp',
    background: 'gradient-3',
    games: ['dragons-tithe', 'neon-ronin', 'big-reef-fishing', 'bison-thunder'],
  },
  responsiblegaming: { banner: 'banner-lotus.webp', background: 'gradient-2' },
  promotionsterms: { banner: 'banner-weekend.webp', background: 'gradient-7' },
};

/** Texts in HTML arrive with their tags escaped. */
export const escapeHtml = (html: string) =>
  html.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('"', '&quot;');

/** The pages that the brand writes itself. */
export const pages: Feature = ({ get, catalogue }) => {
  get('/jsapi/page/:lang/:name', ({ params, t }) => {
    const { [params.lang]: own, en } = texts[params.name] ?? {};
    const text = own ?? en;
    if (!text) return { errors: ['PAGE_NOT_FOUND'] };

    const { banner = '', background = 'gradient-1', games = [] } = extras[params.name] ?? {};
    return {
      background,
      bg_image_id: banner,
      title: text.title,
      linkText: '',
      casino: games.flatMap((slug) => {
        const game = catalogue.find(slug);
        return game ? [gameRecord(game, t)] : [];
      }),
      livedealers: [],
      page: escapeHtml(text.body),
    } satisfies { [Field in keyof ServerCmsPage]: unknown };
  });
};
