/*
 * Connects the names of the shop's notices to their content, as a side effect of the import. Four
 * are plain translated texts; the purchase and low balance notices are components, because they
 * contain a button that leads to another page.
 */
import { RegisterNotification } from '@/system/notifications/registry';
import { ShopNotEnoughFund, ShopSuccessPurchased } from './alerts';
import { EShopNotificationNames } from './notifications';

RegisterNotification(EShopNotificationNames, {
  messages: {
    shopMaxPurchaseExceed: (t) => t('Monthly purchase limit has been reached'),
    shopAlreadyActivated: (t) => t('This package has already been activated'),
    shopNotFound: (t) =>
      t(
        "We haven't been able to Activate your Welcome Shop. Please contact Customer Support via live chat for assistance",
      ),
    shopUnexpectedError: (t) => t('An unexpected error occurred. Please try again later'),
  },
  components: {
    shopSuccessPurchased: ShopSuccessPurchased,
    shopNotEnoughFund: ShopNotEnoughFund,
  },
});
