import { call, fork, take } from 'typed-redux-saga';
import { setUserLogged } from '@/_services/user/actions';
import { logFailure } from '@/core/log';
import { go } from '@/core/routing/history';
import { takeEach } from '@/core/saga/watchers';
import { setUserLogout } from '@/core/session/actions';
import { deleteOldSelections, deleteSelections, restoreSelection } from '../interruptedSelection';

export function* interruptedSelectionSaga() {
  yield* fork(deleteOldSelections);
  yield* fork(reopenUploadPage);
  yield* takeEach(setUserLogout, deleteSelections, { survivesPlayerChange: true });
}

/** Reopens the upload page if the system killed the app while the player was selecting a file. */
function* reopenUploadPage() {
  // Only once after the start: later, a stored selection is one in progress.
  const { user } = (yield* take(setUserLogged.type)) as ReturnType<typeof setUserLogged>;
  const page = yield* call(() => restoreSelection(user._id).catch(logFailure));
  if (page) go(page);
}
