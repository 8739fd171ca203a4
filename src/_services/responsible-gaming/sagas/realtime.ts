import { put, select } from 'typed-redux-saga';
import { getCasinoLimits } from '@/_services/user/selectors';
import { getSupportEmailSelector } from '@/core/init-data/selectors';
import { takeEach } from '@/core/saga/watchers';
import {
  setWSUserIncreaseSpendLimit,
  setWSUserPaymentDeclinedAdminLimit,
  setWSUserPaymentDeclinedLimit,
  setWSUserPaymentDeclinedPauseMyPlay,
  updateUserLimitsFieldsAction,
  updateWSUserLimitsRealityCheck,
} from '../actions';
import {
  EResponsibleGamingNotificationNames as names,
  sagaResponsibleGamingNotification as notify,
} from '../notifications';
import { ELimitNames } from '../types';

/** Limits that were changed elsewhere, and payments that a limit declined. */
export function* getProfileWsLimitsSaga() {
  yield* takeEach(updateWSUserLimitsRealityCheck, updateRealityCheckPeriod);
  yield* takeEach(setWSUserPaymentDeclinedPauseMyPlay, () =>
    put(notify(names.userLimitsPaymentDeclinedDuePauseMyPlay, { status: 'warning' })),
  );
  yield* takeEach(setWSUserPaymentDeclinedLimit, tellReachedLimit);
  yield* takeEach(setWSUserPaymentDeclinedAdminLimit, function* () {
    const support = yield* select(getSupportEmailSelector);
    yield* put(notify(names.userLimitsPaymentDeclinedDueAdminLimit, { status: 'warning', settings: { support } }));
  });
  yield* takeEach(setWSUserIncreaseSpendLimit, () =>
    put(notify(names.userLimitsIncreaseSpendLimit, { status: 'warning', delay: Number.POSITIVE_INFINITY })),
  );
}

function* updateRealityCheckPeriod({ data }: ReturnType<typeof updateWSUserLimitsRealityCheck>) {
  const period = Number(data?.new_value);
  if (Number.isFinite(period)) yield* put(updateUserLimitsFieldsAction({ reality_check_period: period }));
}

function* tellReachedLimit({ data }: ReturnType<typeof setWSUserPaymentDeclinedLimit>) {
  if (!data?.name) return;
  const { name, limit } = data;
  const timePeriod = Object.values(ELimitNames).find((period) => name.startsWith(period)) ?? name;
  const limits = yield* select(getCasinoLimits);
  const deposit = limits ? limits.deposit_limit : undefined;
  const limitType = deposit?.interval === timePeriod && deposit.amount === limit ? 'deposit' : 'spend';
  yield* put(
    notify(names.userLimitsPaymentDeclinedDueLimit, { status: 'warning', settings: { timePeriod, limitType } }),
  );
}
