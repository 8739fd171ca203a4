import { ServerApi } from '@/core/http/ServerApi';
import { slides } from './records';

export class BannerSliderAPI extends ServerApi {
  /** Loads the slides of all carousels in all languages. */
  async getPageSliders() {
    return (await this.get('/jsapi/v2/promo/get/slider', slides)).promo;
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    BannerSlider: BannerSliderAPI;
  }
}
