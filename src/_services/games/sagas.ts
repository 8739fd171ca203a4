import { call, put, select } from 'typed-redux-saga';
import { getGamesAllPromoSaga } from '@/_services/all-promo/sagas';
import { filtersSaga } from '@/_services/filters/sagas';
import { getInitDataCurrentJsApi } from '@/core/init-data/selectors';
import { getParserValues } from '@/core/media/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { ESystemNotificationNames, sagaSystemNotification } from '@/system/notifications/system';
import { clearGamesForMain, getGamesForMain, setGamesForMain, setGamesForMainStatus } from './actions';
import { parseGamesForMainSliders } from './parsers';
import { getCasinoGamesIdsForMain, getGamesForMainStatus } from './selectors';
import { EGameSections } from './types';

export const gamesSaga = [filtersSaga, watchGames, getGamesAllPromoSaga];

function* watchGames() {
  yield* takeNewest(getGamesForMain, getGamesForMainSliders, { key: ({ section }) => section });
}

function* getGamesForMainSliders({ section }: ReturnType<typeof getGamesForMain>) {
  const API = yield* context('API');

  try {
    yield* put(setGamesForMainStatus(section, ERequestStatus.PENDING));
    const { games_main: path } = yield* select(getInitDataCurrentJsApi);
    const rows = yield* call(() =>
      path ? API.Games.getGamesForMainSlidersRaw(path, section) : API.Games.getGamesForMainSliders(section),
    );
    if (!rows?.casino && !rows?.livedealers) throw new Error('The answer holds no games');
    const parsed = parseGamesForMainSliders(rows, ...(yield* select(getParserValues)));
    // Cleared in the meantime: these rows are of another language or player.
    if ((yield* select(getGamesForMainStatus(section))) !== ERequestStatus.PENDING) return;
    yield* put(setGamesForMain(parsed));
  } catch (error) {
    yield* put(setGamesForMainStatus(section, ERequestStatus.REJECTED));
    const message = `Games for main error ${error instanceof Error ? error.message : error}`;
    yield* put(
      sagaSystemNotification(ESystemNotificationNames.serverMessage500, { status: 'error', settings: { message } }),
    );
  }
}

/** Empties the lobbies' rows when there are some; an open lobby then asks for them anew. */
export function* checkGamesForMainSlider(reload = false) {
  const rows = yield* select(getCasinoGamesIdsForMain);
  if (Object.keys(rows).length === 0) return;

  yield* put(clearGamesForMain());
  if (reload) yield* put(getGamesForMain(EGameSections.CASINO));
}
