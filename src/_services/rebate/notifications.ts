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

/** @public Named by the platform, not used yet. */
export const useRebateNotification = creatorShowNotificationHook();
/** @public Named by the platform, not used yet. */
export const useRebateNotificationClose = creatorHideNotificationHook();
export const sagaRebateNotification = creatorSagaNotification();
/** @public Named by the platform, not used yet. */
export const sagaRebateNotificationClose = creatorSagaNotificationClose();
