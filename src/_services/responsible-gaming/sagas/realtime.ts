import { call, put, select } from 'typed-redux-saga';
import { getUserInfoPartialAction } from '@/_services/user/actions';
import { updateUserLimitsFieldsAction } from '@/_services/user/limits';
import type { CasinoLimits } from '@/_services/user/records';
import { ELimitNames } from '@/_services/user/records';
import { getUserInfoPartialLoad } from '@/_services/user/sagas/account';
import { getCasinoLimits } from '@/_services/user/selectors';
import { getSupportEmailSelector } from '@/core/init-data/selectors';
import { logFailure } from '@/core/log';
import { takeEach } from '@/core/saga/watchers';
import {
  setWSUserIncreaseSpendLimit,
  setWSUserPaymentDeclinedAdminLimit,
  setWSUserPaymentDeclinedLimit,
  setWSUserPaymentDeclinedPauseMyPlay,
  updateWSUserLimitsRealityCheck,
} from '../actions';
import {
  EResponsibleGamingNotificationNames as names,
  sagaResponsibleGamingNotification as notify,
} from '../notifications';

const askForLimits = getUserInfoPartialAction(['casino_limits', 'currency']);

/** Limits that were changed elsewhere, and payments that a limit declined. */
export function* getProfileWsLimitsSaga() {
  yield* takeEach(updateWSUserLimitsRealityCheck, wsUpdateUserLimitsRealityCheck);
  yield* takeEach(setWSUserPaymentDeclinedPauseMyPlay, wsSetUserLimitsPaymentDeclinedPauseMyPlay);
  yield* takeEach(setWSUserPaymentDeclinedLimit, wsSetUserLimitsPaymentDeclinedLimit);
  yield* takeEach(setWSUserPaymentDeclinedAdminLimit, wsSetUserLimitsPaymentDeclinedAdminLimit);
  yield* takeEach(setWSUserIncreaseSpendLimit, wsSetUserIncreaseSpendLimit);
}

function* wsUpdateUserLimitsRealityCheck({ data }: ReturnType<typeof updateWSUserLimitsRealityCheck>) {
  const { new_value: period } = data;
  yield* put(period === undefined ? askForLimits : updateUserLimitsFieldsAction({ reality_check_period: period }));
}

function* wsSetUserLimitsPaymentDeclinedPauseMyPlay() {
  yield* put(notify(names.userLimitsPaymentDeclinedDuePauseMyPlay, { status: 'warning' }));
}

function* wsSetUserLimitsPaymentDeclinedLimit({ data }: ReturnType<typeof setWSUserPaymentDeclinedLimit>) {
  const { name, limit } = data;
  const timePeriod = Object.values(ELimitNames).find((period) => name.startsWith(period)) ?? name;
  const isDeposit = (limits?: CasinoLimits) =>
    limits?.deposit_limit?.interval === timePeriod && limits.deposit_limit.amount === limit;
  const isKnown = isDeposit((yield* select(getCasinoLimits)) || undefined);
  const limitType = isKnown || isDeposit(yield* loadLimits()) ? 'deposit' : 'spend';
  yield* put(
    notify(names.userLimitsPaymentDeclinedDueLimit, { status: 'warning', settings: { timePeriod, limitType } }),
  );
}

/** Another phone may have set a limit that this one doesn't know. */
function* loadLimits() {
  try {
    const user = yield* call(getUserInfoPartialLoad, askForLimits);
    return user?.casino_limits;
  } catch (error) {
    logFailure(error);
    return undefined;
  }
}

function* wsSetUserLimitsPaymentDeclinedAdminLimit() {
  const support = yield* select(getSupportEmailSelector);
  yield* put(notify(names.userLimitsPaymentDeclinedDueAdminLimit, { status: 'warning', settings: { support } }));
}

function* wsSetUserIncreaseSpendLimit() {
  yield* put(notify(names.userLimitsIncreaseSpendLimit, { status: 'warning', delay: Number.POSITIVE_INFINITY }));
}
