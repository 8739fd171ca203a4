import { buffers, eventChannel } from 'redux-saga';
import { call, put, take } from 'typed-redux-saga';
import { logFailure } from '@/core/log';
import { onIncomingLink } from '@/platform/incomingLinks';
import { setAuthWithSid } from '../actions';
import { takeSignInLink } from '../signInLink';

/** A sign-in that went on in the browser comes back by a link into the app. */
export function* browserSignInSaga() {
  const links = eventChannel<string>(onIncomingLink, buffers.expanding());
  while (true) {
    const link = yield* take(links);
    try {
      const sid = yield* call(takeSignInLink, link);
      if (sid) yield* put(setAuthWithSid(sid));
    } catch (error) {
      logFailure(error);
    }
  }
}
