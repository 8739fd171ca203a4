import { put } from 'typed-redux-saga';
import { takeEach } from '@/core/saga/watchers';
import { setUserLogout } from '@/core/session/actions';
import { removeAllModal, setPrependSystemModal, setPushSystemModal, showModal } from './actions';

export function* modalSaga() {
  yield* takeEach(showModal, function* ({ modal, childModal }: ReturnType<typeof showModal>) {
    yield* put(childModal ? setPrependSystemModal(modal) : setPushSystemModal(modal));
  });
  yield* takeEach(setUserLogout, function* () {
    yield* put(removeAllModal());
  });
}
