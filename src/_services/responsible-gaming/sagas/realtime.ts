import { put, select } from 'typed-redux-saga';
import { getCasinoLimits } from '@/_services/user/selectors';
import { getSupportEmailSelector } from '@/core/init-data/selectors';
import { takeEach } from '@/core/saga/watchers';
import {
  setWSUserIncreaseSpendLimit,
  setWSUserPaymentDeclinedAdminLimit,
  setWSUserPaymentDeclinedLimit,
  setWSUserPaymentDeclinedPauseMyPlay,
  updateWSUserLimitsRealityCheck,
} from '../actions';
import { updateUserLimitsFieldsAction } from '../firstPage';
import {
  EResponsibleGamingNotificationNames as names,
  sagaResponsibleGamingNotification as notify,
} from '../notifications';
import { ELimitNames } from '../types';

/** Limits that were changed elsewhere, and payments that a limit declined. */
export function* getProfileWsLimitsSaga() {
  yield* takeEach(updateWSUserLimitsRealityCheck, wsUpdateUserLimitsRealityCheck);
  yield* takeEach(setWSUserPaymentDeclinedPauseMyPlay, wsSetUserLimitsPaymentDeclinedPauseMyPlay);
  yield* takeEach(setWSUserPaymentDeclinedLimit, wsSetUserLimitsPaymentDeclinedLimit);
  yield* takeEach(setWSUserPaymentDeclinedAdminLimit, wsSetUserLimitsPaymentDeclinedAdminLimit);
  yield* takeEach(setWSUserIncreaseSpendLimit, wsSetUserIncreaseSpendLimit);
}

function* wsUpdateUserLimitsRealityCheck({ data }: ReturnType<typeof updateWSUserLimitsRealityCheck>) {
  const period = Number(data?.new_value);
  if (Number.isFinite(period)) yield* put(updateUserLimitsFieldsAction({ reality_check_period: period }));
}

function* wsSetUserLimitsPaymentDeclinedPauseMyPlay() {
  yield* put(notify(names.userLimitsPaymentDeclinedDuePauseMyPlay, { status: 'warning' }));
}

function* wsSetUserLimitsPaymentDeclinedLimit({ data }: ReturnType<typeof setWSUserPaymentDeclinedLimit>) {
  if (!data?.name) return;
  const { name, limit } = data;
  const timePeriod = Object.values(ELimitNames).find((period) => name.startsWith(period)) ?? name;
  const limits = yield* select(getCasinoLimits);
  const deposit = limits ? limits.deposit_limit : undefined;
  const limitType = deposit?.interval === timePeriod && Number(deposit.amount) === Number(limit) ? 'deposit' : 'spend';
  yield* put(
    notify(names.userLimitsPaymentDeclinedDueLimit, { status: 'warning', settings: { timePeriod, limitType } }),
  );
}

function* wsSetUserLimitsPaymentDeclinedAdminLimit() {
  const support = yield* select(getSupportEmailSelector);
  yield* put(notify(names.userLimitsPaymentDeclinedDueAdminLimit, { status: 'warning', settings: { support } }));
}

function* wsSetUserIncreaseSpendLimit() {
  yield* put(notify(names.userLimitsIncreaseSpendLimit, { status: 'warning', delay: Number.POSITIVE_INFINITY }));
}
