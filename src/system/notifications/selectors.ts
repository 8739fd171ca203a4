import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';

export const getNotifications = (state: RootState) => state.systemNotifications;

export const isNotificationExist = (id: string) =>
  createSelector(getNotifications, (notifications) => notifications.some((notification) => notification.id === id));
