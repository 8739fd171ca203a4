/*
 * Defines the rebate's notification name and the creators for showing and closing its
 * notifications.
 */
import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
  notificationName,
} from '@/system/notifications/creators';

/**
 * The keys must match those under `messages` in the registration, which supplies the texts.
 */
export const ERebateNotificationNames = {
  acceptRebateAlert: notificationName('acceptRebateAlert'),
};

/** @public Not used yet. */
export const useRebateNotification = creatorShowNotificationHook();
/** @public Not used yet. */
export const useRebateNotificationClose = creatorHideNotificationHook();
/**
 * Creates an action, which `acceptRebate` dispatches with `put`.
 */
export const sagaRebateNotification = creatorSagaNotification();
/** @public Not used yet. */
export const sagaRebateNotificationClose = creatorSagaNotificationClose();
