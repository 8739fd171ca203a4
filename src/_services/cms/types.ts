import type { CasinoGame, LiveDealersGame, ServerGame } from '@/_services/games/types';
import type { ThumbImage } from '@/core/media/types';
import { ERequestStatus } from '@/core/redux/requestStatus';

/** A page as the server sends it. */
export interface ServerCmsPage {
  background?: string;
  /** Empty for a page without a banner. */
  bg_image_id?: string;
  title?: string;
  linkText?: string;
  casino?: ServerGame[];
  livedealers?: ServerGame[];
  /** HTML, with its markup escaped. */
  page?: string;
}

export interface CmsPageRecord {
  background?: string;
  banner: ThumbImage;
  casino: CasinoGame[];
  linkText?: string;
  livedealers: LiveDealersGame[];
  /** HTML; empty until a page is loaded. */
  page: string;
  title?: string;
}

export interface CmsPageState extends CmsPageRecord {
  /** Set when the server has no such page, whatever it says. */
  errors: unknown;
  requestStatus: ERequestStatus;
}

export const cmsPageState: CmsPageState = {
  background: 'gradient-1',
  banner: { original: '' },
  casino: [],
  errors: null,
  linkText: '',
  livedealers: [],
  page: '',
  requestStatus: ERequestStatus.INIT,
  title: '',
};
