import { call, put, select } from 'typed-redux-saga';
import { getLoggedUserCurrency } from '@/_services/user/selectors';
import { FieldsValidationException, NoAnswerException, playerText, RefusalException } from '@/core/http/exceptions';
import { isSameId } from '@/core/http/isSameId';
import { eventsMissed } from '@/core/realtime/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { once } from '@/core/saga/once';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { getModals } from '@/system/modals/selectors';
import { tellError } from '@/system/notifications/system';
import { settle } from '@/system/notifications/system/settle';
import {
  clearPayoutHintAction,
  clearPayoutsListAction,
  getCancelingCashierPayoutById,
  getPayoutHintAction,
  getPayoutsListAction,
  getTransactionsHistoryAction,
  setCancelingCashierPayoutById,
  setPayoutHintAction,
  setPayoutsListAction,
  setPayoutsListStatusAction,
  updatePayoutAction,
} from '../actions';
import { ECashierModalNames, sagaCashierModal, sagaCashierModalClose } from '../modals';
import {
  ECashierNotificationNames as names,
  sagaCashierNotification,
  sagaCashierNotificationClose,
} from '../notifications';
import { type Invoice, waitsForCommission } from '../types';

export function* getCashierPayoutsSaga() {
  yield* takeNewest(getPayoutsListAction, getCashierPayoutsWorker, {
    status: setPayoutsListStatusAction,
    until: [clearPayoutsListAction],
    live: true,
  });
  yield* takeEach(getCancelingCashierPayoutById, answerAfresh(getCashierCancelingByPayoutIdWorker), {
    tell: (error) =>
      sagaCashierNotification(names.payoutCancelErrorAlert, {
        status: 'error',
        settings: { invoice_id: playerText(error, '') },
      }),
  });
  yield* takeEach(updatePayoutAction, answerAfresh(updateCashierPayoutWorker), {
    tell: (error, { isConfirmed }) =>
      error instanceof NoAnswerException
        ? tellError(error)
        : sagaCashierNotification(names.payoutConfirmErrorAlert, { status: 'error', settings: { isConfirmed } }),
  });
}

/**
 * Who hasn't heard that a payout costs a commission takes it for on its way, while it waits for their answer. After a
 * gap the question is read from the list: about those that the app hasn't seen before.
 */
export function* missedQuestionsSaga() {
  let known: Set<string> | undefined;
  let isAfterGap = false;

  yield* takeEach(eventsMissed, () => {
    isAfterGap = known !== undefined;
  });
  yield* takeEach(setPayoutsListAction, function* ({ invoices }) {
    const isNew = ({ _id }: Invoice) => !known?.has(String(_id));
    const asked = isAfterGap && invoices.find((payout) => waitsForCommission(payout) && isNew(payout));
    known = new Set([...(known ?? []), ...invoices.map(({ _id }) => String(_id))]);
    isAfterGap = false;
    if (asked) yield* put(sagaCashierModal(ECashierModalNames.cashierPayoutCommissionConfirmation, asked));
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
  yield* settle(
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
    yield* settle(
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
  return payouts.find(({ _id }) => isSameId(_id, id));
}

/** Meanwhile the player may have gone on to the question about another payout. */
function* closeQuestion(payoutId: string) {
  const name = ECashierModalNames.cashierPayoutCommissionConfirmation;
  const question = (yield* select(getModals)).find(({ id }) => id === name)?.settings;
  if (question && '_id' in question && isSameId(question._id, payoutId)) yield* put(sagaCashierModalClose(name));
}
