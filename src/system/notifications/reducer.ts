import { createReducer } from '@reduxjs/toolkit';
import { keepState } from '@/core/redux/reset';
import { closeErrorNotice } from '@/core/saga/failures';
import { endNotification, hideNotification, removeAllNotification, showNotification } from './actions';
import type { NotificationRecord } from './types';

keepState('systemNotifications', 'onAnySessionChange');

const initialState: NotificationRecord[] = [];

export const systemNotificationsReducers = createReducer(initialState, (builder) =>
  builder
    .addCase(showNotification, (state, { notification }) => {
      if (notification.isUrgent) state.unshift(notification);
      else state.push(notification);
    })
    .addCase(hideNotification, (state, { id }) => state.filter((notification) => notification.id !== id))
    // Removes the first notification, the only visible one. Also removes identical ones, so that they are shown once.
    .addCase(endNotification, ([ended, ...others]) => others.filter((other) => !isSameNotification(other, ended)))
    .addCase(removeAllNotification, () => initialState)
    .addCase(closeErrorNotice, (state, { notice }) => {
      if (!showNotification.match(notice)) return;
      // Identical notifications of other failed requests stay.
      const index = state.findIndex((one) => isSameNotification(one, notice.notification));
      if (index >= 0) state.splice(index, 1);
    }),
);

/** Whether two notifications are identical, such as the error notifications of requests that fail together. */
export const isSameNotification = (one: NotificationRecord, other?: NotificationRecord) =>
  JSON.stringify(one) === JSON.stringify(other);
