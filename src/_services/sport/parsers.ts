import { parseTextByLang } from '@/core/media/mediaParseHelpers';
import type { ServerSportBanner, SportBanner } from './types';

export const parseSportBanners = (list: ServerSportBanner[]): SportBanner[] =>
  list.map(({ id, background, link, link_title, text }) => ({
    id,
    background,
    link,
    link_title: parseTextByLang(link_title),
    text: parseTextByLang(text),
  }));
