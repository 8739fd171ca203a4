/*
 * Loads the games for the contribution page: first pages, later pages, and searches. Four watchers
 * each run the newest request and report its status to the store. The loaders fetch from the API,
 * parse the response with the media settings, and return an action instead of dispatching it, so
 * their callers decide when the results are stored. Clearing the contributions cancels all four
 * kinds of work.
 */
import { all, call, cancelled, put, select } from 'typed-redux-saga';
import { logInfo } from '@/core/log';
import { getMediaSettings } from '@/core/media/selectors';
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
/**
 * May differ from `PAGE_SIZE`, because an offset counts games, not pages: after 70 loaded games,
 * the next request has offset 70 and limit 60.
 */
const FIRST_CASINO_PAGE_SIZE = 70;
const PAGE_SIZE = 60;

/** Loads the games of the contribution page, which shows how much of a bet on each game counts towards wagering. */
export function* contributionSaga() {
  const until = [clearContributions];
  yield* takeNewest(getContributionsAction, getContributionSaga, {
    storeStatus: setContributionsStatus,
    onError: errorNotice,
    until,
  });
  yield* takeNewest(updateContributionsAction, loadNextPage, {
    // One load per section: a new request replaces a running one for the same section, but not one
    // for the other.
    key: ({ section }) => section,
    storeStatus: (status, { section }) => setNextPageStatus(section, status),
    onError: errorNotice,
    until,
  });
  // A new search cancels the previous one, so responses that arrive out of order can't replace
  // newer results.
  yield* takeNewest(getContributionSearch, searchBothSections, {
    storeStatus: setContributionSearchStatus,
    onError: errorNotice,
    until,
  });
  // A new search must also cancel later pages of the old one. Otherwise such a page could arrive
  // last and store the old results again, along with the old search word.
  yield* takeNewest(updateContributionSearch, loadNextResults, {
    key: ({ section }) => section,
    storeStatus: (status, { section }) => setNextPageStatus(section, status),
    onError: errorNotice,
    until: [...until, getContributionSearch],
  });
}

function* getContributionSaga() {
  // Both sections load in parallel, and nothing is stored until both have answered. If one fails,
  // the whole load fails and neither list is stored.
  const actions = yield* all([loadCasino('all', FIRST_CASINO_PAGE_SIZE, 0), loadLiveDealers(0)]);
  for (const action of actions) yield* put(action);
}

function* loadNextPage({ section, category, offset }: ReturnType<typeof updateContributionsAction>) {
  // The category applies to the casino only; live dealer games are loaded for "all".
  if (section === CASINO) yield* put(yield* loadCasino(category, PAGE_SIZE, offset));
  else yield* put(yield* loadLiveDealers(offset));
}

function* loadCasino(category: string, limit: number, offset: number) {
  const { Games } = yield* context('API');
  const request = { section: CASINO, category: [category], limit, offset };
  // A response without `games` is treated as one without categories.
  const { games = {}, count } = yield* call(() => Games.getCasinoBySections(request));
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  return setContributionCasinoAction({
    games: parseCasinoGameForSection(games, mediaUrl, layoutVersion, sportUrl),
    count,
  });
}

function* loadLiveDealers(offset: number) {
  const { Games } = yield* context('API');
  const request = { section: LIVEDEALERS, category: ['all'], limit: PAGE_SIZE, offset };
  const { games = {}, count } = yield* call(() => Games.getLiveDealersBySections(request));
  const { mediaUrl, layoutVersion } = yield* select(getMediaSettings);
  return setContributionLiveDealersAction({ games: parseLiveDealersForSection(games, mediaUrl, layoutVersion), count });
}

function* searchBothSections({ dataForSearch }: ReturnType<typeof getContributionSearch>) {
  const { value } = dataForSearch;
  // Handled here rather than on the page, so that an empty word also cancels a search that is
  // still running. It needs no server call.
  if (value === '') {
    yield* put(removeContributionSearch());
    return;
  }

  try {
    // As in the first load, the results of both sections are stored only when both searches have
    // succeeded.
    const actions = yield* all([searchCasino(value), searchLiveDealers(value)]);
    for (const action of actions) yield* put(action);
  } finally {
    // No error: a newer search has started or the player left.
    if (yield* cancelled()) logInfo('CUSTOM ERROR: task getSearchGames is canceled');
  }
}

function* loadNextResults({ section, offset }: ReturnType<typeof updateContributionSearch>) {
  // The word that the loaded results belong to. The input may already contain another one, whose
  // results must not be mixed with these.
  const value = yield* select(getContributionSearchWord());
  if (section === CASINO) yield* put(yield* searchCasino(value, offset));
  else yield* put(yield* searchLiveDealers(value, offset));
}

/** The returned action also stores the search word, for both sections. */
function* searchCasino(value: string, offset?: number) {
  const response = yield* fetchResults(value, CASINO, offset);
  // Read after the response has arrived, so that the new games are added to the list as it is at
  // that moment.
  const { all: loaded = [] } = yield* select(getCasinoSearchGames());
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  const found = parseCasinoGamesContribution(response, mediaUrl, layoutVersion, sportUrl);
  // Without an offset this is a new search, whose results replace the old ones. With an offset,
  // the action must carry the earlier results too, because the reducer replaces the whole list.
  return setContributionCasinoSearch(offset ? append(loaded, found) : found, value);
}

function* searchLiveDealers(value: string, offset?: number) {
  const response = yield* fetchResults(value, LIVEDEALERS, offset);
  const { all: loaded = [] } = yield* select(getLivedealersSearchGames());
  const { mediaUrl, layoutVersion } = yield* select(getMediaSettings);
  const found = parseLiveDealerGamesContribution(response, mediaUrl, layoutVersion);
  return setContributionLivedealersSearch(offset ? append(loaded, found) : found);
}

function* fetchResults(value: string, section: EGameSections, offset?: number) {
  const { GamesSearch } = yield* context('API');
  // Spreading an undefined `offset` adds nothing, so a new search sends neither offset nor limit.
  // Only later pages ask for `PAGE_SIZE` games.
  return yield* call(() =>
    GamesSearch.getGamesBySearch({ value, section, category: 'all', ...(offset && { offset, limit: PAGE_SIZE }) }),
  );
}

/** The server's count can be too high, so a page without new games ends the list. */
function append<Game extends { gid: string }>(loaded: Game[], { games, count }: FoundContributions<Game>) {
  // With "a" and "b" loaded, a page of "b" and "c" with count 5 gives three games and count 5. A
  // page with only "b" gives two games and count 2, so no further page is requested.
  const loadedIds = new Set(loaded.map(({ gid }) => gid));
  const added = games.filter(({ gid }) => !loadedIds.has(gid));
  return { games: [...loaded, ...added], count: added.length ? count : loaded.length };
}
