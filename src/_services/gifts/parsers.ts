import { parseGameOfSection } from '@/_services/games/parsers';
import type { ParserValues } from '@/core/media/selectors';
import type { ServerGift } from './records';
import type { Gift } from './types';

export const parseGift = (gift: ServerGift, ...values: ParserValues): Gift => ({
  ...gift,
  games: gift.games.map((game) => parseGameOfSection(game, ...values)),
});

export const parseGifts = (gifts: ServerGift[], ...values: ParserValues) =>
  gifts.map((gift) => parseGift(gift, ...values));
