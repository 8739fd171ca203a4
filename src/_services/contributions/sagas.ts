/*
 * Loads and searches the games of the contributions page, for casino and live dealers side by
 * side. Three watchers map the page's actions to workers for the first pages, a further page and a
 * search. The two loaders fetch and parse one section each and return an action instead of
 * dispatching it, so that the calling worker decides when the store changes.
 */
import { all, call, cancelled, put, select } from 'typed-redux-saga';
import {
  parseCasinoGameForSection,
  parseCasinoGamesContribution,
  parseLiveDealerGamesContribution,
  parseLiveDealersForSection,
} from '@/_services/games/parsers';
import { EGameSections } from '@/_services/games/types';
import { logInfo } from '@/core/log';
import { getParserValues } from '@/core/media/selectors';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { tellError } from '@/system/notifications/system';
import {
  clearContributions,
  getContributionSearch,
  getContributionsAction,
  removeContributionSearch,
  setContributionCasinoAction,
  setContributionCasinoSearch,
  setContributionLiveDealersAction,
  setContributionLivedealersSearch,
  setContributionsStatus,
  setNextPageStatus,
  updateContributionsAction,
} from './actions';

const { CASINO, LIVEDEALERS } = EGameSections;
/**
 * Size of the first casino request only. Later casino pages and all live dealers requests use
 * `PAGE`, so a next casino offset must come from the loaded games and not from a page number.
 */
const FIRST_CASINO_PAGE = 70;
const PAGE = 60;

export function* contributionSaga() {
  // The page dispatches this action when it unmounts or changes language, and all three watchers
  // take it as their end condition.
  const until = [clearContributions];
  yield* takeNewest(getContributionsAction, loadFirstPages, {
    status: setContributionsStatus,
    tell: tellError,
    until,
  });
  yield* takeNewest(updateContributionsAction, loadNextPage, {
    // Keyed by section, because casino and live dealers are paged independently of each other.
    key: ({ section }) => section,
    // The hook reads this status by section to hold back a second request while one is pending.
    status: (status, { section }) => setNextPageStatus(section, status),
    tell: tellError,
    until,
  });
  yield* takeNewest(getContributionSearch, search, { tell: tellError, until });
}

function* loadFirstPages() {
  // Both requests run in parallel, and nothing is stored until both have succeeded. If one fails,
  // the error leaves this worker before the first `put`, so the page never gets just one of the
  // two lists from here.
  const answers = yield* all([loadCasino('all', FIRST_CASINO_PAGE, 0), loadLiveDealers(0)]);
  for (const action of answers) yield* put(action);
}

function* loadNextPage({ section, category, offset }: ReturnType<typeof updateContributionsAction>) {
  // The condition is evaluated first, then `yield*` runs the chosen loader and `put` dispatches
  // the action it returns. The category matters for casino only, as live dealers are always
  // requested with "all".
  yield* put(yield* section === CASINO ? loadCasino(category, PAGE, offset) : loadLiveDealers(offset));
}

function* loadCasino(category: string, limit: number, offset: number) {
  const { Games } = yield* context('API');
  const request = { section: CASINO, category: [category], limit, offset };
  // An answer without games is parsed as an empty object, while a missing count stays undefined.
  const { games = {}, count } = yield* call(() => Games.getCasinoBySections(request));
  const values = yield* select(getParserValues);
  return setContributionCasinoAction({ games: parseCasinoGameForSection(games, ...values), count });
}

function* loadLiveDealers(offset: number) {
  const { Games } = yield* context('API');
  const request = { section: LIVEDEALERS, category: ['all'], limit: PAGE, offset };
  const { games = {}, count } = yield* call(() => Games.getLiveDealersBySections(request));
  // The parser values are positional: media URL, layout version, sport URL. Live dealers need the
  // first two, whereas the casino parser gets them all.
  const [mediaUrl, layoutVersion] = yield* select(getParserValues);
  return setContributionLiveDealersAction({ games: parseLiveDealersForSection(games, mediaUrl, layoutVersion), count });
}

function* search({ dataForSearch }: ReturnType<typeof getContributionSearch>) {
  const { value } = dataForSearch;
  // An empty text is a request to leave the search, so it removes the results without calling the
  // API.
  if (value === '') {
    yield* put(removeContributionSearch());
    return;
  }

  try {
    const { GamesSearch } = yield* context('API');
    // `section` and `category` come after the spread and so override what the action carried.
    const find = (section: EGameSections) =>
      call(() => GamesSearch.getGamesBySearch({ ...dataForSearch, section, category: 'all' }));
    const { casino, tables } = yield* all({ casino: find(CASINO), tables: find(LIVEDEALERS) });
    const [mediaUrl, layoutVersion, sportUrl] = yield* select(getParserValues);
    // The searched text is stored along with the casino results, and the live dealers results
    // follow without it.
    yield* put(
      setContributionCasinoSearch(parseCasinoGamesContribution(casino, mediaUrl, layoutVersion, sportUrl), value),
    );
    yield* put(setContributionLivedealersSearch(parseLiveDealerGamesContribution(tables, mediaUrl, layoutVersion)));
  } finally {
    // This block also runs after success and failure, and `cancelled()` singles out a task that
    // was stopped. With no catch here, errors go on to the watcher, which has `tellError`.
    if (yield* cancelled()) logInfo('CUSTOM ERROR: task getSearchGames is canceled');
  }
}
