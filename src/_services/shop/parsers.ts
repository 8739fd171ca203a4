import { parseGameOfSection } from '@/_services/games/parsers';
import type { ParserValues } from '@/core/media/selectors';
import type { ServerShopProduct, ShopProduct } from './types';

export const parseShop = (product: ServerShopProduct, ...values: ParserValues): ShopProduct => ({
  ...product,
  games: product.games.map((game) => parseGameOfSection(game, ...values)),
});
