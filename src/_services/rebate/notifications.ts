import { creatorSagaNotification, notificationName } from '@/system/notifications/creators';

export const ERebateNotificationNames = {
  acceptRebateAlert: notificationName('acceptRebateAlert'),
};

export const sagaRebateNotification = creatorSagaNotification();
