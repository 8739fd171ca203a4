import { call, put, select } from 'typed-redux-saga';
import { getMediaSettings } from '@/core/media/selectors';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getSliderItems, setGamesSliderItems, setSliderStatus } from './actions';
import { parseBannerSliderItems } from './parsers';

export function* bannerSliderSaga() {
  yield* takeNewest(getSliderItems, getGameSliderItems, { storeStatus: setSliderStatus, survivesPlayerChange: true });
}

function* getGameSliderItems() {
  const { BannerSlider } = yield* context('API');
  const slides = yield* call(() => BannerSlider.getPageSliders());
  const { mediaUrl, layoutVersion } = yield* select(getMediaSettings);
  yield* put(setGamesSliderItems(parseBannerSliderItems(slides, mediaUrl, layoutVersion)));
}
