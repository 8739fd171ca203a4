import { parseGameOfSection } from '@/_services/games/parsers';
import type { ELayoutVersion } from '@/core/system-layout/types';
import type { ServerShopProduct, ShopProduct } from './types';

export const parseShop = (
  product: ServerShopProduct,
  ...values: [mediaUrl: string, layoutVersion: ELayoutVersion, sportUrl?: string]
): ShopProduct => ({ ...product, games: product.games.map((game) => parseGameOfSection(game, ...values)) });
