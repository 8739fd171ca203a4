import type { ByLang, ThumbImage } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';

export interface BannerSliderItem {
  _id: string;
  /** Category of the carousel that shows the slide, such as "casino_promo". */
  refers_to: string;
  background?: string;
  title: ByLang<string>;
  subtitle: ByLang<string>;
  caption: ByLang<string>;
  image2x: ByLang<ThumbImage>;
  btnText: ByLang<string>;
  btnUrl: string;
  /** Whether the link is outside the app. */
  isExternal?: boolean;
  enabled?: ByLang<boolean>;
  video: { mov: ByLang<string>; webm: ByLang<string> };
  isVideoPriority?: ByLang<boolean>;
  /** Display time of the slide, in ms. */
  duration?: number;
}

export interface BannerSliderState {
  list: BannerSliderItem[];
  status: ERequestStatus;
  /** Default category, for carousels without their own. */
  superMainSliderSource: string;
}
