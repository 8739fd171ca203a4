import { eventChannel } from 'redux-saga';
import { put, takeEvery } from 'typed-redux-saga';
import { onOtherTabMessage } from '@/platform/otherTabs';
import { playerOfOtherTab } from './actions';

/** Listens from the first page on: what follows the news may load later, and then hears of it. */
export function* otherTabsSaga() {
  yield* takeEvery(eventChannel<string>(onOtherTabMessage), function* (player) {
    yield* put(playerOfOtherTab(player));
  });
}
