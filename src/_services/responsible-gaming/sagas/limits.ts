import { call, put, select } from 'typed-redux-saga';
import { getUserInfoPartialAction } from '@/_services/user/actions';
import { updateUserLimitsAction } from '@/_services/user/limits';
import type { AmountLimit, CasinoLimits, UserRecord } from '@/_services/user/records';
import { getUserInfoPartialLoad } from '@/_services/user/sagas/account';
import { reloadInOtherTabs, syncCurrency } from '@/_services/user/sagas/currencies';
import { getCasinoLimits, getLoggedUserCurrency, getUserIsLogged } from '@/_services/user/selectors';
import { parseServerDate } from '@/core/date/serverDate';
import { getErrorText, ServerErrorException } from '@/core/http/exceptions';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { withStatus } from '@/core/saga/withStatus';
import { userAuthLogout } from '@/core/session/actions';
import { createErrorHandler } from '@/system/requests/createErrorHandler';
import { fromPlayerRecord, requestAndVerify } from '@/system/requests/requestAndVerify';
import {
  getUserNetDepositAction,
  removeUserPendingLimitAction,
  setUserLimitsAction,
  setUserLimitsRequestStatusAction,
  setUserLimitTakeBreakAction,
  setUserNetDepositAction,
  setUserNetDepositErrorAction,
} from '../actions';
import { convertToLocalTimeInMs } from '../dates';
import { ProfileLimitsException, ProfileNetDepositException } from '../exceptions';
import {
  EResponsibleGamingNotificationNames as names,
  sagaResponsibleGamingNotification as notify,
} from '../notifications';
import type { LimitData } from '../types';

const MINUTES_PER_DAY = 24 * 60;

const CURRENCY_CHANGED_ERROR =
  'Your currency was changed on another device, so the limit has not been saved. Please enter the amount again.';

/** Limits that close the account until the date that they contain. */
const accountClosingKeys = ['taking_break_until', 'self_excluded_until'] as const;

export function* getProfileLimitsSaga() {
  yield* takeEach(setUserLimitsAction, changeLimits, { onError: showLimitError });
  yield* takeEach(removeUserPendingLimitAction, whenSignedIn(removeUserPendingLimit), { onError: showLimitError });
  yield* takeEach(setUserLimitTakeBreakAction, setUserLimitTakeBreak, { onError: showLimitError });
  yield* takeNewest(getUserNetDepositAction, getUserNetDeposit, { onError: showNetDepositError });
}

const showLimitError = createErrorHandler([
  [
    ProfileLimitsException,
    (error: ProfileLimitsException) =>
      notify(names.userUpdateLimitError, { status: 'error', settings: { error: getErrorText(error) } }),
  ],
]);

const whenSignedIn = <Action>(change: (action: Action) => Generator) =>
  function* (action: Action) {
    if (!(yield* select(getUserIsLogged))) return;
    yield* withStatus(setUserLimitsRequestStatusAction, () => change(action));
  };

function* setUserLimits({ limitData }: ReturnType<typeof setUserLimitsAction>) {
  const { ProfileLimits } = yield* context('API');
  // Undefined for limits that aren't about money.
  const { amount } = Object(limitData.value) as Partial<AmountLimit>;
  // The server reads the amount in the player's current currency. After a change, 400 euros would become 400 bitcoins.
  const hasCurrencyChanged = Boolean(amount) && (yield* syncCurrency());
  // A raised limit that is confirmed was not entered by the player: the page confirms it again in the new currency.
  if (hasCurrencyChanged && !limitData.confirmed) throw new ServerErrorException(CURRENCY_CHANGED_ERROR);
  // Another device may have changed the pending limit.
  if (limitData.confirmed && !(yield* isStillPending(limitData))) return;
  const before = yield* select(getCasinoLimits);
  const currency = yield* select(getLoggedUserCurrency);
  // If the response is lost, the player's record shows what became of the change.
  const { casino_limits: limits, is_pending_limit } = yield* requestAndVerify(
    () => ProfileLimits.updateCasinoLimits(limitData),
    fromPlayerRecord((user) => findLimitOutcome(limitData, before || {}, user)),
  );

  const isClosed = accountClosingKeys.some((key) => {
    // The response may lack the limits, so the requested change counts, too.
    const isJustSet = key === limitData.key && !is_pending_limit;
    const until = limits?.[key];
    return isJustSet || (until && parseServerDate(until).valueOf() > Date.now());
  });
  if (isClosed) {
    yield* put(userAuthLogout());
    return;
  }
  yield* storeLimits(limits, currency);
  // A pending limit needs no notice: the page shows it with a countdown, unless the phone's clock is far ahead.
  const hasCountdown = !(convertToLocalTimeInMs(getPendingLimit(limitData.key, limits)?.due_date) < Date.now());
  if (is_pending_limit && (hasCountdown || limitData.confirmed)) return;
  const savedNotice = limitData.confirmed ? names.userConfirmLimitSuccess : names.userUpdateLimitSuccess;
  yield* put(notify(amount === 0 ? names.userRemoveLimitSuccess : savedNotice, { status: 'success' }));
}

const changeLimits = whenSignedIn(setUserLimits);

function* isStillPending({ key, value }: LimitData) {
  const user = yield* call(getUserInfoPartialLoad, getUserInfoPartialAction(['casino_limits', 'currency']));
  return toComparable(getPendingLimit(key, user?.casino_limits)?.value) === toComparable(value);
}

/** Returns what the lost response would have contained, false if nothing was changed, undefined if that is unknown. */
function findLimitOutcome({ key, value, confirmed }: LimitData, before: CasinoLimits, { casino_limits }: UserRecord) {
  const limits = casino_limits ?? {};
  const [current, pending] = getComparableLimits(key, limits);
  const isUnchanged = getComparableLimits(key, before).join() === [current, pending].join();
  const requested = toComparable(value);
  // `pending` is also empty if the pending change removes the limit.
  const hasPendingLimit = Boolean(getPendingLimit(key, limits));
  // Saving the current limit again cancels a pending one. If the pending one remains, nothing was saved.
  const isPendingKept = isUnchanged && hasPendingLimit;
  if (current === requested && !isPendingKept) return { casino_limits: limits };
  // After a successful confirmation, the limit is no longer pending.
  if (hasPendingLimit && pending === requested && !confirmed) return { casino_limits: limits, is_pending_limit: true };
  return isUnchanged ? false : undefined;
}

const getComparableLimits = (key: string, limits: CasinoLimits) =>
  [limits[key as keyof CasinoLimits], getPendingLimit(key, limits)?.value].map(toComparable);

type PendingLimits = NonNullable<CasinoLimits['pending']>;

const getPendingLimit = (key: string, limits?: CasinoLimits) => limits?.pending?.[key as keyof PendingLimits];

/** Returns a text for comparing limits. It is empty for each way in which the server says "no limit". */
function toComparable(limit: unknown) {
  // Money limits have an amount and an interval. Other limits are plain values.
  const { amount = limit, interval } = Object(limit);
  return amount ? `${amount} ${interval ?? ''}` : '';
}

/** `currency` is the player's at the time of the request. The amounts of the limits are in it. */
function* storeLimits(limits: CasinoLimits | undefined, currency: string | undefined) {
  const isStored = limits && currency === (yield* select(getLoggedUserCurrency));
  if (isStored) yield* put(updateUserLimitsAction(limits));
  // The currency may also have changed on another device.
  yield* put(getUserInfoPartialAction(isStored ? ['currency'] : ['casino_limits', 'currency']));
  yield* reloadInOtherTabs();
}

function* removeUserPendingLimit({ key }: ReturnType<typeof removeUserPendingLimitAction>) {
  const { ProfileLimits } = yield* context('API');
  const currency = yield* select(getLoggedUserCurrency);
  const { casino_limits: limits } = yield* requestAndVerify(
    () => ProfileLimits.removeCasinoLimits(key),
    fromPlayerRecord(({ casino_limits }) => !getPendingLimit(key, casino_limits) && { casino_limits }),
  );
  yield* storeLimits(limits, currency);
  yield* put(notify(names.userRemoveLimitSuccess, { status: 'success' }));
}

function* setUserLimitTakeBreak({ minutes, regulation }: ReturnType<typeof setUserLimitTakeBreakAction>) {
  const maxDays = regulation === EInitDataRegulation.ONTARIO ? 90 : 6 * 7;
  if (minutes > maxDays * MINUTES_PER_DAY) {
    yield* put(notify(names.userLimitTakeBreakMaxWeeks, { status: 'error', settings: { regulation } }));
    return;
  }
  yield* call(changeLimits, setUserLimitsAction({ key: 'taking_break_until', value: minutes }));
}

function* getUserNetDeposit({ period }: ReturnType<typeof getUserNetDepositAction>) {
  const { ProfileLimits } = yield* context('API');
  const amount = yield* call(() => ProfileLimits.getNetDeposit(period));
  // The amount is in the player's current currency, so the stored currency has to be the same.
  yield* syncCurrency();
  yield* put(setUserNetDepositAction(amount));
}

function* showNetDepositError(error: unknown) {
  const text = getErrorText(error);
  yield* put(setUserNetDepositErrorAction(text));
  const notice = notify(names.userNetDepositError, { status: 'error', settings: { error: text } });
  return yield* createErrorHandler([[ProfileNetDepositException, notice]])(error);
}
