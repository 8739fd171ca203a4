/*
 * Runs `gapsSaga` without a store and counts how often it dispatches `eventsMissed` for a given
 * course of events. The socket, the app state and the network are mocks: helpers such as `connect`
 * and `comeBack` set the flags that the saga can read and call the callbacks it has registered.
 * Fake timers stand for the time between events.
 */
import type { Action } from '@reduxjs/toolkit';
import createSagaMiddleware, { stdChannel } from 'redux-saga';
import { onAppState } from '@/platform/appState';
import { onNetworkBack } from '@/platform/reachability';
import { eventsMissed } from './actions';
import { gapsSaga } from './gaps';
import { onConnection } from './newConnections';

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names begin with `mock`. The factories read these two inside functions, so later changes
 * take effect.
 */
let mockConnected = false;
let mockBackground = false;
jest.mock('./socket', () => ({ getSocket: () => ({ connected: mockConnected }) }));
jest.mock('./newConnections', () => ({ onConnection: jest.fn() }));
jest.mock('@/platform/appState', () => ({
  onAppState: jest.fn(),
  isInBackground: () => mockBackground,
}));
// Never resolves, so whatever waits here stays waiting. After a return, the dispatch has to come
// from the `onAppState` callback.
jest.mock('@/core/saga/waitForEvent', () => ({ waitForReturn: () => new Promise(() => {}) }));
jest.mock('@/platform/reachability', () => ({ onNetworkBack: jest.fn() }));

const connect = () => {
  mockConnected = true;
  // Every row starts a new saga that registers again, so only the last callback belongs to the
  // current one.
  jest.mocked(onConnection).mock.lastCall?.[0]();
};
const lose = () => {
  // Calls nothing back: the loss only shows when `connected` is read.
  mockConnected = false;
};
const findNetwork = () => jest.mocked(onNetworkBack).mock.lastCall?.[0](false);
const hide = () => {
  mockBackground = true;
};
const comeBack = () => {
  mockBackground = false;
  jest.mocked(onAppState).mock.lastCall?.[0]('active');
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// A row lists functions to call and milliseconds to wait, then the total number of dispatches and,
// optionally, the `isShared` of the last one. Where a row ends with a function, the dispatch has
// to follow without a wait.
it.each([
  ['after the first connection', [connect], 1],
  ['after each lost connection', [connect, 10_000, lose, connect, 10_000, lose, connect], 3],
  ['after a return to the app, since its connection may be dead', [connect, 60_000, comeBack], 2],
  [
    'once if the network, the app and the connection report it together',
    [lose, findNetwork, 1_000, comeBack, 2_000, connect, comeBack],
    1,
  ],
  ['when the network is back without a connection', [lose, findNetwork, 10_000], 1],
  ['regularly while there is no connection', [lose, 95_000], 3],
  [
    'again if the network is back only after the return to the app',
    [connect, 60_000, comeBack, 2_000, findNetwork, 10_000],
    3,
  ],
  [
    'every few seconds at most, however often the connection is lost',
    [...Array(20).fill([connect, 500, lose, 500]).flat(), 10_000],
    5,
  ],
  ['only once the player sees the app', [hide, connect, 60_000, lose, connect, 60_000, comeBack], 1],
  ['for this phone alone after a return to the app', [connect, 60_000, comeBack], 2, false],
  ['for all phones after the server was away', [connect, 60_000, lose, findNetwork, 2_000, connect], 2, true],
])('dispatches `eventsMissed` %s', async (_, events, times, isShared = expect.any(Boolean)) => {
  // The flag keeps its value from the previous row.
  lose();
  const channel = stdChannel<Action>();
  const dispatch = jest.fn((action) => {
    // Feeds dispatched actions back, so that the saga can also take its own.
    channel.put(action);
    return action;
  });
  const sagaMiddleware = createSagaMiddleware({ channel });
  // Only connects the middleware, because `run` throws before that. The returned handler isn't
  // needed.
  sagaMiddleware({ dispatch, getState: () => ({}) })(dispatch);
  const task = sagaMiddleware.run(gapsSaga);
  for (const next of events) {
    // The async variant also lets promises settle between timers, which sagas need to go on.
    if (typeof next === 'number') await jest.advanceTimersByTimeAsync(next);
    else next();
  }
  expect(dispatch).toHaveBeenCalledTimes(times);
  expect(dispatch).toHaveBeenLastCalledWith(eventsMissed(isShared));
  task.cancel();
});
