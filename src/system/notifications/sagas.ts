import type { Task } from 'redux-saga';
import { call, cancel, fork, put, select, take } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { sleep } from '@/core/saga/sleep';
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

function* hideInTime({ id, delay: time, showOnAllPages }: NotificationRecord) {
  let left = time || DEFAULT_DELAY;
  if (left === Number.POSITIVE_INFINITY && !showOnAllPages) {
    // An endless one holds the others back on its own page only.
    yield* leavePage();
    left = DEFAULT_DELAY;
  }
  yield* sleep(left);
  yield* put(hideNotification(id));
}

function* leavePage() {
  const { instance } = yield* context('history');
  const { pathname } = instance.location;

  yield* call(
    () =>
      new Promise<void>((resolve) => {
        const stop = instance.listen(({ location }) => {
          if (location.pathname === pathname) return;
          stop();
          resolve();
        });
      }),
  );
}
