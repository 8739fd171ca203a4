import { call, put, race, select, take } from 'typed-redux-saga';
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
import { returnFromGame } from '@/core/routing/gameExit';
import { go } from '@/core/routing/history';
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
import { ESEOActionTypes } from '../seo/actions';
import { getSEOGameDataRequestStatusSelector, getSEOGameDataSelectorById } from '../seo/selectors';

/** Maximum time to wait for the game's info page, in ms. */
const SEO_TIMEOUT = 2000;

export const bonusNotice = sagaPlayGamesNotification(names.gameNotPlayableWithBonusAlert, {
  status: 'error',
  delay: 10_000,
  showOnAllPages: true,
  // Shown before all other notices, since it explains why the game closes.
  isUrgent: true,
});

/** Handles known errors at a game's start. For any other error, returns the notice to show. */
export function* handleGameError(error: unknown, { slug }: ReturnType<typeof getGameDataByGameSlug>) {
  const { instance: history } = yield* context('history');
  // The player may have left the game's page meanwhile.
  if (!/\/game(-iframe)?\//.test(history.location.pathname)) return;
  // Under the Malta regulation, players can't choose another game currency.
  const isMalta = yield* select(getIsMaltaSelector);
  if (error instanceof NotAllowedWithBonusException) {
    yield* removeFromScreen(slug);
    yield* put(bonusNotice);
  } else if (error instanceof NotAllowedWithFreespinsException) {
    // The free spins have to be used first, so the other games on the screen close too.
    returnFromGame();
    yield* put(bonusNotice);
  } else if (error instanceof NotAllowedWithGameCurrencyException && !isMalta) {
    yield* showCurrencySelector(error.getCurrencies());
  } else if (error instanceof NotAllowedPlayDemoException) {
    yield* handleMissingDemo(slug);
  } else {
    return sagaSystemNotification(ESystemNotificationNames.serverMessage500, {
      status: 'error',
      settings: { message: 'Bad gameData' },
    });
  }
}

function* removeFromScreen(slug: string) {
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

function* showCurrencySelector(currencies?: string[]) {
  const canChange = (yield* select(getUserIsLogged)) && (yield* select(getIsMultiCurrencyEnabledSelector));
  if (!canChange) {
    yield* put(sagaPlayGamesNotification(names.gameNotPlayable, { status: 'warning' }));
    return;
  }
  const gameCurrency = (yield* select(getUserGameCurrencySelector)) ?? '';
  yield* put(setGameAllowedCurrenciesAction(currencies));
  // Closes the notice of an earlier attempt, which may name another currency.
  yield* put(sagaPlayGamesNotificationClose(names.gameNotPlayableWithGameCurrencyAlert));
  yield* put(
    sagaPlayGamesNotification(names.gameNotPlayableWithGameCurrencyAlert, {
      status: 'warning',
      settings: { gameCurrency },
    }),
  );
  yield* put(
    sagaPlayGamesModal(EPlayGamesModalNames.gameCurrencySelector, {
      blockSaveOnSameCurrency: true,
      // Without a list of accepted currencies, every choice may fail, so the modal can be closed.
      hideClose: Boolean(currencies?.length),
    }),
  );
}

/** Switches players to the real game. Visitors stay on the info page, or go to sign-in or registration. */
function* handleMissingDemo(slug: string) {
  const { instance: history } = yield* context('history');
  const getSearchWithoutDemo = () => {
    const query = new URLSearchParams(history.location.search);
    query.delete('demo');
    return `?${query}`;
  };
  if (yield* select(getUserIsLogged)) {
    // Otherwise players could take the real game for the demo.
    yield* put(sagaPlayGamesNotification(names.realGameStarted, { status: 'warning' }));
    history.replace({ pathname: history.location.pathname, search: getSearchWithoutDemo() });
    return;
  }
  if ((yield* select(getSEOGameDataRequestStatusSelector)) === ERequestStatus.PENDING) {
    const { SET_GAME_SEO_DATA, SET_GAME_SEO_DATA_REQUEST_STATUS, RESET_GAME_SEO_DATA_REQUEST_STATUS } = ESEOActionTypes;
    yield* race({
      loaded: take([SET_GAME_SEO_DATA, SET_GAME_SEO_DATA_REQUEST_STATUS, RESET_GAME_SEO_DATA_REQUEST_STATUS]),
      timeout: call(sleep, SEO_TIMEOUT),
    });
  }
  const hasInfoPage = Boolean(yield* select(getSEOGameDataSelectorById(slug)));
  if (hasInfoPage && history.location.pathname.includes('/game/')) return;

  const lang = yield* select(getInitDataLanguageSelector);
  const rootLang = yield* select(getInitDataRootLanguageSelector);
  const langSettings = yield* select(getInitDataLangSettingsSelector);
  const { pathname, nextPathName } = yield* call(() =>
    getRedirectNotLoggedUserParams(lang, rootLang, langSettings, history.location),
  );
  // `replace`, so that the back button doesn't return to the game that failed.
  go(pathname, { replace: true, state: { nextPathName: nextPathName.split('?')[0] + getSearchWithoutDemo() } });
}
