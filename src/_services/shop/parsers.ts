/*
 * Turns a server product into the app's form by parsing its games with the media settings; other
 * fields are copied unchanged.
 */
import { parseGameOfSection } from '@/_services/games/parsers';
import type { ParserArguments } from '@/core/media/selectors';
import type { ServerProduct } from './records';
import type { ShopProduct } from './types';

export const parseShop = (product: ServerProduct, ...values: ParserArguments): ShopProduct => ({
  ...product,
  games: product.games.map((game) => parseGameOfSection(game, ...values)),
});
