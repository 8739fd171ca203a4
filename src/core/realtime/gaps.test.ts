import createSagaMiddleware from 'redux-saga';
import { onAppState } from '@/platform/appState';
import { onNetworkBack } from '@/platform/reachability';
import { gapsSaga } from './gaps';
import { onConnection } from './newConnections';

let mockConnected = false;
jest.mock('./socket', () => ({ getSocket: () => ({ connected: mockConnected }) }));
jest.mock('./newConnections', () => ({ onConnection: jest.fn() }));
jest.mock('@/platform/appState', () => ({ onAppState: jest.fn() }));
jest.mock('@/platform/reachability', () => ({ onNetworkBack: jest.fn() }));

const connect = () => {
  mockConnected = true;
  jest.mocked(onConnection).mock.lastCall?.[0]();
};
const lose = () => {
  mockConnected = false;
};
const findNetwork = () => jest.mocked(onNetworkBack).mock.lastCall?.[0]();
const comeBack = () => jest.mocked(onAppState).mock.lastCall?.[0]('active');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['after the time before the first connection', [connect], 1],
  ['after each cut', [connect, lose, connect, lose, connect], 3],
  ['after a return to the app, whose connection may have slept', [connect, 60_000, comeBack], 2],
  [
    'once for what network, app and connection report',
    [lose, findNetwork, 1_000, comeBack, 2_000, connect, comeBack],
    1,
  ],
  ['once the network is back without a connection', [lose, findNetwork, 10_000], 1],
])('says that events were missed %s', async (_, happens, times) => {
  lose();
  const dispatch = jest.fn();
  const workflows = createSagaMiddleware();
  workflows({ dispatch, getState: () => ({}) })(dispatch);
  const task = workflows.run(gapsSaga);
  for (const next of happens) {
    if (typeof next === 'number') await jest.advanceTimersByTimeAsync(next);
    else next();
  }
  expect(dispatch).toHaveBeenCalledTimes(times);
  task.cancel();
});
