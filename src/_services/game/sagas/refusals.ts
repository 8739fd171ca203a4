import { call, put, race, select, take } from 'typed-redux-saga';
import { ESEOActionTypes } from '@/_services/game/seo/actions';
import { getSEOGameDataRequestStatusSelector, getSEOGameDataSelectorById } from '@/_services/game/seo/selectors';
import { GAME_KEYS } from '@/_services/games/play';
import { getUserGameCurrencySelector, getUserIsLogged } from '@/_services/user/selectors';
import {
  getInitDataLangSettingsSelector,
  getInitDataLanguageSelector,
  getInitDataRootLanguageSelector,
  getIsMaltaSelector,
  getIsMobileSelector,
  getIsMultiCurrencyEnabledSelector,
} from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go } from '@/core/routing/history';
import { leaveGame } from '@/core/routing/lastLocation';
import { getRedirectNotLoggedUserParams } from '@/core/routing/RedirectNotLoggedUser';
import { context } from '@/core/saga/context';
import { sleep } from '@/core/saga/sleep';
import { ESystemNotificationNames, sagaSystemNotification } from '@/system/notifications/system';
import { type getGameDataByGameSlug, setGameAllowedCurrenciesAction } from '../actions';
import {
  NotAllowedPlayDemoException,
  NotAllowedWithBonusException,
  NotAllowedWithFreespinsException,
  NotAllowedWithGameCurrencyException,
} from '../exceptions';
import { EPlayGamesModalNames, sagaPlayGamesModal } from '../modals';
import {
  EPlayGamesNotificationNames as names,
  sagaPlayGamesNotification,
  sagaPlayGamesNotificationClose,
} from '../notifications';

const SEO_TIME = 2000;

export const notWithBonus = sagaPlayGamesNotification(names.gameNotPlayableWithBonusAlert, {
  status: 'error',
  delay: 10_000,
  showOnAllPages: true,
});

/** Where each way of saying no leaves the player, and what they hear of it. */
export function* explainRefusal(error: unknown, { slug }: ReturnType<typeof getGameDataByGameSlug>) {
  const { instance: history } = yield* context('history');
  // The player has left before the answer came, and stays where they are now.
  if (!/\/game(-iframe)?\//.test(history.location.pathname)) return;
  if (error instanceof NotAllowedWithBonusException) {
    yield* closeGame(slug);
    yield* put(notWithBonus);
  } else if (error instanceof NotAllowedWithFreespinsException) {
    leaveGame();
    yield* put(notWithBonus);
  } else if (error instanceof NotAllowedWithGameCurrencyException && !(yield* select(getIsMaltaSelector))) {
    yield* offerCurrencies(error.getCurrencies());
  } else if (error instanceof NotAllowedPlayDemoException) {
    yield* leaveDemo(slug);
  } else {
    return sagaSystemNotification(ESystemNotificationNames.serverMessage500, {
      status: 'error',
      settings: { message: 'Bad gameData' },
    });
  }
}

/** Other games on screen go on. */
function* closeGame(slug: string) {
  const { instance: history } = yield* context('history');
  const { pathname, search } = history.location;
  const query = new URLSearchParams(search);
  const hasOthers = GAME_KEYS.some((key) => query.get(key) && query.get(key) !== slug);
  if ((yield* select(getIsMobileSelector)) || !hasOthers) {
    go('/', { replace: true });
    return;
  }
  for (const key of GAME_KEYS) if (query.get(key) === slug) query.delete(key);
  history.replace({ pathname, search: `?${query}` });
}

function* offerCurrencies(currencies?: string[]) {
  if (!(yield* select(getIsMultiCurrencyEnabledSelector))) {
    yield* put(sagaPlayGamesNotification(names.gameNotPlayable, { status: 'warning' }));
    return;
  }
  const gameCurrency = (yield* select(getUserGameCurrencySelector)) ?? '';
  yield* put(setGameAllowedCurrenciesAction(currencies));
  yield* put(sagaPlayGamesNotificationClose(names.gameNotPlayableWithGameCurrencyAlert));
  yield* put(
    sagaPlayGamesNotification(names.gameNotPlayableWithGameCurrencyAlert, {
      status: 'warning',
      settings: { gameCurrency },
    }),
  );
  yield* put(
    sagaPlayGamesModal(EPlayGamesModalNames.gameCurrencySelector, { blockSaveOnSameCurrency: true, hideClose: true }),
  );
}

/** A player goes on with the real game; a visitor has to sign in for it, unless the game has a page that tells of it. */
function* leaveDemo(slug: string) {
  const { instance: history } = yield* context('history');
  const withoutDemo = () => {
    const query = new URLSearchParams(history.location.search);
    query.delete('demo');
    return `?${query}`;
  };
  if (yield* select(getUserIsLogged)) {
    history.replace({ pathname: history.location.pathname, search: withoutDemo() });
    return;
  }
  if ((yield* select(getSEOGameDataRequestStatusSelector)) === ERequestStatus.PENDING) {
    const { SET_GAME_SEO_DATA, SET_GAME_SEO_DATA_REQUEST_STATUS, RESET_GAME_SEO_DATA_REQUEST_STATUS } = ESEOActionTypes;
    yield* race({
      told: take([SET_GAME_SEO_DATA, SET_GAME_SEO_DATA_REQUEST_STATUS, RESET_GAME_SEO_DATA_REQUEST_STATUS]),
      late: call(sleep, SEO_TIME),
    });
  }
  if (yield* select(getSEOGameDataSelectorById(slug))) return;

  const lang = yield* select(getInitDataLanguageSelector);
  const rootLang = yield* select(getInitDataRootLanguageSelector);
  const langSettings = yield* select(getInitDataLangSettingsSelector);
  const { pathname, nextPathName } = yield* call(() =>
    getRedirectNotLoggedUserParams(lang, rootLang, langSettings, history.location),
  );
  // Back from there leads to where the player came from, not into the game that has just been refused.
  go(pathname, { replace: true, state: { nextPathName: nextPathName.split('?')[0] + withoutDemo() } });
}
