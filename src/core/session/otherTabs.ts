import { eventChannel } from 'redux-saga';
import { put, takeEvery } from 'typed-redux-saga';
import { onNewsOfOtherTabs } from '@/platform/otherTabs';
import { playerOfOtherTab } from './actions';

/** Listens from the first page on: what follows the news may load later, and then hears of it. */
export function* otherTabsSaga() {
  yield* takeEvery(eventChannel<string>(onNewsOfOtherTabs), function* (player) {
    yield* put(playerOfOtherTab(player));
  });
}
