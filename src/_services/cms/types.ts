import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';
import type { ThumbImage } from '@/core/media/types';

export interface CmsPageRecord {
  background: string;
  banner: ThumbImage;
  casino: CasinoGame[];
  linkText: string;
  livedealers: LiveDealersGame[];
  /** HTML; empty until a page is loaded. */
  page: string;
  title: string;
}

export interface CmsPageState extends CmsPageRecord {
  errors: unknown;
}
