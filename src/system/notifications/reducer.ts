import { createReducer } from '@reduxjs/toolkit';
import { hideNotification, removeAllNotification, showNotification } from './actions';
import type { NotificationRecord } from './types';

const initialState: NotificationRecord[] = [];

export const systemNotificationsReducers = createReducer(initialState, (builder) =>
  builder
    .addCase(showNotification, (state, { notification }) => {
      state.push(notification);
    })
    .addCase(hideNotification, (state, { id }) => state.filter((notification) => notification.id !== id))
    .addCase(removeAllNotification, () => initialState),
);
