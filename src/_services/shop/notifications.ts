import {
  creatorHideNotificationHook,
  creatorSagaNotification,
  notificationName,
} from '@/system/notifications/creators';

export const EShopNotificationNames = {
  shopSuccessPurchased: notificationName('shopSuccessPurchased'),
  shopMaxPurchaseExceed: notificationName('shopMaxPurchaseExceed'),
  shopAlreadyActivated: notificationName('shopAlreadyActivated'),
  shopNotEnoughFund: notificationName('shopNotEnoughFund'),
  shopNotFound: notificationName('shopNotFound'),
  shopUnexpectedError: notificationName('shopUnexpectedError'),
};

export const useShopNotificationClose = creatorHideNotificationHook();
export const sagaShopNotification = creatorSagaNotification();
