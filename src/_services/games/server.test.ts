/*
 * Runs the real actions against a local server and checks what the selectors then return. One app,
 * with one store, is opened for all the tests, so data loaded by a test stays there for the next.
 * Each test dispatches a load and polls with `waitFor`, since dispatching doesn't wait for the
 * response.
 */
import { waitFor } from '@testing-library/react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { type OpenedApp, openApp } from '@/testing/openApp';
import {
  getCasinoTopGames,
  getGamesBySearch,
  getGamesBySection,
  getGamesForMain,
  getLiveDealersBySection,
  getLiveDealersPromo,
  getLiveDealersTopGames,
  wsLiveDealersUpdate,
} from './actions';
import {
  getCasinoGamesBySectionSelector,
  getLiveDealersByCategory,
  getLiveDealersGamesForMainBySelector,
  getLiveDealersPromoSelector,
  getTopGamesSelector,
  searchSelector,
} from './selectors';
import { EGameSections } from './types';

const { CASINO, LIVEDEALERS } = EGameSections;

let app: OpenedApp;
beforeAll(async () => {
  app = await openApp();
});
// Without this the server would stay open after the last test.
afterAll(() => app.server.close());

it('loads a category page by page', async () => {
  const { store } = app;
  // Makes a new selector on each call, which is fine here because only lengths and the count are
  // compared, not identity.
  const slots = () => getCasinoGamesBySectionSelector('slots')(store.getState());
  const load = (offset?: number) => getGamesBySection({ section: CASINO, category: ['slots'], limit: 20, offset });
  store.dispatch(load());
  // The first page has to be in the store before the second is requested, so that 40 can only mean
  // that the pages were joined.
  await waitFor(() => expect(slots().games).toHaveLength(20));
  store.dispatch(load(20));
  await waitFor(() => expect(slots().games).toHaveLength(40));
  // The count is the total on the server, so it exceeds the 40 games loaded so far.
  expect(slots().count).toBeGreaterThan(40);
});

it('loads live tables by category, page by page', async () => {
  const { store } = app;
  const getTables = getLiveDealersByCategory('top');
  for (const offset of [0, 3]) {
    store.dispatch(getLiveDealersBySection({ section: LIVEDEALERS, category: ['top'], limit: 3, offset }));
    // Pages add up: offset 0 leads to 3 tables, offset 3 to 6.
    await waitFor(() => expect(getTables(store.getState())).toHaveLength(offset + 3));
  }
  expect(getTables(store.getState())[0]).toMatchObject({
    section: LIVEDEALERS,
    real_url: expect.stringContaining('/game/'),
  });
});

it('searches games, and loads the top games of each section', async () => {
  const { store } = app;
  store.dispatch(getGamesBySearch({ section: CASINO, value: 'drag', limit: 40 }, 'test'));
  store.dispatch(getCasinoTopGames());
  store.dispatch(getLiveDealersTopGames());
  // The three loads run side by side. An empty list gives an undefined section, which fails the
  // check and makes `waitFor` try again.
  await waitFor(() => {
    const names = searchSelector('test', CASINO)(store.getState()).games.map(({ name }) => name.toLowerCase());
    expect(names).toContainEqual(expect.stringContaining('drag'));
    expect(getTopGamesSelector(CASINO)(store.getState())[0]?.section).toBe(CASINO);
    expect(getTopGamesSelector(LIVEDEALERS)(store.getState())[0]?.section).toBe(LIVEDEALERS);
  });
});

it('loads the live tables and updates their results', async () => {
  const { store } = app;
  const select = getLiveDealersGamesForMainBySelector();
  // Looks the table up afresh on each call, since an update may replace its record. Tables with no
  // results, or an empty list of them, are passed over.
  const table = () =>
    Object.values(select(store.getState()))
      .flat()
      .find(({ results }) => results?.length);
  store.dispatch(getGamesForMain(LIVEDEALERS));
  store.dispatch(getLiveDealersPromo({ limit: 12 }));
  await waitFor(() => {
    expect(table()?.real_url).toMatch(/^\/game\//);
    expect(getLiveDealersPromoSelector(store.getState())).toMatchObject({
      status: ERequestStatus.FULFILLED,
      games: { length: 12 },
    });
  });

  // Must be read before the round is played, as the later check compares the old `results` with
  // the new by identity.
  const before = table();
  await playRound();
  store.dispatch(wsLiveDealersUpdate());
  await waitFor(() => expect(table()?.results).not.toBe(before?.results));
  // The update has to leave the other fields of the record as they were.
  expect(table()?.name).toBe(before?.name);
});

/** Triggers a new round, like the button in the local server's console. */
async function playRound() {
  const consoleUrl = `${app.server.address}/console`;
  const { situations }: { situations: { event?: string }[] } = await (await fetch(`${consoleUrl}/state`)).json();
  // The console takes a situation by its position in the list, so that is looked up by event name.
  const index = situations.findIndex(({ event }) => event === 'game_results_has_been_changed');
  await fetch(`${consoleUrl}/situation`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ index }),
  });
}
