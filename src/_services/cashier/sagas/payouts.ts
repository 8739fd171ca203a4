import { call, put, select } from 'typed-redux-saga';
import { getLoggedUserCurrency, getUserIsLogged } from '@/_services/user/selectors';
import {
  FieldsValidationException,
  getErrorText,
  ServerErrorException,
  UnusableResponseException,
} from '@/core/http/exceptions';
import { type Id, isSameId } from '@/core/http/readers';
import { isQueryActive, refetchMissed } from '@/core/queries/activeQueries';
import { inBackground } from '@/core/queries/backgroundFetch';
import { eventsMissed } from '@/core/realtime/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { ignoreWhileRunning } from '@/core/saga/ignoreWhileRunning';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { hideModal, removeAllModal } from '@/system/modals/actions';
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
import { getCashierPayoutDataStatusSelect } from '../selectors';
import { waitsForCommission } from '../types';

const COMMISSION_MODAL = ECashierModalNames.cashierPayoutCommissionConfirmation;

export function* getCashierPayoutsSaga() {
  yield* takeNewest(getPayoutsListAction, getCashierPayoutsWorker, { storeStatus: setPayoutsListStatusAction });
  yield* takeEach(getCancelingCashierPayoutById, oncePerPayout(getCashierCancelingByPayoutIdWorker), {
    onError: (error) =>
      sagaCashierNotification(names.payoutCancelErrorAlert, {
        status: 'error',
        // This notification has its error text in `invoice_id`.
        settings: { invoice_id: getErrorText(error, '') },
      }),
  });
  yield* takeEach(updatePayoutAction, oncePerPayout(updateCashierPayoutWorker), {
    onError: (error, { isConfirmed }) =>
      error instanceof UnusableResponseException
        ? errorNotice(error)
        : sagaCashierNotification(names.payoutConfirmErrorAlert, { status: 'error', settings: { isConfirmed } }),
  });
}

/**
 * Opens the commission modal if the event that usually opens it was missed. The server doesn't process a payout until
 * the player accepts its commission.
 */
export function* missedCommissionRequestsSaga() {
  const promptedIds = new Set<string>();
  /** The last of them, while its modal is open. */
  let openId: string | undefined;
  const addPrompted = (id: Id) => {
    openId = String(id);
    promptedIds.add(openId);
  };
  const listedIds = new Set<string>();

  yield* takeEach(eventsMissed, function* (missed) {
    const action = getPayoutsListAction();
    // A screen that shows the list refetches it itself.
    if (isQueryActive(action) || !(yield* select(getUserIsLogged))) return;
    // Without a list, the player has just opened the app. Other phones don't do that at the same moment.
    const isLoaded = (yield* select(getCashierPayoutDataStatusSelect)) === ERequestStatus.FULFILLED;
    yield* put(isLoaded ? refetchMissed(action, missed) : inBackground(action));
  });
  yield* takeEach(wsCashierInvoiceComissionConfirmationRequired, function* ({ data }) {
    // While the modal shows another payout, this event can't open it.
    const shownId = yield* getPayoutIdInModal();
    if (shownId === undefined || isSameId(shownId, data.invoice_id)) addPrompted(data.invoice_id);
    // Replaces a running request, whose older list would close the modal.
    yield* put(getPayoutsListAction());
  });
  yield* takeEach([hideModal, removeAllModal], function* ({ type }) {
    if (!openId || (yield* select(isModalExist(COMMISSION_MODAL)))) return;
    const closedId = openId;
    openId = undefined;
    if (type !== removeAllModal.type) return;
    // The player hasn't closed the modal, and may not have read it.
    promptedIds.delete(closedId);
    if (yield* select(getUserIsLogged)) yield* put(inBackground(getPayoutsListAction()));
  });
  yield* takeEach(setPayoutsListAction, function* ({ invoices }) {
    const waiting = invoices.filter(waitsForCommission);
    for (const { _id } of invoices) listedIds.add(String(_id));
    const shownId = yield* getPayoutIdInModal();
    // A payout that no list has contained yet may be newer than this list, so its modal stays open.
    if (shownId !== undefined && listedIds.has(String(shownId))) {
      const wasDecidedElsewhere = !waiting.some(({ _id }) => isSameId(_id, shownId));
      if (wasDecidedElsewhere) yield* closeCommissionModal(shownId);
    }

    const payout = waiting.find(({ _id }) => !promptedIds.has(String(_id)));
    // Closing the modal refetches the list, which opens the modal for the next payout.
    if (!payout || (yield* select(isModalExist(COMMISSION_MODAL)))) return;
    addPrompted(payout._id);
    yield* put(sagaCashierModal(COMMISSION_MODAL, payout));
  });
}

export function* getCashierPayoutHintSaga() {
  yield* takeNewest(getPayoutHintAction, getCashierPayoutHintWorker, {
    until: [clearPayoutHintAction],
    // An empty hint ends the loading state.
    storeStatus: (status) => status === ERequestStatus.REJECTED && setPayoutHintAction({}),
  });
}

const resultNotices = [
  names.payoutCancelSuccessAlert,
  names.payoutCancelErrorAlert,
  names.payoutConfirmSuccessAlert,
  names.payoutConfirmErrorAlert,
];

function oncePerPayout<Action extends { id: Id }>(worker: (action: Action) => Generator) {
  return ignoreWhileRunning<Action>(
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
      const isPending = Boolean(yield* call(findPendingPayout, id));
      // False: not cancelled. Undefined: unknown, since the payout was either cancelled or paid.
      return isPending ? false : undefined;
    },
  );
  yield* put(setCancelingCashierPayoutById(id));
  yield* put(getTransactionsHistoryAction());
  // The cashier shows its success notices in the colour of a "warning".
  yield* put(sagaCashierNotification(names.payoutCancelSuccessAlert, { status: 'warning' }));
}

function* updateCashierPayoutWorker({ id, isConfirmed }: ReturnType<typeof updatePayoutAction>) {
  const { Cashier } = yield* context('API');
  try {
    yield* requestAndVerify(
      () => Cashier.updateCashierPayout(id, isConfirmed),
      function* () {
        const payout = yield* call(findPendingPayout, id);
        if (payout && waitsForCommission(payout)) return false;
        // Closes the modal here, since an unknown outcome (undefined) throws an error.
        yield* closeCommissionModal(id);
        // A cancelled payout is no longer listed.
        const wasAccepted = Boolean(payout);
        const acceptsCommission = isConfirmed === '1';
        // A different result may come from another device, so the outcome of this request is unknown.
        return wasAccepted === acceptsCommission ? true : undefined;
      },
    );
  } catch (error) {
    if (!(error instanceof ServerErrorException)) throw error;
    yield* closeCommissionModal(id);
    const fields = error instanceof FieldsValidationException ? error.getFields() : [];
    const hasInvoiceError = fields.some(({ field }) => field === 'invoice');
    const settings = { invoice: hasInvoiceError, isConfirmed };
    yield* put(sagaCashierNotification(names.payoutConfirmErrorAlert, { status: 'error', settings }));
    yield* put(inBackground(getPayoutsListAction()));
    return;
  }
  // A cancelled payout needs no documents.
  if (isConfirmed === '0') yield* put(sagaCashierModalClose(ECashierModalNames.cashierPayoutRequestCheckUser));
  yield* closeCommissionModal(id);
  // Removes the outdated payout. If it was accepted, the refetched list contains it again.
  yield* put(setCancelingCashierPayoutById(id));
  yield* put(getPayoutsListAction());
  yield* put(
    sagaCashierNotification(names.payoutConfirmSuccessAlert, { status: 'warning', settings: { isConfirmed } }),
  );
}

function* findPendingPayout(id: Id) {
  const { Cashier } = yield* context('API');
  const payouts = yield* call(() => Cashier.getCashierPayouts());
  return payouts.find(({ _id }) => isSameId(_id, id));
}

function* getPayoutIdInModal() {
  const modal = (yield* select(getModals)).find(({ id }) => id === COMMISSION_MODAL);
  return (modal?.settings as PayoutWithCommission | undefined)?._id;
}

function* closeCommissionModal(payoutId: Id) {
  if (isSameId(yield* getPayoutIdInModal(), payoutId)) yield* put(sagaCashierModalClose(COMMISSION_MODAL));
}
