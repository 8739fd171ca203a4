import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  creatorSagaNotificationClose,
  creatorShowNotificationHook,
} from '@/system/notifications/creators';

export enum EShopNotificationNames {
  shopSuccessPurchased = 'shopSuccessPurchased',
  shopMaxPurchaseExceed = 'shopMaxPurchaseExceed',
  shopAlreadyActivated = 'shopAlreadyActivated',
  shopNotEnoughFund = 'shopNotEnoughFund',
  shopNotFound = 'shopNotFound',
  shopUnexpectedError = 'shopUnexpectedError',
}

export const useShopNotification = creatorShowNotificationHook();
export const useShopNotificationClose = creatorHideNotificationHook();
export const sagaShopNotification = creatorSagaNotification();
export const sagaShopNotificationClose = creatorSagaNotificationClose();
