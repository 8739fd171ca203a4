import { parseTextByLang } from '@/core/media/mediaParseHelpers';
import type { SportBanner } from './records';

export const parseSportBanners = (list: SportBanner[]): SportBanner[] =>
  list.map(({ id, background, link, link_title, text }) => ({
    id,
    background,
    link,
    link_title: parseTextByLang(link_title),
    text: parseTextByLang(text),
  }));
