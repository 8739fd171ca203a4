import type { Task } from 'redux-saga';
import { cancel, delay, fork, put, select, take } from 'typed-redux-saga';
import { hideNotification, removeAllNotification, showNotification } from './actions';
import { getNotifications } from './selectors';
import type { NotificationRecord } from './types';

const DEFAULT_DELAY = 10_000;

/** Times the notification that is on screen: from the moment it becomes the first until it is gone. */
export function* notificationSaga() {
  let shown: NotificationRecord | undefined;
  let timer: Task | undefined;

  while (true) {
    const [first] = yield* select(getNotifications);
    if (first !== shown) {
      if (timer) yield* cancel(timer);
      shown = first;
      timer = first && (yield* fork(hideInTime, first));
    }
    yield* take([showNotification, hideNotification, removeAllNotification]);
  }
}

function* hideInTime({ id, delay: time }: NotificationRecord) {
  // A timer that is given `Infinity` would fire at once.
  if (time === Number.POSITIVE_INFINITY) return;
  yield* delay(time || DEFAULT_DELAY);
  yield* put(hideNotification(id));
}
