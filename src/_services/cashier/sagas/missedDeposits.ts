import dayjs from 'dayjs';
import { call, put } from 'typed-redux-saga';
import { eventsMissed } from '@/core/realtime/actions';
import { context } from '@/core/saga/context';
import { takeEach, takeInTurn } from '@/core/saga/watchers';
import { playerSession } from '@/core/session/playerSession';
import { setCashierOpenedAction, wsCashierPayment } from '../actions';
import { parseInvoice } from '../parsers';
import type { Invoice } from '../types';

const FORMAT = 'YYYY-MM-DD-HH';

type Payment = Pick<ReturnType<typeof wsCashierPayment>['data'], 'amount' | 'currency'>;

interface Watch {
  session: number;
  /** What the player has heard of, and the history hasn't shown yet. */
  told: Payment[];
  known?: Invoice[];
}

/**
 * Who hears nothing of a deposit makes it again. If its event gets lost the history still has it: what has come there
 * since the player was at the cashier, beyond what events have told, is told as if its event had come.
 */
export function* missedDepositsSaga() {
  let watch: Watch = { session: Number.NaN, told: [] };

  yield* takeEach(setCashierOpenedAction, () => {
    if (watch.session !== playerSession()) watch = { session: playerSession(), told: [] };
  });
  yield* takeEach(wsCashierPayment, ({ data }) => {
    watch.told.push(data);
  });
  yield* takeInTurn([setCashierOpenedAction, wsCashierPayment, eventsMissed], function* () {
    const own = watch;
    if (own.session !== playerSession()) return;
    const { known } = own;
    own.known = yield* loadDeposits();
    for (const deposit of without(own.known, known ?? [], momentOf)) {
      if (strike(own.told, deposit, nameOf) || !known) continue;
      yield* put(wsCashierPayment({ amount: deposit.amount, currency: deposit.currency }));
      strike(own.told, deposit, nameOf);
    }
  });
}

function* loadDeposits() {
  const { Cashier } = yield* context('API');
  const [dateFrom, dateTo] = [-1, 1].map((days) => dayjs().add(days, 'day').format(FORMAT));
  const { invoices = [] } = yield* call(() => Cashier.getCashierTransitionHistory({ dateFrom, dateTo }));
  return invoices.map(parseInvoice).filter(({ type, paid }) => type === 'payin' && paid > 0);
}

const nameOf = ({ amount, currency }: Payment) => `${Number(amount)} ${currency}`;
const momentOf = (deposit: Invoice) => `${deposit.date} ${nameOf(deposit)}`;

/** Two alike are two. */
function without<Item>(all: Item[], some: Item[], name: (item: Item) => string) {
  const left = [...some];
  return all.filter((one) => !strike(left, one, name));
}

/** Takes one of that name out of the list, and says whether there was any. */
function strike<Item>(list: Item[], item: Item, name: (item: Item) => string) {
  const place = list.findIndex((other) => name(other) === name(item));
  if (place >= 0) list.splice(place, 1);
  return place >= 0;
}
