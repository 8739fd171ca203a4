import { call, put, select } from 'typed-redux-saga';
import { getLoggedUserCurrency, getUserIsLogged } from '@/_services/user/selectors';
import {
  FieldsValidationException,
  NoResponseException,
  playerText,
  ServerErrorException,
} from '@/core/http/exceptions';
import { isQueryActive } from '@/core/queries/activeQueries';
import { inBackground } from '@/core/queries/backgroundFetch';
import { eventsMissed } from '@/core/realtime/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { once } from '@/core/saga/once';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { getModals, isModalExist } from '@/system/modals/selectors';
import { errorNotice } from '@/system/notifications/system';
import { requestAndVerify } from '@/system/requests/requestAndVerify';
import {
  clearPayoutHintAction,
  getCancelingCashierPayoutById,
  getPayoutHintAction,
  getPayoutsListAction,
  getTransactionsHistoryAction,
  setCancelingCashierPayoutById,
  setPayoutHintAction,
  setPayoutsListAction,
  setPayoutsListStatusAction,
  updatePayoutAction,
  wsCashierInvoiceComissionConfirmationRequired,
} from '../actions';
import { ECashierModalNames, type PayoutWithCommission, sagaCashierModal, sagaCashierModalClose } from '../modals';
import {
  ECashierNotificationNames as names,
  sagaCashierNotification,
  sagaCashierNotificationClose,
} from '../notifications';
import { waitsForCommission } from '../types';

export function* getCashierPayoutsSaga() {
  yield* takeNewest(getPayoutsListAction, getCashierPayoutsWorker, { status: setPayoutsListStatusAction });
  yield* takeEach(getCancelingCashierPayoutById, closeOldNotices(getCashierCancelingByPayoutIdWorker), {
    onError: (error) =>
      sagaCashierNotification(names.payoutCancelErrorAlert, {
        status: 'error',
        settings: { invoice_id: playerText(error, '') },
      }),
  });
  yield* takeEach(updatePayoutAction, closeOldNotices(updateCashierPayoutWorker), {
    onError: (error, { isConfirmed }) =>
      error instanceof NoResponseException
        ? errorNotice(error)
        : sagaCashierNotification(names.payoutConfirmErrorAlert, { status: 'error', settings: { isConfirmed } }),
  });
}

/**
 * A payout with a commission isn't processed until the player accepts it. The event that opens the modal may be missed,
 * so the modal also opens, once per payout, when the list contains such a payout.
 */
export function* missedCommissionRequestsSaga() {
  const modal = ECashierModalNames.cashierPayoutCommissionConfirmation;
  /** Ids of the payouts that the modal was opened for. */
  const asked = new Set<string>();
  /** Ids of the payouts that were in a list. */
  const listed = new Set<string>();

  yield* takeEach(eventsMissed, function* () {
    const list = getPayoutsListAction();
    if (!isQueryActive(list) && (yield* select(getUserIsLogged))) yield* put(inBackground(list));
  });
  yield* takeEach(wsCashierInvoiceComissionConfirmationRequired, ({ data }) => {
    asked.add(data.invoice_id);
  });
  yield* takeEach(setPayoutsListAction, function* ({ invoices }) {
    const waiting = invoices.filter(waitsForCommission);
    for (const { _id } of invoices) listed.add(_id);
    // Close the modal if the player has answered on another device. A payout that was in no list yet may just be newer
    // than this list.
    const shownId = yield* getPayoutInModal();
    const isAnswered = shownId && listed.has(shownId) && !waiting.some(({ _id }) => _id === shownId);
    if (isAnswered) yield* closeCommissionModal(shownId);

    const payout = waiting.find(({ _id }) => !asked.has(_id));
    // One modal at a time: the list is fetched again after each answer, which opens the next one.
    if (!payout || (yield* select(isModalExist(modal)))) return;
    asked.add(payout._id);
    yield* put(sagaCashierModal(modal, payout));
  });
}

export function* getCashierPayoutHintSaga() {
  yield* takeNewest(getPayoutHintAction, getCashierPayoutHintWorker, {
    until: [clearPayoutHintAction],
    // An empty hint ends the loading state.
    status: (status) => status === ERequestStatus.REJECTED && setPayoutHintAction({}),
  });
}

/** Notices about the result of cancelling or confirming a payout. */
const resultNotices = [
  names.payoutCancelSuccessAlert,
  names.payoutCancelErrorAlert,
  names.payoutConfirmSuccessAlert,
  names.payoutConfirmErrorAlert,
];

/** Closes the notices about earlier payouts before the worker runs. Ignores an action while one of the same id runs. */
function closeOldNotices<Action extends { id: string }>(worker: (action: Action) => Generator) {
  return once<Action>(
    ({ id }) => id,
    function* (action) {
      for (const notice of resultNotices) yield* put(sagaCashierNotificationClose(notice));
      yield* call(worker, action);
    },
  );
}

function* getCashierPayoutsWorker() {
  const { Cashier } = yield* context('API');
  yield* put(setPayoutsListAction(yield* call(() => Cashier.getCashierPayouts())));
}

function* getCashierPayoutHintWorker() {
  const { Cashier } = yield* context('API');
  const chosenCurrency = yield* select(getLoggedUserCurrency);
  yield* put(setPayoutHintAction(yield* call(() => Cashier.getCashierPayoutHint({ chosenCurrency }))));
}

function* getCashierCancelingByPayoutIdWorker({ id }: ReturnType<typeof getCancelingCashierPayoutById>) {
  const { Cashier } = yield* context('API');
  yield* requestAndVerify(
    () => Cashier.cancelCashierPayout(id),
    function* () {
      // A payout that isn't pending any more was either cancelled or paid.
      return (yield* call(findPendingPayout, id)) ? false : undefined;
    },
  );
  yield* put(setCancelingCashierPayoutById(id));
  yield* put(getTransactionsHistoryAction());
  yield* put(sagaCashierNotification(names.payoutCancelSuccessAlert, { status: 'warning' }));
}

/** Closes the modal also after an error response. It only stays open if the response was lost. */
function* updateCashierPayoutWorker({ id, isConfirmed }: ReturnType<typeof updatePayoutAction>) {
  const { Cashier } = yield* context('API');
  try {
    yield* requestAndVerify(
      () => Cashier.updateCashierPayout(id, isConfirmed),
      function* () {
        const payout = yield* call(findPendingPayout, id);
        if (payout && waitsForCommission(payout)) return false;
        yield* closeCommissionModal(id);
        // The player may have given the other answer on another device.
        return Boolean(payout) === (isConfirmed === '1') || undefined;
      },
    );
  } catch (error) {
    if (!(error instanceof ServerErrorException)) throw error;
    yield* closeCommissionModal(id);
    const fields = error instanceof FieldsValidationException ? error.getFields() : [];
    const settings = { invoice: fields.some(({ field }) => field === 'invoice'), isConfirmed };
    yield* put(sagaCashierNotification(names.payoutConfirmErrorAlert, { status: 'error', settings }));
    return;
  }
  yield* closeCommissionModal(id);
  yield* put(setCancelingCashierPayoutById(id));
  yield* put(getPayoutsListAction());
  yield* put(
    sagaCashierNotification(names.payoutConfirmSuccessAlert, { status: 'warning', settings: { isConfirmed } }),
  );
}

function* findPendingPayout(id: string) {
  const { Cashier } = yield* context('API');
  const payouts = yield* call(() => Cashier.getCashierPayouts());
  return payouts.find(({ _id }) => _id === id);
}

/** Returns the id of the payout that the commission modal shows. */
function* getPayoutInModal() {
  const name = ECashierModalNames.cashierPayoutCommissionConfirmation;
  const modal = (yield* select(getModals)).find(({ id }) => id === name);
  return (modal?.settings as PayoutWithCommission | undefined)?._id;
}

/** Closes the commission modal, unless it shows another payout by now. */
function* closeCommissionModal(payoutId: string) {
  const name = ECashierModalNames.cashierPayoutCommissionConfirmation;
  if ((yield* getPayoutInModal()) === payoutId) yield* put(sagaCashierModalClose(name));
}
