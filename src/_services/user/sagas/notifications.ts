import { call, put, select } from 'typed-redux-saga';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { ESystemNotificationNames, sagaSystemNotification } from '@/system/notifications/system';
import {
  getNotificationsList,
  putNotificationItem,
  removeNotificationItem,
  setNotificationsList,
  setNotificationsRequestStatus,
  setNotificationsViewed,
  wsNotificationAdd,
  wsNotificationDelete,
} from '../actions';
import { getUserIsLogged } from '../selectors';

// In ms.
const SPORT_NOTICE_DURATION = 15_000;
const NOTICE_DURATION = 10_000;

export function* notificationsSaga() {
  yield* takeNewest(getNotificationsList, loadNotifications, { storeStatus: setNotificationsRequestStatus });
  yield* takeEach(setNotificationsViewed, markAsViewed);
  yield* takeEach(wsNotificationAdd, showNewNotification);
  yield* takeEach(wsNotificationDelete, removeNotification);
}

function* loadNotifications() {
  // Set while a blocked player is being signed out.
  const isBlocked = yield* call(localStorageManager.getValue, ELocalStorageKeys.USER_BLOCKED);
  if (isBlocked || !(yield* select(getUserIsLogged))) return;
  const { UserNotifications } = yield* context('API');
  yield* put(setNotificationsList(yield* call(() => UserNotifications.load())));
}

function* markAsViewed({ ids }: ReturnType<typeof setNotificationsViewed>) {
  const { UserNotifications } = yield* context('API');
  // Notifications can come without an id.
  yield* call(() => UserNotifications.setViewed(ids.filter((id) => id !== '')));
}

function* showNewNotification({ data }: ReturnType<typeof wsNotificationAdd>) {
  const delay = data.event?.type === 'sport' ? SPORT_NOTICE_DURATION : NOTICE_DURATION;
  yield* put(sagaSystemNotification(ESystemNotificationNames.wsAlert, { status: 'warning', settings: data, delay }));
  if (data.keep_active) yield* put(putNotificationItem(data));
}

function* removeNotification({ data }: ReturnType<typeof wsNotificationDelete>) {
  yield* put(removeNotificationItem(data.name));
}
