import { call, put, retry, select } from 'typed-redux-saga';
import {
  doubtCurrenciesAction,
  doubtSessionAction,
  getUserInfoPartialAction,
  setUserActiveCurrencyAction,
  setUserActiveCurrencyRequestStatusAction,
  setUserCurrenciesAction,
  setUserCurrenciesRequestStatus,
  setUserGameCurrencyAction,
  setUserLogged,
  setUserUpdateData,
} from '@/_services/user/actions';
import type { UserChange, UserRecord } from '@/_services/user/records';
import {
  getLoggedUserCurrency,
  getUserGameCurrencyChosenSelector,
  getUserGameCurrencySelector,
  getUserId,
} from '@/_services/user/selectors';
import { isSameId } from '@/core/http/isSameId';
import type { Api } from '@/core/http/ServerApi';
import { stampRequests } from '@/core/redux/changeLog';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { takeEach, takeInTurn, takeNewest } from '@/core/saga/watchers';
import { playerOfOtherTab } from '@/core/session/actions';
import { notifyOtherTabs } from '@/platform/otherTabs';
import { errorNotice } from '@/system/notifications/system';
import { fromPlayerRecord, requestAndVerify } from '@/system/requests/requestAndVerify';

/** Between two questions that the server has left without an answer. */
const PAUSE = 3000;

export function* currenciesSaga() {
  // One after the other: the answer to an older choice must not outlast that to the newest.
  yield* takeInTurn(setUserCurrenciesAction, setUserCurrenciesSaga, {
    status: setUserCurrenciesRequestStatus,
    onError: errorNotice,
    survivesCurrencyChange: true,
  });
  yield* takeInTurn(setUserActiveCurrencyAction, setUserActiveCurrencySaga, {
    status: setUserActiveCurrencyRequestStatusAction,
    onError: errorNotice,
    survivesCurrencyChange: true,
  });
  yield* takeInTurn(setUserGameCurrencyAction, setUserGameCurrencySaga, {
    // Who opens a game in another currency hears of that change only when it fails.
    status: (status, { changeStatus }) =>
      (changeStatus || status === ERequestStatus.REJECTED) && setUserCurrenciesRequestStatus(status),
    onError: errorNotice,
    survivesCurrencyChange: true,
  });

  yield* takeEach(playerOfOtherTab, followOtherTab);
  yield* takeNewest(doubtCurrenciesAction, learnCurrencies, { survivesCurrencyChange: true });
}

function* setUserCurrenciesSaga({ currencies }: ReturnType<typeof setUserCurrenciesAction>) {
  const isWanted = ({ visible_currencies: visible = [] }: UserRecord) =>
    visible.length === currencies.length && currencies.every((code) => visible.includes(code));
  yield* change((User) => User.setUserCurrencies({ currencies }), isWanted);
}

function* setUserActiveCurrencySaga({ currency }: ReturnType<typeof setUserActiveCurrencyAction>) {
  if (currency === (yield* select(getLoggedUserCurrency))) return;
  yield* change(
    (User) => User.setUserActiveCurrency({ currency }),
    (user) => user.currency === currency,
  );
}

function* setUserGameCurrencySaga({ currency }: ReturnType<typeof setUserGameCurrencyAction>) {
  const isChosen = yield* select(getUserGameCurrencyChosenSelector);
  if (isChosen && currency === (yield* select(getUserGameCurrencySelector))) return;
  yield* change(
    (User) => User.setUserGameCurrency({ currency }),
    (user) => Boolean(user.game_currency_chosen) && user.game_currency === currency,
  );
}

/** Where it isn't known what the server has done, amounts may arrive under the sign of another currency. */
function* change(ask: (User: Api['User']) => Promise<{ user: UserChange }>, isDone: (user: UserRecord) => boolean) {
  // These are asked in turn as loads are, but what a load has brought meanwhile is older than their answer.
  yield* stampRequests(false);
  const { User } = yield* context('API');
  try {
    const answer = yield* requestAndVerify(
      () => ask(User),
      fromPlayerRecord((user) => isDone(user) && { user }),
      { announcesSuccess: true },
    );
    yield* updateUserBalances(answer);
  } catch (error) {
    yield* put(doubtCurrenciesAction());
    throw error;
  }
  yield* tellChange();
}

/** All tabs of a browser show one wallet and the same limits: for whoever has changed them here. */
export function* tellChange() {
  notifyOtherTabs(String(yield* select(getUserId)));
}

function* followOtherTab({ player }: ReturnType<typeof playerOfOtherTab>) {
  if (player === String(yield* select(getUserId))) yield* put(doubtCurrenciesAction());
}

/** Until the player's record comes, amounts may arrive under the sign of another currency: nothing else ends the doubt. */
function* learnCurrencies() {
  const { User } = yield* context('API');
  const { user } = yield* retry(Number.POSITIVE_INFINITY, PAUSE, () => User.getUserInfo());
  yield* put(user ? setUserLogged(user) : doubtSessionAction());
}

/**
 * Whether the player has chosen another currency on another phone, which the app then takes over. For amounts that are
 * sent or come without the name of their currency.
 */
export function* hasOtherCurrency() {
  const { User } = yield* context('API');
  const { user } = yield* call(() => User.getUserInfo());
  if (!user || !isSameId(user._id, yield* select(getUserId))) throw new Error('Someone else is signed in');
  const isOther = Boolean(user.currency) && user.currency !== (yield* select(getLoggedUserCurrency));
  if (isOther) yield* put(setUserLogged(user));
  return isOther;
}

/** Takes over everything that depends on the chosen currencies. */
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
  // They are amounts, too, but not every answer brings them.
  if (!user.casino_limits) yield* put(getUserInfoPartialAction(['casino_limits', 'currency']));
}
