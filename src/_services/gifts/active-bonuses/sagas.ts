/*
 * Loads the active bonuses and removes one in two steps. The first asks the server about unsettled
 * sports bets and opens a confirmation, the second sends the removal once the player agrees. A
 * finished removal and a failure in either step both dispatch a refetch, so the stored list
 * follows the server.
 */
import { call, put, select } from 'typed-redux-saga';
import { getUserInfoPartialAction } from '@/_services/user/actions';
import { getLoggedUserCurrency } from '@/_services/user/selectors';
import { isSameId } from '@/core/http/readers';
import { context } from '@/core/saga/context';
import { ignoreWhileRunning } from '@/core/saga/ignoreWhileRunning';
import { takeEach, takeInTurn, takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import { requestAndVerify } from '@/system/requests/requestAndVerify';
import { EPromoModalNames, sagaPromoModal } from '../modals';
import {
  getActiveBonusesAction,
  getActiveBonusesRemoveAction,
  getActiveBonusesRemoveCallAction,
  setActiveBonusesAction,
  setActiveBonusesRequestStatusAction,
  setRemovalStatusAction,
} from './actions';

export function* promoActiveBonusesSaga() {
  yield* takeInTurn(getActiveBonusesAction, getActiveBonuses, { storeStatus: setActiveBonusesRequestStatusAction });
  yield* takeNewest(getActiveBonusesRemoveCallAction, askBeforeRemoval, { onError: handleRemoveError });
  // Keyed by bonus ID: a repeated removal of one bonus is ignored while the first still runs, but
  // another bonus can be removed meanwhile.
  const removeOnce = ignoreWhileRunning(
    ({ bonusId }: ReturnType<typeof getActiveBonusesRemoveAction>) => bonusId,
    removeBonus,
  );
  // The status is stored for each bonus, so that only the card of the bonus being removed is shown
  // as busy.
  yield* takeEach(getActiveBonusesRemoveAction, removeOnce, {
    storeStatus: (status, { bonusId }) => setRemovalStatusAction(bonusId, status),
    onError: handleRemoveError,
  });
}

function* getActiveBonuses() {
  const { PromoActiveBonuses } = yield* context('API');
  // Includes `currency`, since another device may have changed it.
  yield* put(getUserInfoPartialAction(['current_bonus_amount', 'currency']));
  const { bonuses } = yield* call(() => PromoActiveBonuses.getActiveBonuses());
  yield* put(setActiveBonusesAction(bonuses));
}

function* askBeforeRemoval({
  bonus: { bonustransaction: bonusId },
}: ReturnType<typeof getActiveBonusesRemoveCallAction>) {
  const { PromoActiveBonuses } = yield* context('API');
  const chosenCurrency = yield* select(getLoggedUserCurrency);
  const { instance: history } = yield* context('history');
  // Read as a plain string before the request, because `history.location` is replaced on
  // navigation.
  const { pathname } = history.location;
  const { has_active_sport_bets: hasActiveSportBets } = yield* call(() =>
    PromoActiveBonuses.getPopupCancel({ bonusId, chosenCurrency }),
  );
  // The player has gone to another page during the request, so the question would appear out of
  // context.
  if (history.location.pathname !== pathname) return;
  yield* put(sagaPromoModal(EPromoModalNames.activeBonusRemove, { hasActiveSportBets, bonusId }));
}

function* removeBonus({ bonusId }: ReturnType<typeof getActiveBonusesRemoveAction>) {
  const { PromoActiveBonuses } = yield* context('API');
  yield* requestAndVerify<unknown>(
    () => PromoActiveBonuses.getRemoveBonus(bonusId),
    // If the response is lost: returns an empty one if the bonus was removed, and `false` if it wasn't.
    function* () {
      // Asks the server instead of the store, whose list still contains the bonus at this point.
      const { bonuses } = yield* call(() => PromoActiveBonuses.getActiveBonuses());
      const isStillActive = bonuses.some(({ bonustransaction }) => isSameId(bonustransaction, bonusId));
      return isStillActive ? false : {};
    },
    { showsLateSuccess: true },
  );
  // Reached only if the removal didn't throw. After an error, `handleRemoveError` dispatches the
  // same refetch.
  yield* put(getActiveBonusesAction());
}

/** Refetches the bonuses: the player may have wagered the bonus already, or removed it on another device. */
function* handleRemoveError(error: unknown) {
  yield* put(getActiveBonusesAction());
  return errorNotice(error);
}
