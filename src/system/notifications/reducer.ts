import { createReducer } from '@reduxjs/toolkit';
import { preserve } from '@/core/redux/preserve';
import { closeErrorNotice } from '@/core/saga/failures';
import { endNotification, hideNotification, removeAllNotification, showNotification } from './actions';
import type { NotificationRecord } from './types';

preserve('systemNotifications');

const initialState: NotificationRecord[] = [];

export const systemNotificationsReducers = createReducer(initialState, (builder) =>
  builder
    .addCase(showNotification, (state, { notification }) => {
      if (notification.isUrgent) state.unshift(notification);
      else state.push(notification);
    })
    .addCase(hideNotification, (state, { id }) => state.filter((notification) => notification.id !== id))
    .addCase(endNotification, ([ended, ...others]) => others.filter((other) => !isSameNotification(other, ended)))
    .addCase(removeAllNotification, () => initialState)
    .addCase(closeErrorNotice, (state, { notice }) => {
      const place = state.findIndex(
        (one) => showNotification.match(notice) && isSameNotification(one, notice.notification),
      );
      if (place >= 0) state.splice(place, 1);
    }),
);

/** Whether two notifications are identical, such as those of many requests that fail together. They are shown once. */
export const isSameNotification = (one: NotificationRecord, other?: NotificationRecord) =>
  JSON.stringify(one) === JSON.stringify(other);
