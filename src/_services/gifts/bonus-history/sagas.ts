import type { Action } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import { getLoggedUserCurrency } from '@/_services/user/selectors';
import { isBackground } from '@/core/queries/backgroundFetch';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import type { NotificationName } from '@/system/notifications/types';
import { createErrorHandler } from '@/system/requests/createErrorHandler';
import { NoBonusesException, TooSoonError } from '../exceptions';
import { EPromoNotificationNames as names, sagaPromoNotification } from '../notifications';
import { getBonusHistoryAction, setBonusHistory, setBonusHistoryStatus } from './actions';

export function* promoBonusHistorySaga() {
  yield* takeNewest(getBonusHistoryAction, loadPage, { storeStatus: setBonusHistoryStatus, onError: handleError });
}

const handleError = createErrorHandler([
  [TooSoonError, sagaPromoNotification(names.bonusHistoryTooSoon, { status: 'error' })],
]);

/** If the range has no bonuses, shows a notice and keeps the previous page. */
function* loadPage(action: ReturnType<typeof getBonusHistoryAction>) {
  const { payload } = action;
  if (payload.dateFrom.isAfter(payload.dateTo)) {
    yield* showNotice(names.bonusHistoryRangeError, action);
    return;
  }
  const { PromoBonusHistory } = yield* context('API');
  const currency = yield* select(getLoggedUserCurrency);
  try {
    const { bonuses, total, page_count } = yield* call(() => PromoBonusHistory.getBonusHistory(payload, currency));
    yield* put(setBonusHistory(bonuses, total, page_count));
  } catch (error) {
    if (!(error instanceof NoBonusesException)) throw error;
    yield* showNotice(names.bonusHistoryNoBonuses, action);
  }
}

function* showNotice(name: NotificationName, action: Action) {
  if (!isBackground(action)) yield* put(sagaPromoNotification(name, { status: 'error' }));
}
