import { call, put, select } from 'typed-redux-saga';
import { setCasinoAllPromo, setLiveDealersAllPromo } from '@/_services/all-promo/actions';
import { requireUser } from '@/_services/auth/parsers';
import { getContestsList } from '@/_services/contests/actions';
import { clearFiltersMenuItems } from '@/_services/filters/actions';
import { getFreeMoneyWidgets } from '@/_services/free-money/actions';
import { getFreeMoneyRequestStatusSelector } from '@/_services/free-money/selectors';
import { getGamesForMain } from '@/_services/games/actions';
import { EGameSections } from '@/_services/games/types';
import { refreshGiftsAction } from '@/_services/gifts/actions';
import { getActiveBonusesAction } from '@/_services/gifts/active-bonuses/actions';
import { getJackpots } from '@/_services/jackpots/actions';
import { getLotteriesList } from '@/_services/lotteries/actions';
import { getPromotionsSportQuest, getPromotionsWidgetsList } from '@/_services/promotions/actions';
import { getSportQuestRequestStatusSelector } from '@/_services/promotions/selectors';
import { getTournamentsList } from '@/_services/tournaments/actions';
import {
  getUserStatusesAction,
  setUserActiveCurrencyAction,
  setUserActiveCurrencyRequestStatusAction,
  setUserCurrenciesAction,
  setUserCurrenciesRequestStatus,
  setUserGameCurrencyAction,
  setUserUpdateData,
} from '@/_services/user/actions';
import {
  getLoggedUserCurrency,
  getUserGameCurrencyChosenSelector,
  getUserGameCurrencySelector,
  getUserId,
} from '@/_services/user/selectors';
import type { UserRecord } from '@/_services/user/types';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { takeInTurn, takeNewest } from '@/core/saga/watchers';
import { playerOfOtherTab } from '@/core/session/actions';
import { tellOtherTabs } from '@/platform/otherTabs';
import { tellError } from '@/system/notifications/system';

export function* currenciesSaga() {
  // One after the other: the answer to an older choice must not outlast that to the newest.
  yield* takeInTurn(setUserCurrenciesAction, setUserCurrenciesSaga, {
    status: setUserCurrenciesRequestStatus,
    tell: tellError,
  });
  yield* takeInTurn(setUserActiveCurrencyAction, setUserActiveCurrencySaga, {
    status: setUserActiveCurrencyRequestStatusAction,
    tell: tellError,
  });
  yield* takeInTurn(setUserGameCurrencyAction, setUserGameCurrencySaga, {
    // Who opens a game in another currency hears of that change only when it fails.
    status: (status, { changeStatus }) =>
      (changeStatus || status === ERequestStatus.REJECTED) && setUserCurrenciesRequestStatus(status),
    tell: tellError,
  });

  yield* takeNewest(playerOfOtherTab, followCurrencies);
}

function* setUserCurrenciesSaga({ currencies }: ReturnType<typeof setUserCurrenciesAction>) {
  const { User } = yield* context('API');
  yield* updateUserBalances(yield* call(() => User.setUserCurrencies({ currencies })));
  yield* tellChange();
}

function* setUserActiveCurrencySaga({ currency }: ReturnType<typeof setUserActiveCurrencyAction>) {
  if (currency === (yield* select(getLoggedUserCurrency))) return;

  const { User } = yield* context('API');
  yield* updateUserBalances(yield* call(() => User.setUserActiveCurrency({ currency })));
  yield* refreshPromotions();
  yield* put(getUserStatusesAction());
  yield* tellChange();
}

function* setUserGameCurrencySaga({ currency }: ReturnType<typeof setUserGameCurrencyAction>) {
  const isChosen = yield* select(getUserGameCurrencyChosenSelector);
  if (isChosen && currency === (yield* select(getUserGameCurrencySelector))) return;

  const { User } = yield* context('API');
  yield* updateUserBalances(yield* call(() => User.setUserGameCurrency({ currency })));
  yield* refreshGames();
  yield* refreshPromotions();
  yield* tellChange();
}

function* tellChange() {
  tellOtherTabs(String(yield* select(getUserId)));
}

/** All tabs of a browser show one wallet: what was chosen in another holds here too. */
function* followCurrencies({ player }: ReturnType<typeof playerOfOtherTab>) {
  if (player !== String(yield* select(getUserId))) return;

  const getCurrencies = function* () {
    return `${yield* select(getLoggedUserCurrency)} ${yield* select(getUserGameCurrencySelector)}`;
  };
  const before = yield* getCurrencies();
  const { User } = yield* context('API');
  yield* updateUserBalances(yield* call(() => User.getUserInfo()));
  if (before === (yield* getCurrencies())) return;

  yield* refreshGames();
  yield* refreshPromotions();
  yield* put(getUserStatusesAction());
}

function* refreshGames() {
  yield* put(getJackpots());
  yield* put(getGamesForMain(EGameSections.CASINO));
  yield* put(clearFiltersMenuItems());
}

/** Takes over everything that depends on the chosen currencies. */
function* updateUserBalances(answer: { user?: UserRecord }) {
  const { user } = requireUser(answer);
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
    }),
  );
}

/** Their amounts come in the player's currencies. */
function* refreshPromotions() {
  // The lobbies ask for theirs by themselves, and show no amount meanwhile.
  yield* put(setCasinoAllPromo({}));
  yield* put(setLiveDealersAllPromo({}));
  yield* put(refreshGiftsAction());
  yield* put(getActiveBonusesAction());
  yield* put(getTournamentsList());
  yield* put(getPromotionsWidgetsList());
  yield* put(getContestsList());
  yield* put(getLotteriesList());
  // The amounts of these are there only once the player has looked at them.
  if ((yield* select(getFreeMoneyRequestStatusSelector)) !== ERequestStatus.INIT) yield* put(getFreeMoneyWidgets());
  if ((yield* select(getSportQuestRequestStatusSelector)) !== ERequestStatus.INIT)
    yield* put(getPromotionsSportQuest());
}
