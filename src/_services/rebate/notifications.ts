import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
  notificationName,
} from '@/system/notifications/creators';

export const ERebateNotificationNames = {
  acceptRebateAlert: notificationName('acceptRebateAlert'),
};

export const useRebateNotification = creatorShowNotificationHook();
export const useRebateNotificationClose = creatorHideNotificationHook();
export const sagaRebateNotification = creatorSagaNotification();
export const sagaRebateNotificationClose = creatorSagaNotificationClose();
