/*
 * Assembles the shop: its API, reducer, saga, modal and notices. Importing the module is enough to
 * register the modal and the notices, since both calls run at the top level.
 */
import type { Feature } from '@/core/feature';
import { RegisterModal } from '@/system/modals/registry';
import { RegisterNotification } from '@/system/notifications/registry';
import { ShopNotEnoughFund, ShopSuccessPurchased } from './alerts';
import { ShopAPI } from './api';
import { EShopModalNames } from './modals';
import { EShopNotificationNames } from './notifications';
import { shopReducers } from './reducer';
import { shopSaga } from './sagas';
import { AcceptProduct } from './screens/AcceptProduct';

/**
 * The reducer's key `promoShop` is also the name under which the reducer's module calls
 * `keepState`, so the two must change together.
 */
export const shop = {
  api: { PromoShop: ShopAPI },
  reducers: { promoShop: shopReducers },
  sagas: [shopSaga],
} satisfies Feature;

RegisterModal(EShopModalNames, { shopAcceptProduct: AcceptProduct });

// Notices that are plain text are functions of `t`, so their text is made only when they are
// called. Notices with a button of their own need a component.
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
