import { parseEach } from '@/core/http/parseEach';
import { parseTextByLang } from '@/core/media/mediaParseHelpers';
import type { ServerSportBanner, SportBanner } from './types';

export const parseSportBanners = (list: ServerSportBanner[]): SportBanner[] =>
  parseEach(list, ({ id, background, link = '', link_title, text }) => ({
    id,
    background,
    link,
    link_title: parseTextByLang(link_title),
    text: parseTextByLang(text),
  }));
