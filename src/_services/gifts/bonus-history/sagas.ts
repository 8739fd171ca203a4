import { call, put, select } from 'typed-redux-saga';
import { NoBonusesException, TooSoonError } from '@/_services/gifts/exceptions';
import { EPromoNotificationNames as names, sagaPromoNotification } from '@/_services/gifts/notifications';
import { getLoggedUserCurrency } from '@/_services/user/selectors';
import { context } from '@/core/saga/context';
import { takeInTurn } from '@/core/saga/watchers';
import { tellOf } from '@/system/notifications/system/tellOf';
import { getBonusHistoryAction, setBonusHistory, setBonusHistoryStatus } from './actions';

export function* promoBonusHistorySaga() {
  // The server refuses who asks again at once.
  yield* takeInTurn(getBonusHistoryAction, loadPage, { status: setBonusHistoryStatus, tell: tellRefusal });
}

const tellRefusal = tellOf([[TooSoonError, sagaPromoNotification(names.bonusHistoryTooSoon, { status: 'error' })]]);

/** That there is nothing in the range is an answer, too: the page from before stays. */
function* loadPage({ payload }: ReturnType<typeof getBonusHistoryAction>) {
  if (payload.dateFrom.isAfter(payload.dateTo)) {
    yield* put(sagaPromoNotification(names.bonusHistoryRangeError, { status: 'error' }));
    return;
  }
  const { PromoBonusHistory } = yield* context('API');
  const currency = yield* select(getLoggedUserCurrency);
  try {
    const { bonuses, total, page_count } = yield* call(() => PromoBonusHistory.getBonusHistory(payload, currency));
    yield* put(setBonusHistory(bonuses ?? [], total ?? 0, page_count ?? 0));
  } catch (error) {
    if (!(error instanceof NoBonusesException)) throw error;
    yield* put(sagaPromoNotification(names.bonusHistoryNoBonuses, { status: 'error' }));
  }
}
