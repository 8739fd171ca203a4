import { call } from 'typed-redux-saga';
import { setUserLogged } from '@/_services/user/actions';
import { go } from '@/core/routing/history';
import { takeEach } from '@/core/saga/watchers';
import { setUserLogout } from '@/core/session/actions';
import { deleteSelections, readInterruptedSelection, restoreSelection } from '../interruptedSelection';

/** Reopens the upload page if the system killed the app while the player was selecting a file. */
export function* interruptedSelectionSaga() {
  readInterruptedSelection();
  yield* takeEach(setUserLogged, function* ({ user }) {
    const page = yield* call(restoreSelection, user._id);
    if (page) go(page);
  });
  yield* takeEach(setUserLogout, deleteSelections, { survivesPlayerChange: true });
}
