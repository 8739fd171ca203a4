/*
 * Tests the reducer, sagas and selector of the games for the main page together, in a real store
 * with a fake API. Each test builds its own store through `start`, dispatches actions, settles the
 * fake requests by hand and then checks the status and the rows. As a request stays open until the
 * test answers it, other actions can be dispatched while it is on its way.
 */
import { combineReducers, configureStore, Tuple, type UnknownAction } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { setUserLogout } from '@/_services/user/actions';
import { setSystemLang } from '@/core/language/actions';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getGamesForMain, setGamesForMain } from './actions';
import { gamesReducers } from './reducer';
import { gamesSaga } from './sagas';
import { getCasinoGamesForMainBySelector } from './selectors';
import { type CasinoGame, EGameSections, type ServerGamesForMain } from './types';

/**
 * Lets a test name only the fields it cares about; the cast hides that the others are missing.
 */
const game = (gid: string, fields: Partial<CasinoGame> = {}) => ({ gid, ...fields }) as CasinoGame;

/** The catalogue's slice and workflows over a server that answers when the test wants it to. */
function start() {
  // One entry for each request, in the order of the calls: `answers[0]` settles the first and
  // `answers[1]` the second.
  const answers: { resolve: (rows: ServerGamesForMain) => void; reject: (error: Error) => void }[] = [];
  const API = {
    Games: {
      getGamesForMainSliders: () => new Promise((resolve, reject) => answers.push({ resolve, reject })),
    },
  };
  // The sagas get the API from this context, so no module has to be mocked.
  const saga = createSagaMiddleware({ context: { API } });
  const store = configureStore({
    reducer: combineReducers({
      games: gamesReducers,
      // These slices never change. They are there only to give the store the state beside `games`.
      initData: () => ({ _jsapi: {} }),
      systemLayout: () => ({}),
      user: () => ({ user: false }),
      notifications: (list: unknown[] = [], action: UnknownAction) =>
        action.notification ? [...list, action.notification] : list,
    }),
    // Replaces the toolkit's default middleware, so the sagas are the only one.
    middleware: () => new Tuple(saga),
  });
  // Must come after `configureStore`, because a saga can't run before its middleware is attached
  // to a store.
  for (const workflow of gamesSaga) saga.run(workflow);

  const selectRows = getCasinoGamesForMainBySelector();
  return {
    store,
    answers,
    ask: () => store.dispatch(getGamesForMain(EGameSections.CASINO)),
    status: () => store.getState().games.gamesForMain.casinoStatus,
    rows: () => selectRows(store.getState() as never),
  };
}

/**
 * A timer fires after the promise callbacks that are already queued, so the sagas have handled an
 * answer by the time this resolves.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

it('keeps one record of a game, whatever the number of rows and answers that bring it', () => {
  const { store, rows } = start();
  store.dispatch(
    setGamesForMain({ casino: { top: [game('a', { name: 'A', demo: true }), game('b')], new: [game('a')] } }),
  );
  // Brings a new name for `a` without `demo`. The name must be replaced, `demo` must stay, and `c`
  // must come after the ids already in the row.
  store.dispatch(setGamesForMain({ casino: { top: [game('c'), game('a', { name: 'A2' })] } }));

  expect(rows()).toEqual({
    top: [game('a', { name: 'A2', demo: true }), game('b'), game('c')],
    new: [game('a', { name: 'A2', demo: true })],
  });
  // `toBe` checks identity: both rows must point to the same object, not to equal copies.
  expect(rows().new?.[0]).toBe(rows().top?.[0]);
});

it('tells of a failed load, and loads when asked again', async () => {
  const { store, answers, ask, status, rows } = start();
  ask();
  expect(status()).toBe(ERequestStatus.PENDING);
  answers[0]?.reject(new Error('no network'));
  await settle();
  expect(status()).toBe(ERequestStatus.REJECTED);
  expect(store.getState().notifications).toMatchObject([
    { id: 'serverMessage500', status: 'error', settings: { message: 'Games for main error no network' } },
  ]);

  // The second request shows that a rejected status doesn't block another load.
  ask();
  answers[1]?.resolve({ casino: { top: [{ gid: 'a' }] } });
  await settle();
  expect(status()).toBe(ERequestStatus.FULFILLED);
  expect(Object.keys(rows())).toEqual(['top']);
});

it.each([
  ['the language changes', () => setSystemLang('de')],
  ['the player leaves', () => setUserLogout()],
])('drops the answer that is on its way when %s, and can be asked anew', async (_, change) => {
  const { store, answers, ask, status, rows } = start();
  // Sets a first language, so that the later `de` is a real change from `en`.
  store.dispatch(setSystemLang('en'));
  ask();
  store.dispatch(change());
  answers[0]?.resolve({ casino: { top: [{ gid: 'a' }] } });
  await settle();
  expect(rows()).toEqual({});
  // `INIT` rather than `PENDING`, although the dropped request was never marked as finished.
  expect(status()).toBe(ERequestStatus.INIT);
});

it('forgets the rows that were made for one player, and no others', () => {
  const { store, rows } = start();
  // `last-played` belongs to the player and must go at logout, while `top` must stay.
  store.dispatch(setGamesForMain({ casino: { top: [game('a')], 'last-played': [game('b')] } }));
  store.dispatch(setUserLogout());
  expect(Object.keys(rows())).toEqual(['top']);
});
