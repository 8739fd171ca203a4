import { call, put, select } from 'typed-redux-saga';
import { getUserInfoPartialAction } from '@/_services/user/actions';
import { updateUserLimitsFieldsAction } from '@/_services/user/limits';
import { type CasinoLimits, ELimitNames } from '@/_services/user/records';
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

/** Urgent, so that it is shown in front of an open notice about the deposit required for the selected bonuses. */
const declined = { status: 'warning', isUrgent: true } as const;

const loadLimitsAction = getUserInfoPartialAction(['casino_limits', 'currency']);

export function* getProfileWsLimitsSaga() {
  yield* takeEach(updateWSUserLimitsRealityCheck, wsUpdateUserLimitsRealityCheck);
  yield* takeEach(setWSUserPaymentDeclinedPauseMyPlay, wsSetUserLimitsPaymentDeclinedPauseMyPlay);
  yield* takeEach(setWSUserPaymentDeclinedLimit, wsSetUserLimitsPaymentDeclinedLimit);
  yield* takeEach(setWSUserPaymentDeclinedAdminLimit, wsSetUserLimitsPaymentDeclinedAdminLimit);
  yield* takeEach(setWSUserIncreaseSpendLimit, wsSetUserIncreaseSpendLimit);
}

function* wsUpdateUserLimitsRealityCheck({ data }: ReturnType<typeof updateWSUserLimitsRealityCheck>) {
  const { new_value: period } = data;
  yield* put(period === undefined ? loadLimitsAction : updateUserLimitsFieldsAction({ reality_check_period: period }));
}

function* wsSetUserLimitsPaymentDeclinedPauseMyPlay() {
  yield* put(notify(names.userLimitsPaymentDeclinedDuePauseMyPlay, declined));
}

function* wsSetUserLimitsPaymentDeclinedLimit({ data }: ReturnType<typeof setWSUserPaymentDeclinedLimit>) {
  const { name, limit } = data;
  const timePeriod = Object.values(ELimitNames).find((period) => name.startsWith(period)) ?? name;
  // The event doesn't say whether it is the deposit or the spending limit, so compare it with the deposit limit.
  const equalsDepositLimit = (limits?: CasinoLimits | false) =>
    limits && limits.deposit_limit?.interval === timePeriod && limits.deposit_limit.amount === limit;
  const isDepositLimit = equalsDepositLimit(yield* select(getCasinoLimits)) || equalsDepositLimit(yield* loadLimits());
  const limitType = isDepositLimit ? 'deposit' : 'spend';
  yield* put(notify(names.userLimitsPaymentDeclinedDueLimit, { ...declined, settings: { timePeriod, limitType } }));
}

/** Loads the limits, as one may have been set on another device. */
function* loadLimits() {
  try {
    const user = yield* call(getUserInfoPartialLoad, loadLimitsAction);
    return user?.casino_limits;
  } catch (error) {
    logFailure(error);
    return undefined;
  }
}

function* wsSetUserLimitsPaymentDeclinedAdminLimit() {
  const support = yield* select(getSupportEmailSelector);
  yield* put(notify(names.userLimitsPaymentDeclinedDueAdminLimit, { ...declined, settings: { support } }));
}

function* wsSetUserIncreaseSpendLimit() {
  // Stays until closed, since it has a link to the page where the player confirms the higher limit.
  yield* put(notify(names.userLimitsIncreaseSpendLimit, { status: 'warning', delay: Number.POSITIVE_INFINITY }));
}
