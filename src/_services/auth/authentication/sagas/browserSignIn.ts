import { buffers, eventChannel } from 'redux-saga';
import { call, put, take } from 'typed-redux-saga';
import { setUserLogged } from '@/_services/user/actions';
import { logFailure } from '@/core/log';
import { takeEach } from '@/core/saga/watchers';
import { onIncomingLink } from '@/platform/incomingLinks';
import { signInActions } from '../../signInActions';
import { setAuthWithSid } from '../actions';
import { forgetSignInLink, takeSignInLink } from '../signInLink';

/** Completes sign-ins that continue in the browser: they end with a link back into the app. */
export function* browserSignInSaga() {
  const otherSignIns = signInActions.filter((action) => action !== setAuthWithSid);
  // The link is no longer accepted once a player has signed in or starts another sign-in.
  yield* takeEach([setUserLogged, ...otherSignIns], forgetSignInLink, { survivesPlayerChange: true });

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
