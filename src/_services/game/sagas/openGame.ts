import { call, put, race, select, take } from 'typed-redux-saga';
import { isSportOperator } from '@/_services/games/parsers';
import type { PlayableGame, playGame } from '@/_services/games/play';
import { GAME_KEYS } from '@/_services/games/play';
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

/** The longest that a game waits for its currency. */
const CURRENCY_TIME = 2000;

/** Leads to a game, or to the section that the game stands for. What the server thinks of it shows when it starts. */
export function* playGameSaga({ game }: ReturnType<typeof playGame>) {
  const { gid, operator, is_iframe_allowed, game_currency } = game;
  const isLogged = yield* select(getUserIsLogged);
  const gameCurrency = game_currency || (yield* select(getUserGameCurrencySelector));
  if (isLogged) yield* switchCurrency(game);

  if (isSportOperator(operator)) return go((yield* select(getInitDataSportServiceSelector))?.url ?? '/');
  if (operator === 'kx') return go((yield* select(getInitDataFinanceServiceSelector))?.url ?? '/');

  const playsHere = isLogged && (yield* select(getIsMobileSelector));
  if (!playsHere || is_iframe_allowed !== false) return yield* showGame(game, Boolean(playsHere));

  const { Game } = yield* context('API');
  const chosenCurrency = yield* select(getLoggedUserCurrency);
  const returnUrl = yield* call(getLocationHistoryUrl);
  yield* call(() => Game.startInBrowser(gid, returnUrl, { chosenCurrency, gameCurrency }));
}

/** An offer can count in another currency than the player's games do. */
function* switchCurrency({ game_currency }: PlayableGame) {
  if (!game_currency || game_currency === (yield* select(getUserGameCurrencySelector))) return;
  yield* put(setUserGameCurrencyAction(game_currency, false));
  yield* race({ switched: take(setUserUpdateData), late: call(sleep, CURRENCY_TIME) });
}

function* showGame({ gid, demo }: PlayableGame, playsHere: boolean) {
  const { instance: history } = yield* context('history');
  const { pathname, search } = history.location;
  const query = new URLSearchParams(search);
  const isAt = (page: string) =>
    decodeValue(pathname)
      .replace(/\/$/, '')
      .endsWith(page + gid);

  if (GAME_KEYS.some((key) => query.get(key) === gid)) {
    history.replace({ pathname, search }, { needRefresh: gid });
  } else if (isAt('/game-iframe/')) {
    query.set('gId0', gid);
    history.replace({ pathname, search: `?${query}` });
  } else {
    // Who is at the page about the game has come by it.
    const page = playsHere || isAt('/game/') ? '/game-iframe/' : '/game/';
    go(page + encodeURIComponent(gid), { state: { isDemo: demo } });
  }
}
