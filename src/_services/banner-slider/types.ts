import type { ByLang, ThumbImage } from '@/core/media/types';
import type { ERequestStatus } from '@/core/redux/requestStatus';

export interface BannerSliderItem {
  _id: string;
  /** The carousel that shows the slide, such as "casino_promo". */
  refers_to: string;
  background?: string;
  title: ByLang<string>;
  subtitle: ByLang<string>;
  caption: ByLang<string>;
  image2x: ByLang<ThumbImage>;
  btnText: ByLang<string>;
  btnUrl: string;
  /** The link leads out of the app. */
  isExternal?: boolean;
  enabled?: ByLang<boolean>;
  video: { mov: ByLang<string>; webm: ByLang<string> };
  isVideoPriority?: ByLang<boolean>;
  /** How long the slide stays, in milliseconds. */
  duration?: number;
}

export interface BannerSliderState {
  list: BannerSliderItem[];
  status: ERequestStatus;
  /** What a carousel without a category of its own shows. */
  superMainSliderSource: string;
}
