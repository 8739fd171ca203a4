import { call, put, retry, select } from 'typed-redux-saga';
import { isSameId } from '@/core/http/readers';
import type { Api } from '@/core/http/ServerApi';
import { markRequests } from '@/core/redux/patchLog';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { takeInTurn, takeNewest } from '@/core/saga/watchers';
import { notifyOtherTabs } from '@/platform/otherTabs';
import { errorNotice } from '@/system/notifications/system';
import { fromPlayerRecord, requestAndVerify } from '@/system/requests/requestAndVerify';
import {
  getUserInfoPartialAction,
  reloadUserInfoAction,
  setUserActiveCurrencyAction,
  setUserActiveCurrencyRequestStatusAction,
  setUserCurrenciesAction,
  setUserCurrenciesRequestStatus,
  setUserGameCurrencyAction,
  setUserLogged,
  setUserUpdateData,
  verifySessionAction,
} from '../actions';
import type { UserChange, UserRecord } from '../records';
import {
  getLoggedUserCurrency,
  getUserGameCurrencyChosenSelector,
  getUserGameCurrencySelector,
  getUserId,
} from '../selectors';

/** In ms. */
const RETRY_DELAY = 3000;

export function* currenciesSaga() {
  // In turn, so that the response to an older choice can't overwrite the newest one.
  yield* takeInTurn(setUserCurrenciesAction, setUserCurrenciesSaga, {
    storeStatus: setUserCurrenciesRequestStatus,
    onError: errorNotice,
    survivesCurrencyChange: true,
  });
  yield* takeInTurn(setUserActiveCurrencyAction, setUserActiveCurrencySaga, {
    storeStatus: setUserActiveCurrencyRequestStatusAction,
    onError: errorNotice,
    survivesCurrencyChange: true,
  });
  yield* takeInTurn(setUserGameCurrencyAction, setUserGameCurrencySaga, {
    // `changeStatus` is false if a game is opened in another currency. Screens then ignore the change unless it fails.
    storeStatus: (status, { changeStatus }) =>
      (changeStatus || status === ERequestStatus.REJECTED) && setUserCurrenciesRequestStatus(status),
    onError: errorNotice,
    survivesCurrencyChange: true,
  });

  yield* takeNewest(reloadUserInfoAction, reloadUserInfo, { survivesCurrencyChange: true });
}

function* setUserCurrenciesSaga({ currencies }: ReturnType<typeof setUserCurrenciesAction>) {
  const hasCurrencies = ({ visible_currencies: visible = [] }: UserRecord) =>
    visible.length === currencies.length && currencies.every((code) => visible.includes(code));
  yield* changeCurrency((User) => User.setUserCurrencies({ currencies }), hasCurrencies);
}

function* setUserActiveCurrencySaga({ currency }: ReturnType<typeof setUserActiveCurrencyAction>) {
  if (currency === (yield* select(getLoggedUserCurrency))) return;
  yield* changeCurrency(
    (User) => User.setUserActiveCurrency({ currency }),
    (user) => user.currency === currency,
  );
}

function* setUserGameCurrencySaga({ currency }: ReturnType<typeof setUserGameCurrencyAction>) {
  const isChosen = yield* select(getUserGameCurrencyChosenSelector);
  if (isChosen && currency === (yield* select(getUserGameCurrencySelector))) return;
  yield* changeCurrency(
    (User) => User.setUserGameCurrency({ currency }),
    (user) => Boolean(user.game_currency_chosen) && user.game_currency === currency,
  );
}

function* changeCurrency(
  request: (User: Api['User']) => Promise<{ user: UserChange }>,
  isDone: (user: UserRecord) => boolean,
) {
  // `takeInTurn` marks requests as loads, but this is a change: data loaded meanwhile must not overwrite the currency.
  yield* markRequests({ isLoad: false });
  const { User } = yield* context('API');
  try {
    const response = yield* requestAndVerify(
      () => request(User),
      fromPlayerRecord((user) => isDone(user) && { user }),
      { showsLateSuccess: true },
    );
    yield* updateUserBalances(response);
  } catch (error) {
    // The server may have made the change despite the error.
    yield* put(reloadUserInfoAction());
    throw error;
  }
  yield* reloadInOtherTabs();
}

export function* reloadInOtherTabs() {
  notifyOtherTabs(String(yield* select(getUserId)));
}

/** Retries until it works: until then amounts could show the wrong currency. */
function* reloadUserInfo() {
  const { User } = yield* context('API');
  const { user } = yield* retry(Number.POSITIVE_INFINITY, RETRY_DELAY, () => User.getUserInfo());
  yield* put(user ? setUserLogged(user) : verifySessionAction());
}

/**
 * Stores the player's record from the response to a change. If its currency is another one, the player may have changed
 * the wallet since: then the record is reloaded.
 */
export function* storeChangedUser(user: UserRecord) {
  if (user.currency === (yield* select(getLoggedUserCurrency))) yield* put(setUserLogged(user));
  else yield* call(reloadUserInfo);
}

/** Call this before using amounts that don't name their currency. Returns whether the currency has changed. */
export function* syncCurrency() {
  const { User } = yield* context('API');
  const { user } = yield* call(() => User.getUserInfo());
  if (!user || !isSameId(user._id, yield* select(getUserId))) throw new Error('Someone else is signed in');
  const hasChanged = Boolean(user.currency) && user.currency !== (yield* select(getLoggedUserCurrency));
  if (hasChanged) yield* put(setUserLogged(user));
  return hasChanged;
}

function* updateUserBalances({ user }: { user: UserChange }) {
  yield* put(
    setUserUpdateData({
      currency: user.currency,
      currencies: user.currencies,
      current_bonus_amount: user.current_bonus_amount,
      balance: user.balance,
      bonusbalance: user.bonusbalance,
      holdbalance: user.holdbalance,
      game_currency: user.game_currency,
      game_currency_chosen: user.game_currency_chosen,
      visible_currencies: user.visible_currencies,
      bet_cashback: user.bet_cashback,
      cashback_amount: user.cashback_amount,
      ...(user.casino_limits && { casino_limits: user.casino_limits }),
    }),
  );
  // The limits are amounts too, but not every response contains them.
  if (!user.casino_limits) yield* put(getUserInfoPartialAction(['casino_limits', 'currency']));
}
