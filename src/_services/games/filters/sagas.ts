import { call, put, select, take } from 'typed-redux-saga';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { logFailure } from '@/core/log';
import { getMediaSettings } from '@/core/media/selectors';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import { setGamesBySearch } from '../actions';
import { parseGamesSearch } from '../parsers';
import {
  applyMobileDraftAction,
  clearMobileDraftAction,
  getFiltersMenuItems,
  getMobileDraftAction,
  setFiltersMenuItems,
  setFiltersMenuStatus,
  setMobileDraftCountAction,
} from './actions';
import { parseFilters } from './parsers';

export function* filtersSaga() {
  yield* takeNewest(getFiltersMenuItems, loadMenuItems, {
    key: ({ section, category }) => `${section}/${category}`,
    storeStatus: (status, menu) => setFiltersMenuStatus(menu, status),
  });
  yield* takeNewest(getMobileDraftAction, getMobileDraftSaga, {
    onError: handleDraftError,
    until: [clearMobileDraftAction],
  });
}

function* loadMenuItems({ section, category, filters }: ReturnType<typeof getFiltersMenuItems>) {
  const { Filters } = yield* context('API');
  const gameCurrency = yield* select(getUserGameCurrencySelector);
  const menuItems = yield* call(() => Filters.getFilters({ section, category, filters, gameCurrency }));
  yield* put(setFiltersMenuItems({ section, category, menuItems }));
}

function* handleDraftError(error: unknown) {
  logFailure(error);
  yield* put(errorNotice(error));
  // Must be last: it also cancels this saga (`until`).
  yield* put(clearMobileDraftAction());
}

/** Counts the games that match the draft: the filters selected in the menu but not applied yet. */
function* getMobileDraftSaga({ params }: ReturnType<typeof getMobileDraftAction>) {
  const { GamesSearch } = yield* context('API');
  const game_currency = yield* select(getUserGameCurrencySelector);
  const { games, count, filters } = yield* call(() => GamesSearch.getGamesBySearch({ ...params, game_currency }));
  yield* put(setMobileDraftCountAction(count));

  const { section, category, searchGroupName } = params;
  if (filters?.length) yield* put(setFiltersMenuItems({ section, category, menuItems: parseFilters(filters) }));

  // The games are stored only after this action.
  yield* take(applyMobileDraftAction);
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  const found = parseGamesSearch(games, mediaUrl, layoutVersion, sportUrl);
  yield* put(setGamesBySearch(found, count, searchGroupName, section));
}
