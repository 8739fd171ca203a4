import { call } from 'typed-redux-saga';
import { setUserLogged } from '@/_services/user/actions';
import { go } from '@/core/routing/history';
import { takeNewest } from '@/core/saga/watchers';
import { findLostPage } from '../lostPictures';

/** Leads back to the document whose picture was taken while the phone had ended the app. */
export function* lostPicturesSaga() {
  yield* takeNewest(setUserLogged, function* ({ user }) {
    const page = yield* call(findLostPage, user._id);
    if (page) go(page);
  });
}
