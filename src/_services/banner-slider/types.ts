import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { parseBannerSliderItems } from './parsers';

/** A slide. */
export type BannerSliderItem = ReturnType<typeof parseBannerSliderItems>[number];

export interface BannerSliderState {
  list: BannerSliderItem[];
  status: ERequestStatus;
  /** Default category, for carousels without their own. */
  superMainSliderSource: string;
}
