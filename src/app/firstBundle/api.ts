import { AllPromoApi } from '@/_services/all-promo/api';
import { BannerSliderAPI } from '@/_services/banner-slider/api';
import { GamesAPI } from '@/_services/games/api';
import { APIService } from '@/core/http/ServiceNative';
import { InitData } from '@/core/init-data/api';

/** The API classes that the first page needs. All others are in `app/features`. */
export const firstBundleApi = {
  AllPromo: new AllPromoApi(APIService),
  BannerSlider: new BannerSliderAPI(APIService),
  Games: new GamesAPI(APIService),
  InitData: new InitData(APIService),
};
