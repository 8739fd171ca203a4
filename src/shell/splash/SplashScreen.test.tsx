/*
 * Tests what the splash shows and when it requests init data, with the app's reducers but without
 * sagas or a server. The helper `start` renders the splash around a text and returns the controls:
 * a test moves the fake clock, plays the server by dispatching data or failing a request, and
 * counts the requests that reached the store. The network state is a module variable that the
 * mocked hook reads during a render, so a change takes effect only with the next render.
 */
import { type Action, configureStore, Tuple } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { THEME } from '@themes/94';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import rootReducer from '@/app/reducers';
import {
  EInitDataActionTypes,
  type getInitDataAction,
  setInitDataAction,
  setInitMetaAction,
} from '@/core/init-data/actions';
import { showBlockingAlert } from '@/platform/alert';
import { ThemeProvider } from '@/ui/theme';
import { SplashScreen } from './SplashScreen';

/**
 * The name must begin with "mock": jest moves the jest.mock calls to the top, and rejects
 * factories that refer to other outside variables.
 */
let mockConnected: boolean | undefined;

jest.mock('@/platform/reachability', () => ({
  ...jest.requireActual('@/platform/reachability'),
  useIsConnected: () => mockConnected,
}));
jest.mock('@/platform/alert', () => ({ showBlockingAlert: jest.fn() }));
jest.mock('@/core/language/i18n', () => ({ waitUntilLoaded: async () => {} }));
jest.mock('@/core/realtime/socket', () => ({
  getSocket: jest.fn(),
  onSocket: () => () => {},
  startRealtime: async () => {},
}));
jest.mock('./SplashVideo', () => ({ SplashVideo: () => null }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function start(isConnected: boolean | undefined) {
  mockConnected = isConnected;
  const actionCounts: Record<string, number> = {};
  // Becomes the `onFailure` of the latest request. Before the first one, failRequest does nothing.
  let fail = () => {};
  const store = configureStore({
    reducer: rootReducer,
    // This is the only middleware, so nothing answers a request: it stays open until the test
    // dispatches data or calls failRequest.
    middleware: () =>
      new Tuple(() => (next: (action: unknown) => unknown) => (action: unknown) => {
        const { type, onFailure } = action as ReturnType<typeof getInitDataAction>;
        if (onFailure) fail = onFailure;
        actionCounts[type] = (actionCounts[type] ?? 0) + 1;
        return next(action);
      }),
  });
  // Creates new elements on each call. React may skip the render if it gets the same element
  // again, and then `mockConnected` wouldn't be read.
  const createApp = () => (
    <Provider store={store}>
      <ThemeProvider value={THEME}>
        <SplashScreen>
          <Text>The app</Text>
        </SplashScreen>
      </ThemeProvider>
    </Provider>
  );
  const advance = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

  render(createApp());
  // Lets the mocked promises settle before the test makes its first check.
  await advance(0);
  return {
    advance,
    reconnect: async () => {
      // The loop assigns directly to `mockConnected`, and so renders once offline and once online.
      for (mockConnected of [false, true]) {
        screen.rerender(createApp());
        await advance(0);
      }
    },
    dispatch: (action: Action) => act(async () => void store.dispatch(action)),
    failRequest: () => act(() => fail()),
    requests: () => actionCounts[EInitDataActionTypes.GET_INIT_DATA] ?? 0,
  };
}

const initData = setInitDataAction({ LANG: 'en', LANGS: ['en'] }, true);

test('shows the app half a second after init data has arrived', async () => {
  const { advance, dispatch } = await start(true);
  // At this point the app isn't even mounted. After init data it is mounted but hidden, which is
  // why the later checks differ only in `includeHiddenElements`.
  expect(screen.queryByText('The app', { includeHiddenElements: true })).toBeNull();
  await dispatch(initData);
  await advance(499);
  expect(screen.queryByText('The app')).toBeNull();
  expect(screen.queryByText('The app', { includeHiddenElements: true })).toBeTruthy();
  await advance(1);
  expect(screen.queryByText('The app')).toBeTruthy();
});

test('retries init data with growing delays, and shows an error, but doesn’t cancel a slow request', async () => {
  const { advance, dispatch, failRequest, requests } = await start(true);
  // The delay doubles from 5 s, and stays at 60 s once it gets there.
  const delays = [5_000, 10_000, 20_000, 40_000, 60_000, 60_000];
  for (const [retry, delay] of delays.entries()) {
    // The request stays open for 50 s. If a slow one were cancelled or repeated in that time, the
    // count below would be too high.
    await advance(50_000);
    await failRequest();
    await advance(delay - 1);
    expect(requests()).toBe(retry + 1);
    await advance(1);
  }
  expect(requests()).toBe(delays.length + 1);

  await failRequest();
  fireEvent.press(screen.getByText('Try again'));
  // The press sends a request at once, without the clock moving: one first request, six retries
  // and this one make eight.
  expect(requests()).toBe(delays.length + 2);
  expect(screen.queryByText('Try again')).toBeNull();

  await dispatch(initData);
  // Ten minutes are far longer than the longest delay, so a retry that was still planned would
  // show up in the count.
  await advance(600_000);
  expect(requests()).toBe(delays.length + 2);
});

test('shows an error after 20 s without a response, and keeps waiting for it', async () => {
  const { advance, dispatch, requests } = await start(true);
  await advance(19_999);
  expect(screen.queryByText('Try again')).toBeNull();
  await advance(1);
  expect(screen.getByText('Try again')).toBeTruthy();
  expect(requests()).toBe(1);
  await dispatch(initData);
  await advance(500);
  expect(screen.queryByText('The app')).toBeTruthy();
  expect(screen.queryByText('Try again')).toBeNull();
});

test('requests old init data again when the network is back, until a request succeeds', async () => {
  const { advance, dispatch, failRequest, reconnect, requests } = await start(true);
  await dispatch(initData);
  await reconnect();
  // The data has only just arrived, so a reconnection alone is no reason to request it again.
  expect(requests()).toBe(1);

  await advance(600_000);
  await reconnect();
  expect(requests()).toBe(2);
  await failRequest();
  await reconnect();
  expect(requests()).toBe(3);
  // The third request has neither failed nor been answered, and a further reconnection doesn't add
  // another one to it.
  await reconnect();
  expect(requests()).toBe(3);
});

test('shows the alert for a blocked visitor once, and sends no further requests', async () => {
  const { advance, dispatch, requests } = await start(true);
  await dispatch(setInitMetaAction({ not_allowed: true }));
  await dispatch(setInitMetaAction({ not_allowed: true }));
  await advance(600_000);
  expect(requests()).toBe(1);
  expect(showBlockingAlert).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('The app', { includeHiddenElements: true })).toBeNull();
});

test('shows the offline screen and sends no request without a network', async () => {
  const { advance, requests } = await start(false);
  await advance(60_000);
  expect(screen.getByText('Press to refresh')).toBeTruthy();
  expect(requests()).toBe(0);
});
