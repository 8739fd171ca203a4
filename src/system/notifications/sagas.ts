import { call, put, race, select, take } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { sleep } from '@/core/saga/sleep';
import { endNotification, hideNotification, removeAllNotification, showNotification } from './actions';
import { getNotifications } from './selectors';
import type { NotificationRecord } from './types';

const DEFAULT_DELAY = 10_000;

/** Comes with the player from page to page until it is closed. */
const isCompanion = ({ delay, showOnAllPages }: NotificationRecord) =>
  delay === Number.POSITIVE_INFINITY && Boolean(showOnAllPages);

/** Times the notification that is on screen: from the moment it becomes the first until it is gone. */
export function* notificationSaga() {
  const travelled = new WeakSet<NotificationRecord>();

  while (true) {
    const [shown] = yield* select(getNotifications);
    if (!shown) {
      yield* take(showNotification);
      continue;
    }
    const { isOver } = yield* race({
      isOver: call(waitForEnd, shown, travelled.has(shown)),
      isGone: call(waitUntilGone, shown),
    });
    if (!isOver) continue;

    yield* put(endNotification());
    if (isCompanion(shown)) {
      travelled.add(shown);
      yield* put(showNotification(shown));
    }
  }
}

function* waitUntilGone(shown: NotificationRecord) {
  do yield* take([hideNotification, removeAllNotification]);
  while ((yield* select(getNotifications))[0] === shown);
}

/** An endless one holds the others back on its own page only. */
function* waitForEnd(shown: NotificationRecord, hasTravelled: boolean) {
  const time = shown.delay || DEFAULT_DELAY;
  if (time !== Number.POSITIVE_INFINITY) {
    yield* sleep(time);
    return true;
  }
  if (!hasTravelled) yield* leavePage();
  if (isCompanion(shown)) yield* waitForOthers();
  else yield* sleep(DEFAULT_DELAY);
  return true;
}

/** Two companions would make way for one another without end. */
function* waitForOthers() {
  while ((yield* select(getNotifications)).every(isCompanion)) yield* take(showNotification);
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
