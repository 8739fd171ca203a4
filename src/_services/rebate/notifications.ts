import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
} from '@/system/notifications/creators';

export enum ERebateNotificationNames {
  acceptRebateAlert = 'acceptRebateAlert',
}

export const useRebateNotification = creatorShowNotificationHook();
export const useRebateNotificationClose = creatorHideNotificationHook();
export const sagaRebateNotification = creatorSagaNotification();
export const sagaRebateNotificationClose = creatorSagaNotificationClose();
