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
  const answers = yield* all([loadCasino('all', FIRST_CASINO_PAGE, 0), loadLiveDealers(0)]);
  for (const action of answers) yield* put(action);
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
    const answers = yield* all([findCasino(value), findLiveDealers(value)]);
    for (const action of answers) yield* put(action);
  } finally {
    if (yield* cancelled()) logInfo('CUSTOM ERROR: task getSearchGames is canceled');
  }
}

function* loadMoreFound({ section, offset }: ReturnType<typeof updateContributionSearch>) {
  const value = yield* select(getContributionSearchWord());
  yield* put(yield* section === CASINO ? findCasino(value, offset) : findLiveDealers(value, offset));
}

function* findCasino(value: string, offset?: number) {
  const answer = yield* find(value, CASINO, offset);
  const { all: known = [] } = yield* select(getCasinoSearchGames());
  const found = parseCasinoGamesContribution(answer, ...(yield* select(getParserValues)));
  return setContributionCasinoSearch(offset ? append(known, found) : found, value);
}

function* findLiveDealers(value: string, offset?: number) {
  const answer = yield* find(value, LIVEDEALERS, offset);
  const { all: known = [] } = yield* select(getLivedealersSearchGames());
  const [mediaUrl, layoutVersion] = yield* select(getParserValues);
  const found = parseLiveDealerGamesContribution(answer, mediaUrl, layoutVersion);
  return setContributionLivedealersSearch(offset ? append(known, found) : found);
}

function* find(value: string, section: EGameSections, offset?: number) {
  const { GamesSearch } = yield* context('API');
  return yield* call(() =>
    GamesSearch.getGamesBySearch({ value, section, category: 'all', ...(offset && { offset, limit: PAGE }) }),
  );
}

/** A page without new games is the last, whatever the server has counted. */
function append<Game extends { gid: string }>(known: Game[], { games, count }: FoundContributions<Game>) {
  const isKnown = new Set(known.map(({ gid }) => gid));
  const added = games.filter(({ gid }) => !isKnown.has(gid));
  return { games: [...known, ...added], count: added.length ? count : known.length };
}
