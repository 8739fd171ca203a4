/*
 * Converts gifts from the server for use in the app: their own fields stay as they are, and their
 * games are parsed with the media settings.
 */
import { parseGameOfSection } from '@/_services/games/parsers';
import type { ParserArguments } from '@/core/media/selectors';
import type { ServerGift } from './records';
import type { Gift } from './types';

export const parseGift = (gift: ServerGift, ...values: ParserArguments): Gift => ({
  ...gift,
  games: gift.games.map((game) => parseGameOfSection(game, ...values)),
});

export const parseGifts = (gifts: ServerGift[], ...values: ParserArguments) =>
  gifts.map((gift) => parseGift(gift, ...values));
