import { parseGameOfSection } from '@/_services/games/parsers';
import type { ParserValues } from '@/core/media/selectors';
import type { ServerProduct } from './records';
import type { ShopProduct } from './types';

export const parseShop = (product: ServerProduct, ...values: ParserValues): ShopProduct => ({
  ...product,
  games: product.games.map((game) => parseGameOfSection(game, ...values)),
});
