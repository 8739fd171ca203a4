import { defineAction } from '@/core/redux/defineAction';
import type { NotificationRecord } from './types';

export enum ESystemNotificationActionTypes {
  SHOW_SYSTEM_NOTIFICATION = '@notification/SHOW_SYSTEM_NOTIFICATION',
  HIDE_SYSTEM_NOTIFICATION = '@notification/HIDE_SYSTEM_NOTIFICATION',
  END_SYSTEM_NOTIFICATION = '@notification/END_SYSTEM_NOTIFICATION',
  REMOVE_SYSTEM_NOTIFICATION = '@notification/REMOVE_SYSTEM_NOTIFICATION',
}

export const showNotification = defineAction(
  ESystemNotificationActionTypes.SHOW_SYSTEM_NOTIFICATION,
  (notification: NotificationRecord) => ({ notification }),
);
export const hideNotification = defineAction(ESystemNotificationActionTypes.HIDE_SYSTEM_NOTIFICATION, (id: string) => ({
  id,
}));
/** Removes the current notification, after its time or because it can't be shown. Others with the same id stay. */
export const endNotification = defineAction(ESystemNotificationActionTypes.END_SYSTEM_NOTIFICATION);
export const removeAllNotification = defineAction(ESystemNotificationActionTypes.REMOVE_SYSTEM_NOTIFICATION);
