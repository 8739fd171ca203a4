import type { Action } from '@reduxjs/toolkit';
import { call, put, race, select, take } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { failureIsOver } from '@/core/saga/failures';
import { sleep } from '@/core/saga/sleep';
import type { Followed } from '@/core/saga/useWork';
import { endNotification, hideNotification, removeAllNotification, showNotification } from './actions';
import { isRepetition } from './reducer';
import { getNotifications } from './selectors';
import type { NotificationRecord } from './types';

const DEFAULT_DELAY = 10_000;

/** Comes with the player from page to page until it is closed. */
const isCompanion = ({ delay, showOnAllPages }: NotificationRecord) =>
  delay === Number.POSITIVE_INFINITY && Boolean(showOnAllPages);

/** Who sets to work has read what stands there, and what comes of the work isn't to wait behind it. */
const beginsWork = (action: Followed) => Boolean(action.onEnd);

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
  do yield* take([showNotification, hideNotification, removeAllNotification, failureIsOver]);
  while ((yield* select(getNotifications))[0] === shown);
}

/** An endless one holds the others back on its own page only. */
function* waitForEnd(shown: NotificationRecord, hasTravelled: boolean) {
  const time = shown.delay || DEFAULT_DELAY;
  if (time !== Number.POSITIVE_INFINITY) {
    yield* race({ time: call(sleepSinceLast, time, shown), work: take(beginsWork) });
    return true;
  }
  if (!hasTravelled) yield* race({ left: call(leavePage), ...(isCompanion(shown) && { work: take(beginsWork) }) });
  if (isCompanion(shown)) yield* waitForOthers();
  else yield* sleep(DEFAULT_DELAY);
  return true;
}

/** What is told again, such as a second failure, is on screen for its whole time again. */
function* sleepSinceLast(time: number, shown: NotificationRecord) {
  const isToldAgain = (action: Action) => showNotification.match(action) && isRepetition(action.notification, shown);
  while (true) {
    const { again } = yield* race({ again: take(isToldAgain), over: call(sleep, time) });
    if (!again) return;
  }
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
