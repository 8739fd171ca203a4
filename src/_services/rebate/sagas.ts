/*
 * Runs the two rebate requests: checking whether it can be collected, and collecting it. Both read
 * the player's currency from the store at the start, and report through
 * `setRebateAvailableStatusAction`. Collecting also refreshes the player's rebate and shows a
 * success message.
 */
import { call, put, select } from 'typed-redux-saga';
import { getUserInfoPartialAction } from '@/_services/user/actions';
import { getLoggedUserCurrency, getUserField } from '@/_services/user/selectors';
import { context } from '@/core/saga/context';
import { ignoreWhileRunning } from '@/core/saga/ignoreWhileRunning';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import { fromPlayerRecord, requestAndVerify } from '@/system/requests/requestAndVerify';
import { acceptRebateAction, getRebateAvailableStatusAction, setRebateAvailableStatusAction } from './actions';
import { ERebateNotificationNames, sagaRebateNotification } from './notifications';

export function* rebateSaga() {
  yield* takeNewest(getRebateAvailableStatusAction, checkRebate);
  // Ignores a second press, which may come from another screen.
  yield* takeEach(
    acceptRebateAction,
    ignoreWhileRunning(({ type }) => type, acceptRebate),
    { onError: errorNotice },
  );
}

function* checkRebate() {
  const { Rebate } = yield* context('API');
  const chosenCurrency = yield* select(getLoggedUserCurrency);
  const { available } = yield* call(() => Rebate.checkAvailableStatus({ chosenCurrency }));
  yield* put(setRebateAvailableStatusAction(available));
}

function* acceptRebate() {
  const { Rebate } = yield* context('API');
  const chosenCurrency = yield* select(getLoggedUserCurrency);
  // Has to be read before the request, as the amount to compare with. If it was 5 and the record
  // now says 0, then 0 < 5 means collected; if it still says 5, the rebate wasn't collected. An
  // amount missing from the record counts as 0.
  const rebateBefore = (yield* select(getUserField('bet_cashback'))) ?? 0;
  // If the response is lost, the player's record shows whether the rebate was collected.
  yield* requestAndVerify<unknown>(
    () => Rebate.acceptRebate({ chosenCurrency }),
    fromPlayerRecord(({ currency, bet_cashback = 0 }) => {
      // Unknown: amounts in another currency can't be compared.
      if (currency !== chosenCurrency) return undefined;
      // The rebate only decreases when it is collected.
      return bet_cashback < rebateBefore;
    }),
  );
  // Reached only if the request didn't throw. The rebate becomes unavailable right away, without
  // waiting for the refreshed amount that is requested next.
  yield* put(setRebateAvailableStatusAction(false));
  yield* put(getUserInfoPartialAction(['bet_cashback', 'currency']));
  yield* put(sagaRebateNotification(ERebateNotificationNames.acceptRebateAlert, { status: 'success' }));
}
