import NetInfo from '@react-native-community/netinfo';
import { AppState } from 'react-native';
import { noteFailure, noteResponse, onReachability } from './reachability';

jest.mock('@react-native-community/netinfo', () => ({
  __esModule: true,
  default: { configure: jest.fn(), refresh: jest.fn(), addEventListener: jest.fn(() => () => {}) },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const up = { isConnected: true, isInternetReachable: true };
const checking = { isConnected: true, isInternetReachable: null };
const unreachable = { isConnected: true, isInternetReachable: false };
const noNetwork = { isConnected: false, isInternetReachable: false };
const returnToApp = () => jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('active');

test.each([
  ['immediately on start', [unreachable], [false]],
  ['not after a single failed check', [up, unreachable, checking, up], [true]],
  ['not during a change of the network', [up, noNetwork, checking, up], [true]],
  ['not right after the return to the app', [up, noNetwork, 3000, returnToApp, 3000, up], [true]],
  ['after several seconds', [up, unreachable, checking, unreachable, 6000, up], [true, false, true]],
  ['not if the server has just responded', [up, noteResponse, unreachable, 6000], [true]],
  ['not during the first check after a response', [noteResponse, checking], [true]],
])('reports the network as lost %s', (_, reports, expected) => {
  const reported: unknown[] = [];
  onReachability((isConnected) => reported.push(isConnected));
  const report = jest.mocked(NetInfo.addEventListener).mock.lastCall?.[0] as (state: object) => void;
  for (const next of reports) {
    if (typeof next === 'number') jest.advanceTimersByTime(next);
    else if (typeof next === 'function') next();
    else report(next);
    jest.advanceTimersByTime(1000);
  }
  expect(reported).toEqual(expected);
});

it('checks the network once when requests fail, but not while failed checks are repeated anyway', () => {
  onReachability(() => {});
  const report = jest.mocked(NetInfo.addEventListener).mock.lastCall?.[0] as (state: object) => void;
  const { reachabilityTest } = jest.mocked(NetInfo.configure).mock.lastCall?.[0] ?? {};
  const failTwice = () => {
    jest.advanceTimersByTime(60_000);
    noteFailure();
    noteFailure();
    return jest.mocked(NetInfo.refresh).mock.calls.length;
  };
  report(up);
  expect(failTwice()).toBe(1);
  // The check still runs: another one would cancel it.
  expect(failTwice()).toBe(1);
  report(unreachable);
  expect(failTwice()).toBe(1);
  reachabilityTest?.(new Response());
  report(up);
  expect(failTwice()).toBe(2);
});
