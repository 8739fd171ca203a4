import type { Action } from '@reduxjs/toolkit';
import type { Update } from 'history';
import { call, put, race, select, take } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { closeErrorNotice } from '@/core/saga/failures';
import { sleep } from '@/core/saga/sleep';
import type { TrackedAction } from '@/core/saga/useDispatchAndWait';
import { waitForEvent, waitForReturn } from '@/core/saga/waitForEvent';
import { isInBackground } from '@/platform/appState';
import { leaveFullScreen } from '@/platform/fullScreen';
import { isOfflineScreenShown, waitForNetworkState } from '@/platform/reachability';
import { endNotification, hideNotification, removeAllNotification, showNotification } from './actions';
import { isSameNotification } from './reducer';
import { getNotifications } from './selectors';
import type { NotificationRecord } from './types';

/** Time on screen, in ms. */
const DEFAULT_DELAY = 10_000;

const staysAcrossPages = ({ delay, showOnAllPages }: NotificationRecord) =>
  delay === Number.POSITIVE_INFINITY && Boolean(showOnAllPages);

/** Whether the player has started something with `useDispatchAndWait`, such as saving a form. */
const isPlayerAction = (action: TrackedAction) => Boolean(action.meta?.onEnd);

/** Only the first notification is visible. After its time it is removed, or moved to the end of the list. */
export function* notificationSaga() {
  const movedToEnd = new WeakSet<NotificationRecord>();

  while (true) {
    const [current] = yield* select(getNotifications);
    if (!current) {
      yield* take(showNotification);
      continue;
    }
    const result = yield* race({
      isOver: call(waitForEnd, current, movedToEnd),
      isReplaced: call(waitUntilReplaced, current),
    });
    if ('isReplaced' in result) continue;

    yield* put(endNotification());
    if (staysAcrossPages(current)) {
      // A copy, since the same record may be shown again later, as a new notification.
      const moved = { ...current };
      movedToEnd.add(moved);
      yield* put(showNotification(moved));
    }
  }
}

function* waitUntilReplaced(current: NotificationRecord) {
  do {
    yield* take([showNotification, hideNotification, endNotification, removeAllNotification, closeErrorNotice]);
  } while ((yield* select(getNotifications))[0] === current);
}

function* waitForEnd(current: NotificationRecord, movedToEnd: WeakSet<NotificationRecord>) {
  const time = current.delay || DEFAULT_DELAY;
  // A notice that waits for the player shows above a game that fills the screen. Others don't interrupt the game.
  if (time === Number.POSITIVE_INFINITY && !movedToEnd.has(current)) leaveFullScreen();
  if (time !== Number.POSITIVE_INFINITY) {
    yield* race({ isTimeOver: call(waitForTimeLimit, time, current), isPlayerActive: take(isPlayerAction) });
  } else if (!staysAcrossPages(current)) {
    yield* waitForNavigation();
    yield* sleep(DEFAULT_DELAY);
  } else {
    const isFirstTurn = !movedToEnd.has(current);
    if (isFirstTurn) yield* race({ hasLeftPage: call(waitForNavigation), isPlayerActive: take(isPlayerAction) });
    yield* waitForOthers(current, movedToEnd);
  }
}

/** The time starts again if the notification is shown again, and when the player returns from another app. */
function* waitForTimeLimit(time: number, current: NotificationRecord) {
  const isShownAgain = (action: Action) =>
    showNotification.match(action) && isSameNotification(action.notification, current);
  while (true) {
    const result = yield* race({
      isShownAgain: take(isShownAgain),
      hasReturned: call(waitForReturn),
      isOver: call(sleep, time),
    });
    // Nobody sees the notification in the background or behind the offline screen.
    if (isOfflineScreenShown()) yield* call(waitForNetworkState, { up: true });
    else if ('isOver' in result && !isInBackground()) return;
  }
}

/** Waits for notifications that haven't had their turn, or two would alternate endlessly. */
function* waitForOthers(current: NotificationRecord, movedToEnd: WeakSet<NotificationRecord>) {
  const hasHadItsTurn = (one: NotificationRecord) => movedToEnd.has(one) || isSameNotification(one, current);
  while ((yield* select(getNotifications)).every(hasHadItsTurn)) yield* take(showNotification);
}

function* waitForNavigation() {
  const { instance } = yield* context('history');
  const { pathname } = instance.location;
  yield* waitForEvent<Update>(instance.listen, ({ location }) => location.pathname !== pathname);
}
