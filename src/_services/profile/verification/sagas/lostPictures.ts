import { call } from 'typed-redux-saga';
import { setUserLogged } from '@/_services/user/actions';
import { go } from '@/core/routing/history';
import { takeEach } from '@/core/saga/watchers';
import { setUserLogout } from '@/core/session/actions';
import { findLostPage, forgetPicked, readInterrupted } from '../lostPictures';

/** Reopens the upload page if the system killed the app while the player was selecting a file. */
export function* lostPicturesSaga() {
  readInterrupted();
  yield* takeEach(setUserLogged, function* ({ user }) {
    const page = yield* call(findLostPage, user._id);
    if (page) go(page);
  });
  yield* takeEach(setUserLogout, forgetPicked, { survivesPlayerChange: true });
}
