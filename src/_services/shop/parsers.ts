import { parseGameOfSection } from '@/_services/games/parsers';
import { parseEach } from '@/core/http/parseEach';
import type { ParserValues } from '@/core/media/selectors';
import type { ServerShopProduct, ShopProduct } from './types';

export const parseShop = (product: ServerShopProduct, ...values: ParserValues): ShopProduct => ({
  ...product,
  games: parseEach(product.games ?? [], (game) => parseGameOfSection(game, ...values)),
});
