import { call, put } from 'typed-redux-saga';
import { logError } from '@/core/log';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { withStatus } from '@/core/saga/withStatus';
import { getCaptcha, setCaptcha, setCaptchaRequestStatus } from './actions';

export function* captchaSaga() {
  // The server knows only the characters of the last picture.
  yield* takeNewest(getCaptcha, loadPicture, { acrossPlayers: true });
}

function* loadPicture() {
  const API = yield* context('API');
  try {
    yield* withStatus(setCaptchaRequestStatus, function* () {
      yield* put(setCaptcha(yield* call([API.SystemCaptcha, 'getCaptchaImage'])));
    });
  } catch (error) {
    logError('serverMessage500', 'Captcha error', error);
  }
}
