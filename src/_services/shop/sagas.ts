/*
 * Runs the shop's two jobs: loading the products and buying one. Loading reads the currencies,
 * requests the products, parses them and stores the list. A purchase passes through a filter for
 * repeated presses, then through the status wrapper, then to the request; its outcome reaches the
 * player as a notice and the open modal as a status.
 */
import { call, put, select } from 'typed-redux-saga';
import { getMediaSettings } from '@/core/media/selectors';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { ignoreWhileRunning } from '@/core/saga/ignoreWhileRunning';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { withStatus } from '@/core/saga/withStatus';
import type { NotificationName } from '@/system/notifications/types';
import { createErrorHandler } from '@/system/requests/createErrorHandler';
import { requestAndVerify } from '@/system/requests/requestAndVerify';
import {
  getShopBuyProductAction,
  getShopListAction,
  setShopListAction,
  setShopListRequestStatusAction,
  setShopPurchaseStatusAction,
} from './actions';
import {
  MaxPurchaseException,
  NotEnoughFundException,
  OtherErrorException,
  ProductNotExistsException,
} from './exceptions';
import { EShopNotificationNames as names, sagaShopNotification } from './notifications';
import { parseShop } from './parsers';
import { getShopCurrencies } from './selectors';

export function* shopSaga() {
  yield* takeNewest(getShopListAction, getShopListSaga, { storeStatus: setShopListRequestStatusAction });
  // The product id is the key for ignoring. A second press for the same product does nothing while
  // the first is running, but another product can be bought meanwhile.
  yield* takeEach(getShopBuyProductAction, ignoreWhileRunning(getProductId, buyWithStatus), {
    onError: purchaseErrorNotices,
  });
}

const getProductId = ({ productId }: ReturnType<typeof getShopBuyProductAction>) => productId;

const createNotice = (name: NotificationName) => sagaShopNotification(name, { status: 'error' });

/**
 * Pairs each exception class with its notice. For example, the code `NOT_ENOUGH_FUNDS` makes the
 * API throw `NotEnoughFundException`, which leads here to `shopNotEnoughFund`. No class extends
 * another one in the table, so the order of the rows has no effect. A new error code needs an
 * entry both here and in the API.
 */
const purchaseErrorNotices = createErrorHandler([
  [MaxPurchaseException, createNotice(names.shopMaxPurchaseExceed)],
  [NotEnoughFundException, createNotice(names.shopNotEnoughFund)],
  [ProductNotExistsException, createNotice(names.shopNotFound)],
  [OtherErrorException, createNotice(names.shopUnexpectedError)],
]);

function* getShopListSaga() {
  const { PromoShop } = yield* context('API');
  const currencies = yield* select(getShopCurrencies);
  const { products } = yield* call(() => PromoShop.loadShop(currencies));
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  // The media settings are the same for the whole list, so they are read once, after the response,
  // and passed to the parser for each product.
  yield* put(setShopListAction(products.map((product) => parseShop(product, mediaUrl, layoutVersion, sportUrl))));
}

/** Stores the status of the purchase. The option `storeStatus` would also store one for each press that is ignored. */
function* buyWithStatus(action: ReturnType<typeof getShopBuyProductAction>) {
  // Binds the product id, because `withStatus` supplies only the status.
  const setStatus = (status: ERequestStatus) => setShopPurchaseStatusAction(action.productId, status);
  yield* withStatus(setStatus, () => getShopBuyProductSaga(action));
}

/**
 * The success notice comes after the verified request, so an exception from the request skips it.
 */
function* getShopBuyProductSaga({ productId }: ReturnType<typeof getShopBuyProductAction>) {
  const { PromoShop } = yield* context('API');
  const currencies = yield* select(getShopCurrencies);
  // No server data shows whether a purchase was made. If the response is lost, a notice asks the player to check.
  yield* requestAndVerify(() => PromoShop.buyShopGift({ productId, ...currencies }));
  // "warning" is the colour of notices about successful payments.
  yield* put(sagaShopNotification(names.shopSuccessPurchased, { status: 'warning' }));
}
