import { put } from 'typed-redux-saga';
import { setUserLogout } from '@/_services/user/actions';
import { takeEach } from '@/core/saga/watchers';
import { removeAllModal, setPrependSystemModal, setPushSystemModal, showModal } from './actions';

export function* modalSaga() {
  yield* takeEach(showModal, function* ({ modal, childModal }: ReturnType<typeof showModal>) {
    yield* put(childModal ? setPrependSystemModal(modal) : setPushSystemModal(modal));
  });
  yield* takeEach(setUserLogout, function* () {
    yield* put(removeAllModal());
  });
}
