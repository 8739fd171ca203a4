import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware, { type Saga } from 'redux-saga';
import { call, put } from 'typed-redux-saga';
import { userLoginSuccess } from '@/_services/auth/authentication/actions';
import { setUserLogout } from '@/_services/user/actions';
import { defineAction } from '@/core/redux/defineAction';
import { takeEach, takeNewest } from './watchers';

const load = defineAction('test/LOAD', (id: string, key?: string) => ({ id, key }));
const loaded = defineAction('test/LOADED', (id: string) => ({ id }));
const signIn = userLoginSuccess({ _id: 'player' });

/** Answers of the server that a test gives when it likes. */
let answers: Record<string, () => void>;
const ask = (id: string) =>
  new Promise<void>((resolve) => {
    answers[id] = resolve;
  });

function* loadIt({ id }: ReturnType<typeof load>) {
  yield* call(ask, id);
  yield* put(loaded(id));
}

/** A store whose state lists what was loaded, with the given workflows. */
function start(...workflows: Saga[]) {
  const middleware = createSagaMiddleware();
  const store = configureStore({
    reducer: (ids: string[] = [], action) => (loaded.match(action) ? [...ids, action.id] : ids),
    middleware: () => new Tuple(middleware),
  });
  for (const workflow of workflows) middleware.run(workflow);
  return store;
}

async function answer(...ids: string[]) {
  for (const id of ids) {
    answers[id]?.();
    await new Promise(setImmediate);
  }
}

beforeEach(() => {
  answers = {};
});

it('logs a handler that throws, and answers its next action', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const error = new Error('Broken answer');
  const store = start(function* () {
    for (const take of [takeEach, takeNewest]) {
      yield* take(load, function* ({ id }) {
        if (id === 'bad') throw error;
        yield* put(loaded(id));
      });
    }
  });

  store.dispatch(load('bad'));
  store.dispatch(load('good'));

  expect(store.getState()).toEqual(['good', 'good']);
  expect(log.mock.calls).toEqual(Array(2).fill(['serverMessage500', error]));
});

describe('takeNewest', () => {
  it('never lets an older answer replace a newer one', async () => {
    const store = start(() => takeNewest(load, loadIt));
    store.dispatch(load('old'));
    store.dispatch(load('new'));
    await answer('new', 'old');
    expect(store.getState()).toEqual(['new']);
  });

  it('loads different keys side by side', async () => {
    const store = start(() => takeNewest(load, loadIt, { key: ({ key }) => key }));
    store.dispatch(load('casino, old', 'casino'));
    store.dispatch(load('live', 'live'));
    store.dispatch(load('casino, new', 'casino'));
    await answer('casino, old', 'casino, new', 'live');
    expect(store.getState()).toEqual(['casino, new', 'live']);
  });

  it('drops an answer whose place has been emptied', async () => {
    const clear = defineAction('test/CLEAR');
    const store = start(() => takeNewest(load, loadIt, { until: [clear], key: ({ key }) => key }));
    store.dispatch(load('before', 'a'));
    store.dispatch(clear());
    store.dispatch(load('after', 'b'));
    await answer('before', 'after');
    expect(store.getState()).toEqual(['after']);
  });
});

describe('A personal load', () => {
  const personal = { personal: true, key: ({ key }: ReturnType<typeof load>) => key };

  it.each([
    ['sign-in', signIn],
    ['sign-out', setUserLogout()],
  ])('is dropped by a %s, but not when it was asked for right after', async (_, reset) => {
    const store = start(() => takeNewest(load, loadIt, personal));
    store.dispatch(load('before', 'a'));
    store.dispatch(load('before too', 'b'));
    store.dispatch(reset);
    store.dispatch(load('after', 'a'));
    await answer('before', 'before too', 'after');
    expect(store.getState()).toEqual(['after']);
  });

  it('survives when a workflow or a listener of the store asks for it because of the sign-out', async () => {
    const store = start(
      () => takeEach(setUserLogout, () => put(load('by workflow', 'a'))),
      () => takeNewest(load, loadIt, personal),
      function* () {
        yield* call(ask, 'sign out');
        yield* put(setUserLogout());
      },
    );
    const stop = store.subscribe(() => {
      stop();
      store.dispatch(load('by listener', 'b'));
    });
    await answer('sign out', 'by workflow', 'by listener');
    expect(store.getState()).toEqual(['by workflow', 'by listener']);
  });

  it('can be started by the sign-in itself, every time', async () => {
    const store = start(() =>
      takeNewest(
        [load, userLoginSuccess],
        function* (action) {
          yield* loadIt(load('id' in action ? action.id : action.user._id));
        },
        { personal: true },
      ),
    );
    store.dispatch(load('guest'));
    store.dispatch(signIn);
    await answer('guest', 'player');
    store.dispatch(setUserLogout());
    store.dispatch(signIn);
    await answer('player');
    expect(store.getState()).toEqual(['player', 'player']);
  });
});
