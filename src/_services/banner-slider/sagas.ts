import { call, put, select } from 'typed-redux-saga';
import { logError } from '@/core/log';
import { getParserValues } from '@/core/media/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getSliderItems, setGamesSliderItems, setSliderStatus } from './actions';
import { parseBannerSliderItems } from './parsers';

export function* bannerSliderSaga() {
  yield* takeNewest(getSliderItems, loadSlides, { acrossPlayers: true });
}

function* loadSlides() {
  const API = yield* context('API');

  try {
    yield* put(setSliderStatus(ERequestStatus.PENDING));
    const slides = yield* call(() => API.BannerSlider.getPageSliders());
    const [mediaUrl, layoutVersion] = yield* select(getParserValues);
    yield* put(setGamesSliderItems(parseBannerSliderItems(slides, mediaUrl, layoutVersion)));
    yield* put(setSliderStatus(ERequestStatus.FULFILLED));
  } catch (error) {
    logError('serverMessage500', 'Banner slider loading error ', error);
    yield* put(setSliderStatus(ERequestStatus.REJECTED));
  }
}
