import { parseGameOfSection } from '@/_services/games/parsers';
import type { ParserValues } from '@/core/media/selectors';
import type { Gift, ServerGift } from './types';

/** Gifts stay as the server sends them, but for the games that they name. */
export const parseGifts = (gifts: ServerGift[], ...values: ParserValues): Gift[] =>
  gifts.map(({ games, ...gift }) => {
    if (games === undefined) return gift;
    return { ...gift, games: Array.isArray(games) ? games.map((game) => parseGameOfSection(game, ...values)) : [] };
  });
