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

/** @public */
export const useRebateNotification = creatorShowNotificationHook();
/** @public */
export const useRebateNotificationClose = creatorHideNotificationHook();
export const sagaRebateNotification = creatorSagaNotification();
/** @public */
export const sagaRebateNotificationClose = creatorSagaNotificationClose();
