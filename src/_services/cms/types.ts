/*
 * Describes the content of a CMS page and the slice that holds it, and gives the slice its
 * starting value. The state extends the record, so the page's fields sit beside `errors` and
 * `requestStatus` and not under a key of their own.
 */
import type { CasinoGame, LiveDealersGame } from '@/_services/games/types';
import type { ThumbImage } from '@/core/media/types';
import { ERequestStatus } from '@/core/redux/requestStatus';

export interface CmsPageRecord {
  background?: string;
  banner: ThumbImage;
  casino: CasinoGame[];
  linkText?: string;
  livedealers: LiveDealersGame[];
  /** HTML. Empty until a page is loaded. */
  page: string;
  title?: string;
}

export interface CmsPageState extends CmsPageRecord {
  /** Not null if the page doesn't exist. */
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
