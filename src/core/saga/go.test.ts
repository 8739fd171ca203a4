/*
 * Runs `go` against a history and a fixed state whose language is `de`, and checks the entries
 * that it leaves.
 */
import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { history, historyInstance } from '@/core/routing/history';
import { go } from './go';

it("moves to a path in the player's language, and leaves no way back when it takes a place", async () => {
  const workflows = createSagaMiddleware({ context: { history: historyInstance } });
  configureStore({
    reducer: () => ({ initData: { lang: 'de', rootLang: 'en' } }),
    middleware: () => new Tuple(workflows),
  });
  history.push('/start');

  await workflows.run(go, '/login', { state: { from: 'lobby' } }).toPromise();
  expect(history.location).toMatchObject({ pathname: '/de/login', state: { from: 'lobby' } });

  await workflows.run(go, '/account?tab=1', { replace: true }).toPromise();
  expect(history.location).toMatchObject({ pathname: '/de/account', search: '?tab=1' });
  // The replace has put `/de/account` where `/de/login` was, so one step back is `/start`. A push
  // would have led back to `/de/login`.
  history.goBack();
  expect(history.location.pathname).toBe('/start');
});
