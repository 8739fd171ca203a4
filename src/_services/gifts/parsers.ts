import { parseGameOfSection } from '@/_services/games/parsers';
import { parseEach } from '@/core/http/parseEach';
import type { ParserValues } from '@/core/media/selectors';
import type { Gift, ServerGift } from './types';

/** Gifts stay as the server sends them, but for the games that they name. */
export const parseGifts = (gifts: ServerGift[], ...values: ParserValues): Gift[] =>
  parseEach(gifts, ({ games, ...gift }) => {
    if (games === undefined) return gift;
    return {
      ...gift,
      games: parseEach(Array.isArray(games) ? games : [], (game) => parseGameOfSection(game, ...values)),
    };
  });
