import { ServerApi } from '@/core/http/ServerApi';
import type { ServerSlide } from './types';

export class BannerSliderAPI extends ServerApi {
  /** The slides of all carousels, in all languages. */
  async getPageSliders() {
    return (await this.oldGet<{ promo: ServerSlide[] }>('/jsapi/v2/promo/get/slider')).promo;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    BannerSlider: BannerSliderAPI;
  }
}
