/*
 * Renders the hooks of `useFetch` in a small store and lists which queries get dispatched, both at
 * once and after events such as missed events, a logout or a failed fetch. `open` runs
 * `queriesSaga` and records each `load` action before `hideBackgroundFetches` can stop it. Nothing
 * loads data here, so a query that was fetched counts as running until a test ends it with
 * `trackRequest(...)()`, and failures are dispatched by hand. The tracked queries live in a
 * module-level set that the tests share, which an entry leaves when its component unmounts or
 * changes its query.
 */
import { type Action, configureStore, type Middleware, Tuple } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import createSagaMiddleware from 'redux-saga';
import { eventsMissed } from '@/core/realtime/actions';
import { defineAction } from '@/core/redux/defineAction';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { actionFailed } from '@/core/saga/failures';
import { currencyChanged, setUserLogout } from '@/core/session/actions';
import { queriesSaga, refetchLater, trackRequest } from './activeQueries';
import { hideBackgroundFetches, inBackground, isBackground } from './backgroundFetch';
import { useFetch, useFetchOnce } from './useFetch';

const { INIT, PENDING, FULFILLED, REJECTED } = ERequestStatus;
const load = defineAction('test/LOAD', (id: string) => ({ id }));

/** Renders components in a store whose state contains the player. Lists the queries, background fetches in brackets. */
function open(useScreen: (status: ERequestStatus) => unknown, initialProps = FULFILLED) {
  const queries: string[] = [];
  const sent: Action[] = [];
  const sagaMiddleware = createSagaMiddleware();
  const listen: Middleware = () => (next) => (action) => {
    const dispatched = action as Action;
    if (load.match(dispatched)) {
      queries.push(isBackground(dispatched) ? `(${dispatched.id})` : dispatched.id);
      // Keeps the whole action with its `meta`, so that a test can report this very fetch as
      // failed.
      sent.push(dispatched);
    }
    return next(action);
  };
  const start = { isSignedIn: true, isLoading: false };
  const store = configureStore({
    reducer: (state = start, action) => {
      // Creates a new object for each `load` that gets this far, so a background fetch that
      // slipped through would show as a changed state.
      if (load.match(action)) return { ...state, isLoading: true };
      return setUserLogout.match(action) ? { ...state, isSignedIn: false } : state;
    },
    // The order matters: `listen` has to see background queries before the last middleware
    // swallows them. The sagas still get those, because the saga middleware passes on an action
    // once `next` has returned, whatever happened to it there.
    middleware: () => new Tuple(sagaMiddleware, listen, hideBackgroundFetches),
  });
  sagaMiddleware.run(queriesSaga);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const screen = renderHook(useScreen, { initialProps, wrapper });

  return {
    ...screen,
    /** Returns the queries that are dispatched because of `change`. */
    after: async (change: () => unknown) => {
      queries.length = 0;
      // `act` flushes the effects, so fetches by components come first in the list. The timeout
      // then lets the `delay(0)` in `queriesSaga` pass.
      act(() => void change());
      await new Promise((resolve) => setTimeout(resolve, 5));
      return queries.join(' ');
    },
    queries,
    sent,
    store,
  };
}

it('fetches once for several components, and refetches in the background after missed events until they unmount', async () => {
  const { queries, after, store, unmount } = open(() => {
    // This hook's entry is marked as running when it is tracked, so the next hook finds a recent
    // request and only adds its own entry. After missed events, `distinct` merges the two by key.
    useFetch(FULFILLED, load('balance'));
    useFetch(FULFILLED, load('balance'));
    useFetch(FULFILLED, load('gifts'));
  });
  expect(queries.join(' ')).toBe('balance gifts');
  const shown = store.getState();
  expect(await after(() => store.dispatch(eventsMissed()))).toBe('(balance) (gifts)');
  expect(store.getState()).toBe(shown);
  unmount();
  expect(await after(() => store.dispatch(eventsMissed()))).toBe('');
});

it('refetches data of a component that stays mounted when another one mounts, unless it is fresh', async () => {
  let isOpen = false;
  const { after, rerender } = open(() => {
    useFetch(FULFILLED, load('gifts'));
    useFetch(FULFILLED, isOpen ? load('gifts') : undefined);
  });
  const mountSecond = () => {
    isOpen = true;
    rerender(FULFILLED);
  };
  // The fetch of the first component hasn't ended, so its entry still has `isRunning`.
  expect(await after(mountSecond)).toBe('');
  isOpen = false;
  rerender(FULFILLED);
  // Starts and ends a request at once, which makes the data fresh for 1000 ms.
  trackRequest(load('gifts'))();
  expect(await after(mountSecond)).toBe('');
  isOpen = false;
  rerender(FULFILLED);
  // The argument is evaluated before the mock changes, so this is the current time plus 5000 ms,
  // well past the 1000 ms of freshness.
  const now = jest.mocked(performance.now).mockReturnValue(performance.now() + 5000);
  expect(await after(mountSecond)).toBe('gifts');
  // The fixed return value would otherwise hold the clock still.
  now.mockImplementation(Date.now);
});

// Each row has the status at mount followed by later ones, the queries expected up to then, and
// those expected after missed events.
it.each([
  ['once if the data is missing', [INIT, PENDING, FULFILLED], 'games', ''],
  ['nothing if the data is there', [FULFILLED], '', ''],
  ['again after missed events if the request has failed', [INIT, PENDING, REJECTED], 'games', '(games)'],
  ['again after missed events if the request may hang', [INIT, PENDING], 'games', '(games)'],
  ['again on the next mount after an error', [REJECTED, PENDING, FULFILLED], 'games', ''],
])('fetches %s with `useFetchOnce`', async (_, [first, ...later], initial, afterMissedEvents) => {
  const { queries, after, store, rerender } = open((status) => useFetchOnce(status, load('games')), first);
  // The status isn't part of the effect's key, so these renders don't fetch. They do change what
  // `needsRefetch` answers: ending with `FULFILLED` gives false and no refetch, ending with
  // `PENDING` or `REJECTED` gives true.
  for (const status of later) rerender(status);
  expect(queries.join(' ')).toBe(initial);
  expect(await after(() => store.dispatch(eventsMissed()))).toBe(afterMissedEvents);
});

it('refetches once when a dependency changes', async () => {
  let payouts = ['one'];
  const { after, rerender } = open(() => {
    useFetch(FULFILLED, load('history'), payouts);
    useFetch(FULFILLED, load('history'), payouts);
  });
  // A new array with equal contents gives the same JSON key, so the effect doesn't run again.
  payouts = ['one'];
  expect(await after(() => rerender(FULFILLED))).toBe('');
  payouts = ['one', 'two'];
  expect(await after(() => rerender(FULFILLED))).toBe('history');
});

it('fetches another query, and refetches when the player or the currency changes', async () => {
  let page = 'page 1';
  const { after, store, rerender } = open(() => {
    const isSignedIn = useSelector((state: { isSignedIn: boolean }) => state.isSignedIn);
    useFetchOnce(FULFILLED, load('games'));
    useFetch(FULFILLED, isSignedIn ? load(page) : load('offers'));
  });
  page = 'page 2';
  expect(await after(() => rerender(FULFILLED))).toBe('page 2');
  // `games` was there at mount and wasn't fetched, but a change of currency refetches every
  // tracked query without asking `needsRefetch`. There are no brackets, since these fetches may
  // show a loading state.
  expect(await after(() => store.dispatch(currencyChanged()))).toBe('games page 2');
  // The logout renders `offers`, which fetches by itself. The saga noted `games` and `page 2`
  // before that; after its delay `page 2` is no longer tracked, which leaves `games`.
  expect(await after(() => store.dispatch(setUserLogout()))).toBe('offers games');
});

it('spreads refetches that other phones send as well, merges them, and waits until the player sees the app', async () => {
  jest.useFakeTimers();
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  // Turns on the random waiting times, which the fixed `Math.random` makes repeatable.
  globalThis.isSpreadOff = false;
  const isShared = true;
  const { queries, store, unmount } = open(() => useFetch(FULFILLED, load('gifts')));
  const queriesAfter = async (milliseconds: number) => {
    queries.length = 0;
    await jest.advanceTimersByTimeAsync(milliseconds);
    return queries.join(' ');
  };

  store.dispatch(eventsMissed(isShared));
  expect(await queriesAfter(2_000)).toBe('');
  // This one is dropped, because a refetch with the same key is already waiting and isn't a retry.
  // `hidden` belongs to no mounted component, so it waits by `HIDDEN_SPREAD` and arrives later.
  store.dispatch(refetchLater(load('gifts')));
  store.dispatch(refetchLater(load('hidden')));
  expect(await queriesAfter(5_000)).toBe('(gifts)');
  expect(await queriesAfter(30_000)).toBe('(hidden)');

  // The player has fetched it meanwhile.
  store.dispatch(eventsMissed(isShared));
  // Removes the refetch from `waiting`. Its saga still sleeps to the end, then finds its entry
  // gone and stops.
  trackRequest(load('gifts'));
  expect(await queriesAfter(60_000)).toBe('');

  AppState.currentState = 'background';
  store.dispatch(eventsMissed(isShared));
  expect(await queriesAfter(60_000)).toBe('');
  AppState.currentState = 'active';
  queries.length = 0;
  // Each recorded call holds the event's name and the listener. The refetch follows synchronously,
  // so no timer has to advance.
  for (const [, onChange] of jest.mocked(AppState.addEventListener).mock.calls) onChange('active');
  expect(queries.join(' ')).toBe('(gifts)');

  store.dispatch(eventsMissed(isShared));
  // The query was active when its wait began and isn't at the end, so the refetch is given up.
  unmount();
  expect(await queriesAfter(60_000)).toBe('');
  globalThis.isSpreadOff = true;
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it('repeats a failed background fetch with growing delays, unless the data is fetched sooner', async () => {
  jest.useFakeTimers();
  const { queries, store } = open(() => {
    useFetch(FULFILLED, load('balance'));
    useFetch(FULFILLED, load('gifts'));
  });
  const queriesAfter = async (seconds: number) => {
    queries.length = 0;
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    return queries.join(' ');
  };
  // Without a `retryDelay` in its `meta`, the failed query is repeated after 10 s: not within 9 s,
  // but within 11.
  store.dispatch(actionFailed(inBackground(load('gifts'))));
  expect([await queriesAfter(9), await queriesAfter(2)]).toEqual(['', '(gifts)']);
  // A repeated fetch carries the delay it waited for. The next one is three times as long, 30 s,
  // so it falls between 29 and 31 s.
  store.dispatch(actionFailed(inBackground(load('gifts'), { retryDelay: 10_000 })));
  expect([await queriesAfter(29), await queriesAfter(2)]).toEqual(['', '(gifts)']);

  store.dispatch(actionFailed(inBackground(load('gifts'))));
  queries.length = 0;
  store.dispatch(eventsMissed());
  expect(queries.join(' ')).toBe('(balance) (gifts)');
  // The refetch alone doesn't cancel the waiting retry; the start of its request does.
  trackRequest(load('gifts'));
  expect(await queriesAfter(60)).toBe('');
  jest.useRealTimers();
});

it('doesn’t repeat a failed background fetch if its page shows another range by then', async () => {
  jest.useFakeTimers();
  let range = 'today';
  const { queries, rerender, sent, store } = open(() => useFetch(FULFILLED, load(range)));
  store.dispatch(eventsMissed());
  const refetch = sent.at(-1) as Action;
  range = 'this week';
  rerender(FULFILLED);
  // The failed action's `meta` says `wasActive`. Without it, `today` would pass for a query that
  // never had a component, and would be repeated although the page now shows `this week`.
  store.dispatch(actionFailed(refetch));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(queries.join(' ')).toBe('today (today) this week');
  jest.useRealTimers();
});
