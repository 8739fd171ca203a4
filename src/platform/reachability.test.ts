import NetInfo from '@react-native-community/netinfo';
import { noteResponse, onReachability } from './reachability';

jest.mock('@react-native-community/netinfo', () => ({
  __esModule: true,
  default: { configure: jest.fn(), addEventListener: jest.fn(() => () => {}) },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const up = { isConnected: true, isInternetReachable: true };
const checking = { isConnected: true, isInternetReachable: null };
const unreachable = { isConnected: true, isInternetReachable: false };
const noNetwork = { isConnected: false, isInternetReachable: false };

test.each([
  ['at once at the start', [unreachable], [false]],
  ['not for one lost answer', [up, unreachable, checking, up], [true]],
  ['not for a change of the network', [up, noNetwork, checking, up], [true]],
  ['once it lasts', [up, unreachable, checking, unreachable, 6000, up], [true, false, true]],
  ['not while the server answers', [up, noteResponse, unreachable, 6000], [true]],
  ['not while a first check runs after an answer', [noteResponse, checking], [true]],
])('tells that the network is gone %s', (_, reports, expected) => {
  const heard: unknown[] = [];
  onReachability((isConnected) => heard.push(isConnected));
  const report = jest.mocked(NetInfo.addEventListener).mock.lastCall?.[0] as (state: object) => void;
  for (const next of reports) {
    if (typeof next === 'number') jest.advanceTimersByTime(next);
    else if (typeof next === 'function') next();
    else report(next);
    jest.advanceTimersByTime(1000);
  }
  expect(heard).toEqual(expected);
});
