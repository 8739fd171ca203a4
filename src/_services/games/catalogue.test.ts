/*
 * Runs the games reducers and saga in a store and checks what the state and selectors hold after
 * server answers, failures and cancellations. A test dispatches an action, takes the resulting
 * request with `takeCalls`, and answers or fails it by hand. This gives the tests control over
 * timing: an answer can arrive after the event that has to cancel it, or after the answer to a
 * later request. The blocks cover the lobby rows, the pages of a category, searches by group and
 * live table updates.
 */
import { runSaga } from 'redux-saga';
import { setUserLogged, wsUserLastGamesTriggerAction } from '@/_services/user/actions';
import { userReducer } from '@/_services/user/reducer';
import { setSystemLang } from '@/core/language/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { currencyChanged, setUserLogout } from '@/core/session/actions';
import { ELayoutVersion } from '@/core/system-layout/types';
import { startSlices } from '@/testing/startSlices';
import {
  cancelSearchCall,
  clearGamesForMain,
  gameLeft,
  getGamesBySearch,
  getGamesBySection,
  getGamesForMain,
  removeGamesBySearch,
  removeGamesBySection,
  setGamesForMain,
  setLiveDealers,
  setLiveDealersPromo,
  wsLiveDealersUpdate,
} from './actions';
import { parseLiveDealersAll, parseLiveDealersPromoAll } from './parsers';
import { serverGame } from './records';
import { gamesReducers } from './reducer';
import { checkGamesForMainSlider, gamesSaga } from './sagas';
import {
  getCasinoGamesBySectionSelector,
  getCasinoGamesForMainBySelector,
  getLiveDealersGamesSelector,
  searchSelector,
} from './selectors';
import { type CasinoGame, EGameSections } from './types';

const { INIT, PENDING, FULFILLED, REJECTED } = ERequestStatus;
const { CASINO } = EGameSections;

/**
 * Creates a store for the calling test, with just the games slice. A test that depends on the
 * player has to add the user slice itself.
 */
const start = () => startSlices({ games: gamesReducers }, [gamesSaga]);
/**
 * Holds no fields except those passed in, so `toEqual` can compare whole records after a merge.
 */
const game = (gid: string, fields: Partial<CasinoGame> = {}) => ({ gid, ...fields }) as CasinoGame;
/**
 * Games in the server's format, for use in answers. `game` creates records for actions that put
 * them in the state directly.
 */
const createServerGames = (...gids: string[]) => gids.map((gid) => serverGame({ gid, section: CASINO }));

let log: jest.SpyInstance;
// Without an argument, `mockImplementation` makes `console.error` do nothing, so the failures
// provoked below do not fill the test output.
beforeEach(() => {
  log = jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => log.mockRestore());

describe('the lobby', () => {
  const load = getGamesForMain(CASINO);

  // The second response has no `demo` for "a", so the earlier value stays while the name becomes
  // "A2". The `new` row is not in that response but shows the new name too, because rows refer to
  // shared records. "c" goes to the end although the server sent it before "a".
  it('merges all responses into one record for each game', () => {
    const { dispatch, state } = start();
    const rows = getCasinoGamesForMainBySelector();
    dispatch(setGamesForMain({ casino: { top: [game('a', { name: 'A', demo: true }), game('b')], new: [game('a')] } }));
    dispatch(setGamesForMain({ casino: { top: [game('c'), game('a', { name: 'A2' })] } }));

    expect(rows(state())).toEqual({
      top: [game('a', { name: 'A2', demo: true }), game('b'), game('c')],
      new: [game('a', { name: 'A2', demo: true })],
    });
  });

  // The `toBe` checks compare identity, because a new object with equal content would still make
  // components render again. The selector is created once and reused, so that its cached result
  // can be compared.
  it('returns the same rows until one of their games changes', () => {
    const { dispatch, state } = start();
    const select = getCasinoGamesForMainBySelector();
    const tags = [{ label: 'New' }];
    dispatch(setGamesForMain({ casino: { top: [game('a', { tags })], new: [game('b')] } }));
    const before = select(state());

    // The tags are a new array with equal content, which must not count as a change.
    dispatch(setGamesForMain({ casino: { top: [game('a', { tags: [{ label: 'New' }] })] } }));
    expect(select(state())).toBe(before);

    // Only "b" changes, so `top` has to remain the same array while `new` is replaced.
    dispatch(setGamesForMain({ casino: { new: [game('b', { name: 'B' })] } }));
    expect(select(state()).top).toBe(before.top);
    expect(select(state()).new).not.toBe(before.new);
  });

  // The three loads run in order against one store: a failure without rows, a success, then a
  // failure with the row from the success still there.
  it('shows a notice for a failed load, but not if there are rows already', async () => {
    const { dispatch, state, takeCalls, takeNotices } = start();
    const status = () => state().games.gamesForMain.casinoStatus;
    dispatch(load);
    expect(status()).toBe(PENDING);
    await takeCalls()[0]?.fail();
    expect(status()).toBe(REJECTED);
    expect(takeNotices()).toEqual(['Games for main error Server error']);

    dispatch(load);
    await takeCalls()[0]?.answer({ casino: { top: createServerGames('a') } });
    expect(status()).toBe(FULFILLED);

    // The earlier notice was already taken above, so an empty list here proves that this failure
    // added none.
    dispatch(load);
    await takeCalls()[0]?.fail();
    expect(takeNotices()).toEqual([]);
  });

  // The answer arrives after the cancelling action. If the load were still running, it would fill
  // the rows and set the status to `FULFILLED`.
  it.each([
    ['the player leaves', setUserLogout()],
    ['the rows are cleared', clearGamesForMain()],
  ])('cancels the load when %s', async (_, change) => {
    const { dispatch, state, takeCalls } = start();
    dispatch(load);
    dispatch(change);
    await takeCalls()[0]?.answer({ casino: { top: createServerGames('a') } });
    expect(state().games.gamesForMain).toMatchObject({ casino: {}, casinoStatus: INIT });
  });

  // The language is set once while the load is pending and once after it. The first must not
  // cancel the request, and the second must not clear the row.
  it('keeps the rows when the same language is set again', async () => {
    const { dispatch, state, takeCalls } = start();
    dispatch(load);
    dispatch(setSystemLang('en'));
    await takeCalls()[0]?.answer({ casino: { top: createServerGames('a') } });
    dispatch(setSystemLang('en'));
    expect(state().games.gamesForMain).toMatchObject({ casino: { top: ['a'] }, casinoStatus: FULFILLED });
  });

  // Includes the user reducer because the reload depends on a logged-in player.
  it('moves the last played game to the front', async () => {
    const app = startSlices({ games: gamesReducers, user: userReducer }, [gamesSaga]);
    const lastPlayed = () => app.state().games.gamesForMain.casino['last-played'];
    app.dispatch(gameLeft());
    // Nobody is logged in yet, so leaving a game requests nothing.
    expect(app.takeCalls()).toEqual([]);

    app.dispatch(setUserLogged({ _id: 'player' }));
    app.dispatch(setGamesForMain({ casino: { top: [game('a')], 'last-played': [game('a'), game('b')] } }));
    for (const [event, order] of [
      [gameLeft(), ['b', 'a']],
      [wsUserLastGamesTriggerAction(), ['c', 'b', 'a']],
    ] as const) {
      app.dispatch(event);
      // Each event may send just one request, although the lobby also has a `top` row.
      const [call, ...others] = app.takeCalls();
      expect(others).toEqual([]);
      await call?.answer({ casino: { 'last-played': createServerGames(...order) } });
      // The row takes the server's order, from a, b to b, a and then c, b, a. The merge used for
      // `top` would have left "a" in front.
      expect(lastPlayed()).toEqual(order);
    }
  });

  it('clears the rows when the player or the currency changes, or on request', () => {
    const { store, dispatch, state } = start();
    // Runs the saga outside the store's middleware, so it needs the store's `dispatch` and
    // `getState` to act on the same state.
    const clear = () => runSaga({ dispatch, getState: store.getState }, checkGamesForMainSlider);
    for (const change of [() => dispatch(setUserLogout()), () => dispatch(currencyChanged()), clear]) {
      // Even an empty row sets the status to `FULFILLED`, so every round starts from a loaded
      // lobby and the reset to `INIT` is visible.
      dispatch(setGamesForMain({ livedealers: { top: [] } }));
      expect(state().games.gamesForMain.livedealersStatus).toBe(FULFILLED);
      change();
      expect(state().games.gamesForMain).toMatchObject({ livedealers: {}, livedealersStatus: INIT });
    }
  });
});

describe('a category', () => {
  // Without an offset this requests the first page.
  const load = (category: string, offset?: number) =>
    getGamesBySection({ section: CASINO, category: [category], limit: 60, offset });
  const page = (category: string, count: number, ...gids: string[]) => ({
    count: { casino: { [category]: count } },
    casino: { [category]: createServerGames(...gids) },
  });

  it.each([
    // Sorted by the time of the last game.
    ['last-played', ['c', 'a']],
    ['slots', ['a', 'b', 'c']],
  ])('appends pages, and a new first page of "%s" is merged or replaces them', async (category, expected) => {
    // The second page repeats "a", which must appear once, giving a, b. The new first page c, a
    // then replaces the "last-played" list, so "b" disappears, while "slots" keeps its order and
    // gets "c" at the end.
    const { dispatch, state, takeCalls } = start();
    const loadPage = async (offset: number | undefined, ...gids: string[]) => {
      dispatch(load(category, offset));
      await takeCalls()[0]?.answer(page(category, 3, ...gids));
    };
    const shown = () => getCasinoGamesBySectionSelector(category)(state()).games.map(({ gid }) => gid);
    await loadPage(undefined, 'a');
    await loadPage(1, 'a', 'b');
    expect(shown()).toEqual(['a', 'b']);
    await loadPage(undefined, 'c', 'a');
    expect(shown()).toEqual(expected);
  });

  // Unlike in the lobby, a failure shows a notice even if games are already loaded. The first
  // failure leaves the count undefined, and the second keeps the 90 from the page before it.
  it('shows a notice when a page fails, and keeps the loaded ones', async () => {
    const { dispatch, state, takeCalls, takeNotices } = start();
    const slots = () => getCasinoGamesBySectionSelector('slots')(state());
    dispatch(load('slots'));
    await takeCalls()[0]?.fail();
    expect(slots()).toEqual({ status: REJECTED, games: [], count: undefined });

    dispatch(load('slots'));
    await takeCalls()[0]?.answer(page('slots', 90, 'a'));
    dispatch(load('slots', 60));
    await takeCalls()[0]?.fail();
    expect(slots()).toMatchObject({ status: REJECTED, games: [{ gid: 'a' }], count: 90 });
    expect(takeNotices()).toEqual(['serverMessage500', 'serverMessage500']);
  });

  it.each([
    ['the lists are removed', removeGamesBySection()],
    ['the player leaves', setUserLogout()],
  ])('cancels the load when %s', async (_, change) => {
    const { dispatch, state, takeCalls } = start();
    dispatch(load('last-played'));
    dispatch(change);
    await takeCalls()[0]?.answer(page('last-played', 1, 'a'));
    expect(getCasinoGamesBySectionSelector('last-played')(state())).toMatchObject({ status: INIT, games: [] });
  });
});

// The server claims 90 games in both cases. When offset 2 brings a, b again, nothing was added, so
// the count drops to the 2 games that are there. With no games at all it becomes 0. Otherwise the
// list would go on waiting for games that never come.
it.each([
  ['sends the same page twice', [undefined, 2], ['a', 'b']],
  ['sends a count but no games', [undefined], []],
])('loads no further pages if the server %s', async (_, offsets, gids) => {
  const { dispatch, state, takeCalls } = start();
  for (const offset of offsets) {
    dispatch(getGamesBySection({ section: CASINO, category: ['slots'], limit: 60, offset }));
    await takeCalls()[0]?.answer({ count: { casino: { slots: 90 } }, casino: { slots: createServerGames(...gids) } });
  }
  expect(getCasinoGamesBySectionSelector('slots')(state())).toMatchObject({ count: gids.length, status: FULFILLED });
});

describe('a search', () => {
  // The theme filter is part of every search here, so a search with an undefined `value` still has
  // something to search by.
  const load = (value: string | undefined, offset?: number, group = 'mine') =>
    getGamesBySearch({ section: CASINO, value, filters: { theme: ['1'] }, limit: 40, offset }, group);
  // The count of 50 is higher than the limit of 40, so a first page does not look like the last
  // one.
  const found = (...gids: string[]) => ({ count: 50, games: createServerGames(...gids) });
  const shown = ({ state }: ReturnType<typeof start>, group = 'mine') =>
    searchSelector(group, CASINO)(state()).games.map(({ gid }) => gid);

  it.each([
    ['a search by other filters starts', load(undefined)],
    ['the results are removed', removeGamesBySearch('mine')],
    ['searches are cancelled', cancelSearchCall()],
  ])('is cancelled when %s', async (_, change) => {
    const app = start();
    app.dispatch(load(undefined));
    // Taken before the change, because the first case sends a request of its own and only the
    // older one may be answered here.
    const [older] = app.takeCalls();
    app.dispatch(change);
    await older?.answer(found('old'));
    expect(shown(app)).toEqual([]);
  });

  // Three requests are open at once: page two of "dra", the search for "moon" and one in another
  // group. "moon" has to cancel the page but survive the removal of the other group.
  it('cancels further pages of the previous results, but no other group', async () => {
    const app = start();
    app.dispatch(load('dra'));
    await app.takeCalls()[0]?.answer(found('a'));
    app.dispatch(load('dra', 40));
    app.dispatch(load('moon'));
    app.dispatch(load('moon', undefined, 'other'));
    app.dispatch(removeGamesBySearch('other'));
    const [page, search] = app.takeCalls();
    // Answered in reverse order, so "z" would be added to the new results if the old page were
    // still accepted.
    await search?.answer(found('b', 'c'));
    await page?.answer(found('z'));
    expect(shown(app)).toEqual(['b', 'c']);
  });

  // The failed page leaves the count at 50. The empty one lowers it to the 1 game that is loaded,
  // and sets no `error`.
  it('keeps its games when a further page is empty or fails', async () => {
    const app = start();
    app.dispatch(load('dra'));
    await app.takeCalls()[0]?.answer(found('a'));
    app.dispatch(load('dra', 40));
    await app.takeCalls()[0]?.fail();
    expect(searchSelector('mine', CASINO)(app.state())).toMatchObject({ count: 50, status: REJECTED });
    app.dispatch(load('dra', 40));
    await app.takeCalls()[0]?.answer(found());
    // An empty page corrects the server's count.
    expect(searchSelector('mine', CASINO)(app.state())).toMatchObject({ count: 1, error: undefined });
    expect(shown(app)).toEqual(['a']);

    // A new word makes this a first page. Empty, it does set `error`, and it removes the games of
    // the previous word.
    app.dispatch(load('drag'));
    await app.takeCalls()[0]?.answer(found());
    expect(searchSelector('mine', CASINO)(app.state())).toMatchObject({
      count: undefined,
      error: 'there is no games',
      games: [],
      searchWord: 'drag',
    });
  });
});

// Records are stored by slug, so table 17 is found under "salon". The update for 17 has no slug
// and must be matched by the server's id, while the one for 18 brings its slug.
it('applies live updates to tables by slug or by server id', async () => {
  const { dispatch, state, takeCalls } = start();
  const tables = [
    { gid: '17', seo_slug: 'salon', name: 'Salon', players: 1 },
    { gid: '18', seo_slug: 'terrace', name: 'Terrace', players: 1 },
  ].map((table) => serverGame(table));
  // The same tables go into the list and the promo, since one update has to reach both.
  dispatch(setLiveDealers(parseLiveDealersAll(tables, '', ELayoutVersion.B2B1)));
  dispatch(setLiveDealersPromo({ games: [], promo: parseLiveDealersPromoAll(tables, '') }));
  const { terrace } = getLiveDealersGamesSelector(state());

  dispatch(wsLiveDealersUpdate());
  await takeCalls()[0]?.answer([
    { gid: '17', players: 9, betLimits: { EUR: { min: 0.5, max: 100 } } },
    { gid: '18', seo_slug: 'terrace', players: 1 },
    { gid: 'new', players: 3 },
  ]);

  const records = getLiveDealersGamesSelector(state());
  // The name is missing from the update and stays. Limits are converted to hundredths: 0.5 becomes
  // 50 and 100 becomes 10,000.
  expect(records.salon).toMatchObject({
    gid: 'salon',
    name: 'Salon',
    players: 9,
    betLimits: { EUR: { min: 50, max: 10_000 } },
  });
  // The update repeats the same number of players, so the record must remain the same object.
  expect(records.terrace).toBe(terrace);
  expect(records.new).toEqual({ gid: 'new', players: 3 });
  expect(state().games.liveDealersPromo.promo[0]).toMatchObject({ gid: 'salon', name: 'Salon', players: 9 });
  // Shows that the update created no second record under "17" or "18", and that the unknown table
  // was added at the end.
  expect(Object.keys(records)).toEqual(['salon', 'terrace', 'new']);
});
