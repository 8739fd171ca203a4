import { buffers, eventChannel } from 'redux-saga';
import { call, put, take } from 'typed-redux-saga';
import { setUserLogged } from '@/_services/user/actions';
import { logFailure } from '@/core/log';
import { takeEach } from '@/core/saga/watchers';
import { onIncomingLink } from '@/platform/incomingLinks';
import { waysIn } from '../../waysIn';
import { setAuthWithSid } from '../actions';
import { forgetSignInLink, takeSignInLink } from '../signInLink';

/** Completes a sign-in in the browser, which ends with a link back into the app. */
export function* browserSignInSaga() {
  // Starting another sign-in cancels the pending browser one.
  const otherWays = waysIn.filter((way) => way !== setAuthWithSid);
  yield* takeEach([setUserLogged, ...otherWays], forgetSignInLink, { survivesPlayerChange: true });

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
