import { all, call, cancelled, put, select } from 'typed-redux-saga';
import { logInfo } from '@/core/log';
import { getParserValues } from '@/core/media/selectors';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import {
  parseCasinoGameForSection,
  parseCasinoGamesContribution,
  parseLiveDealerGamesContribution,
  parseLiveDealersForSection,
} from '../parsers';
import { EGameSections } from '../types';
import {
  clearContributions,
  getContributionSearch,
  getContributionsAction,
  removeContributionSearch,
  setContributionCasinoAction,
  setContributionCasinoSearch,
  setContributionLiveDealersAction,
  setContributionLivedealersSearch,
  setContributionSearchStatus,
  setContributionsStatus,
  setNextPageStatus,
  updateContributionSearch,
  updateContributionsAction,
} from './actions';
import { getCasinoSearchGames, getContributionSearchWord, getLivedealersSearchGames } from './selectors';
import type { FoundContributions } from './types';

const { CASINO, LIVEDEALERS } = EGameSections;
const FIRST_CASINO_PAGE = 70;
const PAGE = 60;

export function* contributionSaga() {
  const until = [clearContributions];
  yield* takeNewest(getContributionsAction, getContributionSaga, {
    status: setContributionsStatus,
    onError: errorNotice,
    until,
  });
  yield* takeNewest(updateContributionsAction, loadNextPage, {
    key: ({ section }) => section,
    status: (status, { section }) => setNextPageStatus(section, status),
    onError: errorNotice,
    until,
  });
  yield* takeNewest(getContributionSearch, search, {
    status: setContributionSearchStatus,
    onError: errorNotice,
    until,
  });
  yield* takeNewest(updateContributionSearch, loadMoreFound, {
    key: ({ section }) => section,
    status: (status, { section }) => setNextPageStatus(section, status),
    onError: errorNotice,
    until: [...until, getContributionSearch],
  });
}

function* getContributionSaga() {
  const actions = yield* all([loadCasino('all', FIRST_CASINO_PAGE, 0), loadLiveDealers(0)]);
  for (const action of actions) yield* put(action);
}

function* loadNextPage({ section, category, offset }: ReturnType<typeof updateContributionsAction>) {
  yield* put(yield* section === CASINO ? loadCasino(category, PAGE, offset) : loadLiveDealers(offset));
}

function* loadCasino(category: string, limit: number, offset: number) {
  const { Games } = yield* context('API');
  const request = { section: CASINO, category: [category], limit, offset };
  const { games = {}, count } = yield* call(() => Games.getCasinoBySections(request));
  const values = yield* select(getParserValues);
  return setContributionCasinoAction({ games: parseCasinoGameForSection(games, ...values), count });
}

function* loadLiveDealers(offset: number) {
  const { Games } = yield* context('API');
  const request = { section: LIVEDEALERS, category: ['all'], limit: PAGE, offset };
  const { games = {}, count } = yield* call(() => Games.getLiveDealersBySections(request));
  const [mediaUrl, layoutVersion] = yield* select(getParserValues);
  return setContributionLiveDealersAction({ games: parseLiveDealersForSection(games, mediaUrl, layoutVersion), count });
}

function* search({ dataForSearch }: ReturnType<typeof getContributionSearch>) {
  const { value } = dataForSearch;
  if (value === '') {
    yield* put(removeContributionSearch());
    return;
  }

  try {
    const actions = yield* all([findCasino(value), findLiveDealers(value)]);
    for (const action of actions) yield* put(action);
  } finally {
    if (yield* cancelled()) logInfo('CUSTOM ERROR: task getSearchGames is canceled');
  }
}

function* loadMoreFound({ section, offset }: ReturnType<typeof updateContributionSearch>) {
  const value = yield* select(getContributionSearchWord());
  yield* put(yield* section === CASINO ? findCasino(value, offset) : findLiveDealers(value, offset));
}

function* findCasino(value: string, offset?: number) {
  const response = yield* find(value, CASINO, offset);
  const { all: loaded = [] } = yield* select(getCasinoSearchGames());
  const found = parseCasinoGamesContribution(response, ...(yield* select(getParserValues)));
  return setContributionCasinoSearch(offset ? append(loaded, found) : found, value);
}

function* findLiveDealers(value: string, offset?: number) {
  const response = yield* find(value, LIVEDEALERS, offset);
  const { all: loaded = [] } = yield* select(getLivedealersSearchGames());
  const [mediaUrl, layoutVersion] = yield* select(getParserValues);
  const found = parseLiveDealerGamesContribution(response, mediaUrl, layoutVersion);
  return setContributionLivedealersSearch(offset ? append(loaded, found) : found);
}

function* find(value: string, section: EGameSections, offset?: number) {
  const { GamesSearch } = yield* context('API');
  return yield* call(() =>
    GamesSearch.getGamesBySearch({ value, section, category: 'all', ...(offset && { offset, limit: PAGE }) }),
  );
}

/** Appends a page of results. One without new games is the last, even if the server's count is higher. */
function append<Game extends { gid: string }>(loaded: Game[], { games, count }: FoundContributions<Game>) {
  const loadedIds = new Set(loaded.map(({ gid }) => gid));
  const added = games.filter(({ gid }) => !loadedIds.has(gid));
  return { games: [...loaded, ...added], count: added.length ? count : loaded.length };
}
