import { call, put, select } from 'typed-redux-saga';
import { getParserValues } from '@/core/media/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import {
  getShopBuyProductAction,
  getShopListAction,
  setShopListAction,
  setShopListRequestStatusAction,
} from './actions';
import {
  MaxPurchaseException,
  NotEnoughFundException,
  OtherErrorException,
  ProductNotExistsException,
} from './exceptions';
import { EShopNotificationNames, sagaShopNotification } from './notifications';
import { parseShop } from './parsers';
import { getShopCurrencies } from './selectors';

const { shopSuccessPurchased, shopMaxPurchaseExceed, shopNotEnoughFund, shopNotFound, shopUnexpectedError } =
  EShopNotificationNames;

export function* shopSaga() {
  yield* takeNewest(getShopListAction, loadProducts);
  yield* takeEach(getShopBuyProductAction, buyProduct);
}

function* loadProducts() {
  const { PromoShop } = yield* context('API');
  const currencies = yield* select(getShopCurrencies);
  yield* put(setShopListRequestStatusAction(ERequestStatus.PENDING));
  try {
    const { data } = yield* call(() => PromoShop.loadShop(currencies));
    const values = yield* select(getParserValues);
    yield* put(setShopListAction(data.products.map((product) => parseShop(product, ...values))));
  } catch (error) {
    yield* put(setShopListRequestStatusAction(ERequestStatus.REJECTED));
    throw error;
  }
}

/** What the player is told when the server refuses. */
const refusals = new Map<unknown, EShopNotificationNames>([
  [MaxPurchaseException, shopMaxPurchaseExceed],
  [NotEnoughFundException, shopNotEnoughFund],
  [ProductNotExistsException, shopNotFound],
  [OtherErrorException, shopUnexpectedError],
]);

function* buyProduct({ productId }: ReturnType<typeof getShopBuyProductAction>) {
  const { PromoShop } = yield* context('API');
  const currencies = yield* select(getShopCurrencies);
  try {
    yield* call(() => PromoShop.buyShopGift({ productId, ...currencies }));
    yield* put(sagaShopNotification(shopSuccessPurchased, { status: 'warning' }));
  } catch (error) {
    const notice = refusals.get((error as Error).constructor);
    if (!notice) throw error;
    yield* put(sagaShopNotification(notice, { status: 'error' }));
  }
}
