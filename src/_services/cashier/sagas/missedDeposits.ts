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

/**
 * Who hears nothing of a deposit makes it again. If its event gets lost the history still has it: what has come there
 * since the player was at the cashier, beyond what events have told, is told as if its event had come.
 */
export function* missedDepositsSaga() {
  let watch: { session: number; told: number; known?: Invoice[] } = { session: Number.NaN, told: 0 };

  yield* takeEach(setCashierOpenedAction, () => {
    if (watch.session !== playerSession()) watch = { session: playerSession(), told: 0 };
  });
  yield* takeEach(wsCashierPayment, () => {
    watch.told += 1;
  });
  yield* takeInTurn([setCashierOpenedAction, wsCashierPayment, eventsMissed], function* () {
    const own = watch;
    if (own.session !== playerSession()) return;
    const { known, told } = own;
    own.known = yield* loadDeposits();
    own.told -= told;
    const missed = known ? without(own.known, known).slice(told) : [];
    for (const { amount, currency } of missed) {
      own.told -= 1;
      yield* put(wsCashierPayment({ amount, currency }));
    }
  });
}

function* loadDeposits() {
  const { Cashier } = yield* context('API');
  const [dateFrom, dateTo] = [-1, 1].map((days) => dayjs().add(days, 'day').format(FORMAT));
  const { invoices = [] } = yield* call(() => Cashier.getCashierTransitionHistory({ dateFrom, dateTo }));
  return invoices.map(parseInvoice).filter(({ type, paid }) => type === 'payin' && paid > 0);
}

/** Two alike are two. */
function without(all: Invoice[], some: Invoice[]) {
  const nameOf = ({ date, amount, currency }: Invoice) => [date, amount, currency].join();
  const left = some.map(nameOf);
  return all.filter((one) => {
    const place = left.indexOf(nameOf(one));
    if (place >= 0) left.splice(place, 1);
    return place < 0;
  });
}
