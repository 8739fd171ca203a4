/*
 * Runs the contribution saga and reducer together and checks the outcome through the selectors.
 * The tests dispatch the same actions as the page, take the server calls that result, and answer
 * them in an order of their own choice. This makes it possible to try repeated games, failures,
 * and responses that arrive after a newer search or after the page has closed.
 */
import { ERequestStatus } from '@/core/redux/requestStatus';
import { startSlices } from '@/testing/startSlices';
import { serverGame } from '../records';
import { gamesReducers } from '../reducer';
import { EGameSections } from '../types';
import {
  clearContributions,
  getContributionSearch,
  getContributionsAction,
  updateContributionsAction,
} from './actions';
import { contributionReducer } from './reducer';
import { contributionSaga } from './sagas';
import {
  getCasinoContributions,
  getCasinoSearchGames,
  getContributionRequestStatus,
  getContributionSearchWord,
  getLiveDealersContributions,
} from './selectors';

const { CASINO, LIVEDEALERS } = EGameSections;

/**
 * The contribution slice stores only ids while the selectors return whole games, so the games
 * slice is needed too.
 */
const start = () => startSlices({ games: gamesReducers, contributions: contributionReducer }, [contributionSaga]);
const createServerGames = (...gids: string[]) => gids.map((gid) => serverGame({ gid, wager: 1 }));

let log: jest.SpyInstance;
beforeEach(() => {
  log = jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'info').mockImplementation();
});
afterEach(() => log.mockRestore());

/**
 * Answers the first load with 2 of 3 casino games and 1 of 40 live dealer games, so both sections
 * still expect more. The casino call comes first because the saga starts it first.
 */
async function load({ dispatch, takeCalls }: ReturnType<typeof start>) {
  dispatch(getContributionsAction());
  const [casino, tables] = takeCalls();
  await casino?.answer({ games: { all: createServerGames('a', 'b') }, count: { all: 3 } });
  await tables?.answer({ games: { livedealers: createServerGames('salon') }, count: { livedealers: 40 } });
}

it('loads both sections, and appends pages without duplicates', async () => {
  const app = start();
  await load(app);
  // The page repeats "b", which must not appear twice: "a", "b" and "b", "c" give three games.
  app.dispatch(updateContributionsAction({ section: CASINO, category: 'all', offset: 2 }));
  await app.takeCalls()[0]?.answer({ games: { all: createServerGames('b', 'c') }, count: { all: 3 } });

  expect(getCasinoContributions()(app.state())).toMatchObject({
    casinoGames: { all: [{ gid: 'a' }, { gid: 'b' }, { gid: 'c' }] },
    casinoCount: { all: 3 },
  });
  expect(getLiveDealersContributions()(app.state())).toMatchObject({
    livedealersGames: { all: [{ gid: 'salon' }] },
    livedealersCount: { all: 40 },
  });

  // An empty page leaves the list at 1 game, so the total drops from the server's 40 to 1 and no
  // more pages are requested.
  app.dispatch(updateContributionsAction({ section: LIVEDEALERS, category: 'all', offset: 1 }));
  await app.takeCalls()[0]?.answer({ games: { all: [] }, count: { all: 40 } });
  expect(getLiveDealersContributions()(app.state()).livedealersCount).toEqual({ all: 1 });
});

it.each([
  ['a failure', ERequestStatus.REJECTED, undefined],
  ['an empty response', ERequestStatus.FULFILLED, { games: {}, count: {} }],
])('finishes the first load after %s', async (_, status, answer) => {
  // The empty response contains no category at all, and still has to count as a successful load.
  const { dispatch, state, takeCalls } = start();
  dispatch(getContributionsAction());
  for (const call of takeCalls()) await (answer ? call.answer(answer) : call.fail());
  expect(getContributionRequestStatus(state())).toBe(status);
});

it('cancels running loads when the page closes', async () => {
  const app = start();
  await load(app);
  // This page is still loading when the lists are cleared. Its answer comes afterwards, and "c"
  // must not be stored.
  app.dispatch(updateContributionsAction({ section: CASINO, category: 'all', offset: 2 }));
  app.dispatch(clearContributions());
  await app.takeCalls()[0]?.answer({ games: { all: createServerGames('c') }, count: { all: 3 } });
  expect(getCasinoContributions()(app.state()).casinoGames).toEqual({});
});

it('keeps the results of the last search, and clears them for an empty word', async () => {
  const { dispatch, state, takeCalls } = start();
  const search = (value: string) => dispatch(getContributionSearch({ value, section: CASINO }));
  const found = (...gids: string[]) => ({ games: createServerGames(...gids), count: gids.length });

  search('dra');
  search('drag');
  // Each search makes one call per section, so two searches make four. The newer pair is answered
  // first: if the older search were still running, "drama" would then replace "dragon".
  const [older, olderTables, newer, newerTables] = takeCalls();
  for (const call of [newer, newerTables]) await call?.answer(found('dragon'));
  for (const call of [older, olderTables]) await call?.answer(found('drama'));
  expect(getCasinoSearchGames()(state())).toMatchObject({ all: [{ gid: 'dragon' }] });

  search('dragon');
  // The empty word makes no call of its own, but it must cancel the search for "dragon", whose
  // calls are answered below.
  search('');
  for (const call of takeCalls()) await call.answer(found('dragon'));
  expect(getCasinoSearchGames()(state())).toEqual({});
  expect(getContributionSearchWord()(state())).toBe('');
});
