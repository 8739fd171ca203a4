/*
 * Loads a captcha picture when `getCaptcha` is dispatched and puts it in the store, with the
 * progress stored through `setCaptchaRequestStatus`.
 */
import { call, put } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getCaptcha, setCaptcha, setCaptchaRequestStatus } from './actions';

export function* captchaSaga() {
  // Only the latest picture is valid on the server.
  yield* takeNewest(getCaptcha, loadPicture, { storeStatus: setCaptchaRequestStatus, survivesPlayerChange: true });
}

function* loadPicture() {
  const { SystemCaptcha } = yield* context('API');
  // If the request throws, `setCaptcha` isn't dispatched, so the previous picture stays.
  yield* put(setCaptcha(yield* call(() => SystemCaptcha.getCaptchaImage())));
}
