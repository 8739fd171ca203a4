import { eventChannel } from 'redux-saga';
import { put, takeEvery } from 'typed-redux-saga';
import { onOtherTabMessage } from '@/platform/otherTabs';
import { playerChangedElsewhere } from './actions';

/** Runs from the first page on. Features that load later receive earlier actions, too. */
export function* otherTabsSaga() {
  yield* takeEvery(eventChannel<string>(onOtherTabMessage), function* (player) {
    yield* put(playerChangedElsewhere(player));
  });
}
