import type { Action } from '@reduxjs/toolkit';
import { call, put, race, select, take } from 'typed-redux-saga';
import { isSportOperator } from '@/_services/games/parsers';
import { GAME_KEYS, type PlayableGame, type playGame } from '@/_services/games/play';
import { setUserGameCurrencyAction, setUserUpdateData } from '@/_services/user/actions';
import { getLoggedUserCurrency, getUserGameCurrencySelector, getUserIsLogged } from '@/_services/user/selectors';
import {
  getInitDataFinanceServiceSelector,
  getInitDataSportServiceSelector,
  getIsMobileSelector,
} from '@/core/init-data/selectors';
import { go } from '@/core/routing/history';
import { getLocationHistoryUrl } from '@/core/routing/lastLocation';
import { context } from '@/core/saga/context';
import { sleep } from '@/core/saga/sleep';
import { decodeValue } from '@/platform/decodeValue';

/** Maximum time to wait for the change of the game currency, in ms. */
const CURRENCY_TIMEOUT = 2000;

export function* playGameSaga({ game }: ReturnType<typeof playGame>) {
  const { gid, operator, is_iframe_allowed, game_currency } = game;
  const isLogged = yield* select(getUserIsLogged);
  if (isLogged) yield* switchGameCurrency(game);

  if (isSportOperator(operator)) return go((yield* select(getInitDataSportServiceSelector))?.url ?? '/');
  // This operator provides the trading section.
  if (operator === 'kx') return go((yield* select(getInitDataFinanceServiceSelector))?.url ?? '/');

  // Visitors see the info page first, where they can sign in or start a demo.
  const isPlayerOnPhone = isLogged && Boolean(yield* select(getIsMobileSelector));
  const opensBrowser = isPlayerOnPhone && is_iframe_allowed === false;
  if (!opensBrowser) return yield* navigateToGame(game, { skipsInfoPage: isPlayerOnPhone });

  const { Game } = yield* context('API');
  const chosenCurrency = yield* select(getLoggedUserCurrency);
  const gameCurrency = game_currency || (yield* select(getUserGameCurrencySelector));
  const returnUrl = yield* call(getLocationHistoryUrl);
  yield* call(() => Game.startInBrowser(gid, returnUrl, { chosenCurrency, gameCurrency }));
}

/** Changes the player's game currency to the gift's, if the game was opened from a gift. */
function* switchGameCurrency({ game_currency }: PlayableGame) {
  if (!game_currency || game_currency === (yield* select(getUserGameCurrencySelector))) return;
  // `false`: no screen shows this change as pending.
  yield* put(setUserGameCurrencyAction(game_currency, false));
  const isSwitched = (action: Action) =>
    setUserUpdateData.match(action) && action.fields.game_currency === game_currency;
  yield* race({ switched: take(isSwitched), timeout: call(sleep, CURRENCY_TIMEOUT) });
}

function* navigateToGame({ gid, demo }: PlayableGame, { skipsInfoPage }: { skipsInfoPage: boolean }) {
  const { instance: history } = yield* context('history');
  const { pathname, search } = history.location;
  const query = new URLSearchParams(search);
  const isAt = (page: string) =>
    decodeValue(pathname)
      .replace(/\/$/, '')
      .endsWith(page + gid);

  if (GAME_KEYS.some((key) => query.get(key) === gid)) {
    // Restarts the open game as the real one, because gifts and achievements don't count in a demo.
    query.delete('demo');
    history.replace({ pathname, search: `?${query}` }, { needRefresh: gid });
  } else if (isAt('/game-iframe/')) {
    query.set('gId0', gid);
    history.replace({ pathname, search: `?${query}` });
  } else {
    // `/game/` is the info page, and `/game-iframe/` the game itself.
    const page = skipsInfoPage || isAt('/game/') ? '/game-iframe/' : '/game/';
    go(page + encodeURIComponent(gid), { state: { isDemo: demo } });
  }
}
