/*
 * Names the shop's notices and creates the means to show and close them, from components by hooks
 * and from sagas by actions.
 */
import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
  notificationName,
} from '@/system/notifications/creators';

/**
 * The keys are used again where the notices are registered, so a renamed key must be changed there
 * too.
 */
export const EShopNotificationNames = {
  shopSuccessPurchased: notificationName('shopSuccessPurchased'),
  shopMaxPurchaseExceed: notificationName('shopMaxPurchaseExceed'),
  shopAlreadyActivated: notificationName('shopAlreadyActivated'),
  shopNotEnoughFund: notificationName('shopNotEnoughFund'),
  shopNotFound: notificationName('shopNotFound'),
  shopUnexpectedError: notificationName('shopUnexpectedError'),
};

/** @public Not used yet. */
export const useShopNotification = creatorShowNotificationHook();
export const useShopNotificationClose = creatorHideNotificationHook();
export const sagaShopNotification = creatorSagaNotification();
/** @public Not used yet. */
export const sagaShopNotificationClose = creatorSagaNotificationClose();
