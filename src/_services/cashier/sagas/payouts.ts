import { call, put, select } from 'typed-redux-saga';
import { getLoggedUserCurrency, getUserIsLogged } from '@/_services/user/selectors';
import { FieldsValidationException, NoAnswerException, playerText, RefusalException } from '@/core/http/exceptions';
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
  yield* takeEach(getCancelingCashierPayoutById, answerAfresh(getCashierCancelingByPayoutIdWorker), {
    onError: (error) =>
      sagaCashierNotification(names.payoutCancelErrorAlert, {
        status: 'error',
        settings: { invoice_id: playerText(error, '') },
      }),
  });
  yield* takeEach(updatePayoutAction, answerAfresh(updateCashierPayoutWorker), {
    onError: (error, { isConfirmed }) =>
      error instanceof NoAnswerException
        ? errorNotice(error)
        : sagaCashierNotification(names.payoutConfirmErrorAlert, { status: 'error', settings: { isConfirmed } }),
  });
}

/**
 * Who hasn't heard that a payout costs a commission takes it for on its way, while it waits for their answer. So what no
 * event has asked is read from the list, after every gap, and asked once.
 */
export function* missedQuestionsSaga() {
  const question = ECashierModalNames.cashierPayoutCommissionConfirmation;
  const asked = new Set<string>();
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
    // Answered on another phone. A payout that no list has named yet may be newer than this one.
    const open = yield* findQuestion();
    if (open && listed.has(open) && !waiting.some(({ _id }) => _id === open)) yield* closeQuestion(open);

    const payout = waiting.find(({ _id }) => !asked.has(_id));
    // One at a time: the answer brings the list anew, and so the next question.
    if (!payout || (yield* select(isModalExist(question)))) return;
    asked.add(payout._id);
    yield* put(sagaCashierModal(question, payout));
  });
}

export function* getCashierPayoutHintSaga() {
  yield* takeNewest(getPayoutHintAction, getCashierPayoutHintWorker, {
    until: [clearPayoutHintAction],
    // Nothing is known then, and nobody waits any longer.
    status: (status) => status === ERequestStatus.REJECTED && setPayoutHintAction({}),
  });
}

/** What may still be said of one payout, and would be read as the answer about the next. */
const outcomes = [
  names.payoutCancelSuccessAlert,
  names.payoutCancelErrorAlert,
  names.payoutConfirmSuccessAlert,
  names.payoutConfirmErrorAlert,
];

/** What the last answer said goes before the next one is given. */
function answerAfresh<Action extends { id: string }>(answer: (action: Action) => Generator) {
  return once<Action>(
    ({ id }) => id,
    function* (action) {
      for (const outcome of outcomes) yield* put(sagaCashierNotificationClose(outcome));
      yield* call(answer, action);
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
      // What has been paid no longer waits either.
      return (yield* call(findWaiting, id)) ? false : undefined;
    },
  );
  yield* put(setCancelingCashierPayoutById(id));
  yield* put(getTransactionsHistoryAction());
  yield* put(sagaCashierNotification(names.payoutCancelSuccessAlert, { status: 'warning' }));
}

/** A refusal ends the question, too; only an answer that never came leaves it open. */
function* updateCashierPayoutWorker({ id, isConfirmed }: ReturnType<typeof updatePayoutAction>) {
  const { Cashier } = yield* context('API');
  try {
    yield* requestAndVerify(
      () => Cashier.updateCashierPayout(id, isConfirmed),
      function* () {
        const payout = yield* call(findWaiting, id);
        if (payout && waitsForCommission(payout)) return false;
        yield* closeQuestion(id);
        // Another phone may have given the other answer.
        return Boolean(payout) === (isConfirmed === '1') || undefined;
      },
    );
  } catch (error) {
    if (!(error instanceof RefusalException)) throw error;
    yield* closeQuestion(id);
    const fields = error instanceof FieldsValidationException ? error.getFields() : [];
    const settings = { invoice: fields.some(({ field }) => field === 'invoice'), isConfirmed };
    yield* put(sagaCashierNotification(names.payoutConfirmErrorAlert, { status: 'error', settings }));
    return;
  }
  yield* closeQuestion(id);
  yield* put(setCancelingCashierPayoutById(id));
  yield* put(getPayoutsListAction());
  yield* put(
    sagaCashierNotification(names.payoutConfirmSuccessAlert, { status: 'warning', settings: { isConfirmed } }),
  );
}

function* findWaiting(id: string) {
  const { Cashier } = yield* context('API');
  const payouts = yield* call(() => Cashier.getCashierPayouts());
  return payouts.find(({ _id }) => _id === id);
}

/** The payout whose commission the player is being asked about. */
function* findQuestion() {
  const name = ECashierModalNames.cashierPayoutCommissionConfirmation;
  const question = (yield* select(getModals)).find(({ id }) => id === name);
  return (question?.settings as PayoutWithCommission | undefined)?._id;
}

/** Meanwhile the player may have gone on to the question about another payout. */
function* closeQuestion(payoutId: string) {
  const name = ECashierModalNames.cashierPayoutCommissionConfirmation;
  if ((yield* findQuestion()) === payoutId) yield* put(sagaCashierModalClose(name));
}
