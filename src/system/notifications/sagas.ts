import type { Action } from '@reduxjs/toolkit';
import { call, put, race, select, take } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { closeErrorNotice } from '@/core/saga/failures';
import { sleep } from '@/core/saga/sleep';
import type { TrackedAction } from '@/core/saga/useDispatchAndWait';
import { endNotification, hideNotification, removeAllNotification, showNotification } from './actions';
import { isSameNotification } from './reducer';
import { getNotifications } from './selectors';
import type { NotificationRecord } from './types';

const DEFAULT_DELAY = 10_000;

/** Stays across pages until it is closed. */
const staysAcrossPages = ({ delay, showOnAllPages }: NotificationRecord) =>
  delay === Number.POSITIVE_INFINITY && Boolean(showOnAllPages);

/** An action of `useDispatchAndWait`. It ends the current notification, so that its own result is visible. */
const isWork = (action: TrackedAction) => Boolean(action.meta?.onEnd);

/** Removes each notification after its time, which starts when it becomes the first of the list. */
export function* notificationSaga() {
  const moved = new WeakSet<NotificationRecord>();

  while (true) {
    const [shown] = yield* select(getNotifications);
    if (!shown) {
      yield* take(showNotification);
      continue;
    }
    const { isOver } = yield* race({
      isOver: call(waitForEnd, shown, moved.has(shown)),
      isGone: call(waitUntilGone, shown),
    });
    if (!isOver) continue;

    yield* put(endNotification());
    if (staysAcrossPages(shown)) {
      moved.add(shown);
      yield* put(showNotification(shown));
    }
  }
}

function* waitUntilGone(shown: NotificationRecord) {
  do yield* take([showNotification, hideNotification, removeAllNotification, closeErrorNotice]);
  while ((yield* select(getNotifications))[0] === shown);
}

/** A notification without a time limit blocks the others only until the player leaves the page. */
function* waitForEnd(shown: NotificationRecord, hasMoved: boolean) {
  const time = shown.delay || DEFAULT_DELAY;
  if (time !== Number.POSITIVE_INFINITY) {
    yield* race({ time: call(sleepSinceLast, time, shown), work: take(isWork) });
    return true;
  }
  if (!hasMoved) yield* race({ left: call(leavePage), ...(staysAcrossPages(shown) && { work: take(isWork) }) });
  if (staysAcrossPages(shown)) yield* waitForOthers();
  else yield* sleep(DEFAULT_DELAY);
  return true;
}

/** Restarts the time if the same notification is shown again, such as after a second error. */
function* sleepSinceLast(time: number, shown: NotificationRecord) {
  const isShownAgain = (action: Action) =>
    showNotification.match(action) && isSameNotification(action.notification, shown);
  while (true) {
    const { again } = yield* race({ again: take(isShownAgain), over: call(sleep, time) });
    if (!again) return;
  }
}

/** Waits for another kind of notification: two that stay across pages would replace each other endlessly. */
function* waitForOthers() {
  while ((yield* select(getNotifications)).every(staysAcrossPages)) yield* take(showNotification);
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
