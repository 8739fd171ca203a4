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
import { showFinalAlert } from '@/platform/alert';
import { ThemeProvider } from '@/ui/theme';
import { SplashScreen } from './SplashScreen';

let mockConnected: boolean | undefined;

jest.mock('@/platform/reachability', () => ({
  useIsConnected: () => mockConnected,
  onNetworkBack: () => () => {},
}));
jest.mock('@/platform/alert', () => ({ showFinalAlert: jest.fn() }));
jest.mock('@/core/i18n/i18n', () => ({ waitUntilLoaded: async () => {} }));
jest.mock('@/core/realtime/socket', () => ({ getSocket: jest.fn(), startRealtime: async () => {} }));
jest.mock('./SplashVideo', () => ({ SplashVideo: () => null }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function start(isConnected: boolean | undefined) {
  mockConnected = isConnected;
  const sent: Record<string, number> = {};
  let fail = () => {};
  const store = configureStore({
    reducer: rootReducer,
    middleware: () =>
      new Tuple(() => (next: (action: unknown) => unknown) => (action: unknown) => {
        const { type, onFailure } = action as ReturnType<typeof getInitDataAction>;
        if (onFailure) fail = onFailure;
        sent[type] = (sent[type] ?? 0) + 1;
        return next(action);
      }),
  });
  const app = (
    <Provider store={store}>
      <ThemeProvider value={THEME}>
        <SplashScreen>
          <Text>The app</Text>
        </SplashScreen>
      </ThemeProvider>
    </Provider>
  );
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

  render(app);
  await pass(0);
  return {
    pass,
    dispatch: (action: Action) => act(async () => void store.dispatch(action)),
    failRequest: () => act(() => fail()),
    requests: () => sent[EInitDataActionTypes.GET_INIT_DATA] ?? 0,
  };
}

const initData = setInitDataAction({ LANG: 'en', LANGS: ['en'] }, true);

test('uncovers the app half a second after the language is known', async () => {
  const { pass, dispatch } = await start(true);
  expect(screen.queryByText('The app', { includeHiddenElements: true })).toBeNull();
  await dispatch(initData);
  await pass(499);
  expect(screen.queryByText('The app')).toBeNull();
  expect(screen.queryByText('The app', { includeHiddenElements: true })).toBeTruthy();
  await pass(1);
  expect(screen.queryByText('The app')).toBeTruthy();
});

test('asks for init data again after each failure, with longer pauses, and says so; a slow answer is waited for', async () => {
  const { pass, dispatch, failRequest, requests } = await start(true);
  const pauses = [5_000, 10_000, 20_000, 40_000, 60_000, 60_000];
  for (const [asked, pause] of pauses.entries()) {
    await pass(50_000);
    await failRequest();
    await pass(pause - 1);
    expect(requests()).toBe(asked + 1);
    await pass(1);
  }
  expect(requests()).toBe(pauses.length + 1);

  await failRequest();
  fireEvent.press(screen.getByText('Try again'));
  expect(requests()).toBe(pauses.length + 2);
  expect(screen.queryByText('Try again')).toBeNull();

  await dispatch(initData);
  await pass(600_000);
  expect(requests()).toBe(pauses.length + 2);
});

test('says after the second try that there is no answer, and goes on waiting for one', async () => {
  const { pass, dispatch, requests } = await start(true);
  await pass(19_999);
  expect(screen.queryByText('Try again')).toBeNull();
  await pass(1);
  expect(screen.getByText('Try again')).toBeTruthy();
  expect(requests()).toBe(1);
  await dispatch(initData);
  await pass(500);
  expect(screen.queryByText('The app')).toBeTruthy();
  expect(screen.queryByText('Try again')).toBeNull();
});

test('tells a refused visitor once, and asks no more', async () => {
  const { pass, dispatch, requests } = await start(true);
  await dispatch(setInitMetaAction({ not_allowed: true }));
  await dispatch(setInitMetaAction({ not_allowed: true }));
  await pass(600_000);
  expect(requests()).toBe(1);
  expect(showFinalAlert).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('The app', { includeHiddenElements: true })).toBeNull();
});

test('without a network there is the offline screen, and no request', async () => {
  const { pass, requests } = await start(false);
  await pass(60_000);
  expect(screen.getByText('Press to refresh')).toBeTruthy();
  expect(requests()).toBe(0);
});
