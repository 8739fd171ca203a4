import { call, put } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getCaptcha, setCaptcha, setCaptchaRequestStatus } from './actions';

export function* captchaSaga() {
  // The server knows only the characters of the last picture.
  yield* takeNewest(getCaptcha, loadPicture, { status: setCaptchaRequestStatus, survivesPlayerChange: true });
}

function* loadPicture() {
  const { SystemCaptcha } = yield* context('API');
  yield* put(setCaptcha(yield* call(() => SystemCaptcha.getCaptchaImage())));
}
