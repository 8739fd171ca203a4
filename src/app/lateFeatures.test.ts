/*
 * Checks that features added to a running store catch up with the actions it has already handled.
 * Each test dispatches before and after `addTo`: the first follows the sagas through one shared
 * list, the second follows the slices. Every test gets its own store from `start`, because
 * features can be replayed only once per store.
 */
import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { put } from 'typed-redux-saga';
import { setMobileCardBonusAction } from '@/_services/cashier/firstBundle';
import { defineAction } from '@/core/redux/defineAction';
import { takeEach } from '@/core/saga/watchers';
import { reducers } from './features';
import { createLateFeatures } from './lateFeatures';
import { createRootReducer } from './reducers';

const say = defineAction('test/SAY', (word: string) => ({ word }));
const reply = defineAction('test/REPLY', (word: string) => ({ word }));

function start() {
  const early = createSagaMiddleware();
  const late = createLateFeatures({});
  const store = configureStore({
    reducer: createRootReducer(),
    // The late middleware stands first, so it records an action before an early saga can answer it
    // with another one.
    middleware: () => new Tuple(late.middleware, early),
  });
  return { early, late, store };
}

it('replays all actions for late sagas, once and in order, but not for early ones', () => {
  const { early, late, store } = start();
  const received: string[] = [];
  early.run(function* () {
    yield* takeEach(say, ({ word }) => received.push(`early ${word}`));
    yield* put(say('by a saga'));
  });
  store.dispatch(say('before'));

  const sagas = [
    function* () {
      yield* takeEach(say, function* ({ word }) {
        yield* put(reply(word));
      });
    },
    function* () {
      yield* takeEach([say, reply], ({ type, word }) => received.push(`late ${type} ${word}`));
    },
  ];
  late.addTo(store, { reducers, sagas });
  store.dispatch(say('after'));

  // Each reply comes before the next replayed word, as one `put` into the channel runs to its end
  // first. No `early` line is doubled, because the replay goes to the late sagas' channel and not
  // through the store.
  expect(received).toEqual([
    'early by a saga',
    'early before',
    'late test/SAY by a saga',
    'late test/REPLY by a saga',
    'late test/SAY before',
    'late test/REPLY before',
    'early after',
    'late test/SAY after',
    'late test/REPLY after',
  ]);
});

it('gives late slices the state of all earlier actions, and does not change the others', () => {
  const { late, store } = start();
  const isOpen = () => store.getState().cashier.isMobileCardBonusOpen;
  store.dispatch(setMobileCardBonusAction(true));
  expect(isOpen()).toBe(false);

  const { games, user } = store.getState();
  late.addTo(store, { reducers, sagas: [] });
  expect(isOpen()).toBe(true);
  // `toBe` compares identity: an equal copy would fail here.
  expect(store.getState().games).toBe(games);
  expect(store.getState().user).toBe(user);

  store.dispatch(setMobileCardBonusAction(false));
  expect(isOpen()).toBe(false);
});
