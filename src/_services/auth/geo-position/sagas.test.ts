import { type Action, combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import createSagaMiddleware from 'redux-saga';
import { setUserLogged } from '@/_services/user/actions';
import { userReducer } from '@/_services/user/reducer';
import { resetOnSessionChange } from '@/core/redux/reset';
import { history } from '@/core/routing/history';
import { setUserLogout, userAuthLogout, userLoginSuccess } from '@/core/session/actions';
import { countSessions } from '@/core/session/playerSession';
import { GeoPositionManager, requestLocationPermission } from '@/platform/geolocation';
import { EPositionError, PositionException } from '@/platform/position';
import { hideModal, showModal } from '@/system/modals/actions';
import { showNotification } from '@/system/notifications/actions';
import { checkGeoPosition, checkGeoPositionResultAction, checkGeoPositionTimer } from './actions';
import { geoPositionSagas } from './sagas';

jest.mock('@/platform/geolocation', () => ({
  requestLocationPermission: jest.fn(),
  GeoPositionManager: { getPosition: jest.fn() },
}));

const sendGeoPosition = jest.fn();
const location = { pathname: '/casino' };

/** Descriptions of the dispatched actions, in order. */
let events: string[];

function start({ signedIn = true } = {}) {
  events = [];
  const sagaMiddleware = createSagaMiddleware({
    context: { API: { GeoPosition: { sendGeoPosition } }, history: { instance: { location } } },
  });
  const listen = () => (next: (action: unknown) => unknown) => (action: unknown) => {
    const event = describe(action as Action);
    if (event) events.push(event);
    return next(action);
  };
  const store = configureStore({
    reducer: resetOnSessionChange(combineReducers({ user: userReducer })),
    middleware: () => new Tuple(countSessions, sagaMiddleware, listen),
  });
  for (const saga of geoPositionSagas) sagaMiddleware.run(saga);
  if (signedIn) store.dispatch(setUserLogged({ _id: 'player' }));
  return store;
}

function describe(action: Action) {
  if (showModal.match(action)) return `show ${action.modal.id}`;
  if (hideModal.match(action)) return `hide ${action.id}`;
  if (userAuthLogout.match(action)) return `sign out${action.disableNavigate ? ' and stay' : ''}`;
  if (setUserLogout.match(action)) return 'signed out';
  if (showNotification.match(action)) return `notice: ${Object.values(action.notification.settings ?? {})}`;
  if (checkGeoPositionResultAction.match(action)) return action.isIn ? 'in' : 'not in';
}

const advance = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  jest.mocked(AppState.addEventListener).mockReturnValue({ remove: () => {} });
  location.pathname = '/casino';
  jest.mocked(GeoPositionManager.getPosition).mockResolvedValue({ coords: { longitude: -79.4, latitude: 43.7 } });
  sendGeoPosition.mockResolvedValue({ is_in: true, next_check_after_sec: 3600 });
});
afterEach(() => jest.useRealTimers());

it('checks the position every 20 s until the player signs out', async () => {
  const store = start();
  store.dispatch(checkGeoPosition(true));
  await advance(0);
  expect(events).toEqual(['show geoPositionInit', 'hide geoPositionInit', 'in']);
  expect(sendGeoPosition).toHaveBeenCalledWith(-79.4, 43.7);

  await advance(19.9);
  expect(sendGeoPosition).toHaveBeenCalledTimes(1);
  await advance(20.2);
  expect(sendGeoPosition).toHaveBeenCalledTimes(3);

  // The newest timer replaces earlier ones.
  store.dispatch(checkGeoPositionTimer(5));
  store.dispatch(checkGeoPositionTimer(60));
  await advance(29);
  expect(sendGeoPosition).toHaveBeenCalledTimes(3);

  store.dispatch(setUserLogout());
  await advance(100);
  store.dispatch(checkGeoPosition());
  await advance(100);
  expect(sendGeoPosition).toHaveBeenCalledTimes(3);
});

it('checks the position during a sign-in, and again after it', async () => {
  const store = start({ signedIn: false });
  store.dispatch(checkGeoPosition(true));
  await advance(0);
  expect(events.at(-1)).toBe('in');

  const player = { _id: 'player' };
  store.dispatch(userLoginSuccess(player));
  store.dispatch(setUserLogged(player));
  await advance(20);
  expect(sendGeoPosition).toHaveBeenCalledTimes(2);
});

it('repeats a check that the player has interrupted by adding missing details, and closes its modal', async () => {
  const store = start();
  jest.mocked(GeoPositionManager.getPosition).mockReturnValueOnce(new Promise(() => {}));
  store.dispatch(checkGeoPosition(true));
  await advance(1);
  store.dispatch(userLoginSuccess({ _id: 'player' }));
  expect(events).toEqual(['show geoPositionInit', 'hide geoPositionInit']);
  await advance(20);
  expect(sendGeoPosition).toHaveBeenCalledTimes(1);
});

it.each([
  { is_in: false, next_check_after_sec: 20 },
  { is_in: true, next_check_after_sec: 0 },
])('signs out after the response %j, and shows the reason after a slow sign-out', async (answer) => {
  sendGeoPosition.mockResolvedValue(answer);
  const store = start();
  store.dispatch(checkGeoPosition());
  await advance(8);
  store.dispatch(setUserLogout());
  await advance(0.4);
  expect(events).toEqual(['sign out', 'signed out']);
  await advance(0.1);
  expect(events.slice(2)).toEqual(['show geoPositionNotIn', 'not in']);
});

it.each([
  ['fails', () => Promise.reject(new Error('No network'))],
  ['sends no data', async () => undefined],
])('keeps the player signed in if the server %s, and checks again', async (_, answer) => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  sendGeoPosition.mockImplementationOnce(answer);
  start().dispatch(checkGeoPosition(true));
  await advance(0);
  expect(events).toEqual(['show geoPositionInit', 'hide geoPositionInit', 'not in']);
  expect(log).toHaveBeenCalledWith('serverMessage500', expect.anything());
  await advance(20);
  expect(events.at(-1)).toBe('in');
});

it('cancels a sign-in whose position can’t be checked, shows a notice and redirects to the sign-in page', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  sendGeoPosition.mockRejectedValueOnce(new Error('No answer'));
  const store = start({ signedIn: false });
  store.dispatch(checkGeoPosition(true));
  await advance(1);
  expect(events.slice(2)).toEqual(['sign out and stay', 'not in']);
  store.dispatch(setUserLogout());
  await advance(1);
  expect(events.slice(4)).toEqual(['signed out', 'notice: We could not check your position. Please try again.']);
  expect(history.location.pathname).toMatch(/\/login$/);
});

const { getPosition } = GeoPositionManager;
it.each([
  ['denied', requestLocationPermission, EPositionError.DENIED, 'geoPositionDenied'],
  ['switched off', getPosition, EPositionError.UNAVAILABLE, 'geoPositionGPSDenied'],
  ['never found', getPosition, undefined, 'geoPositionDenied'],
])('signs out if the position is %s', async (_, failing, code, modal) => {
  jest
    .mocked(failing as () => Promise<never>)
    .mockImplementation(() => (code ? Promise.reject(new PositionException(code)) : new Promise(() => {})));
  location.pathname = '/de/login';

  const store = start();
  store.dispatch(checkGeoPosition(true));
  await advance(code ? 0 : 60);
  expect(events).toEqual(['show geoPositionInit', 'hide geoPositionInit', 'sign out and stay', 'not in']);
  store.dispatch(setUserLogout());
  await advance(0.5);
  expect(events.at(-1)).toBe(`show ${modal}`);
  expect(sendGeoPosition).not.toHaveBeenCalled();
});

it('searches again each time the player returns from another app', async () => {
  const returnToApp = () => jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('active');
  jest.mocked(getPosition).mockReturnValueOnce(new Promise(() => {}));
  start().dispatch(checkGeoPosition());
  await advance(29);

  jest.mocked(getPosition).mockRejectedValueOnce(new PositionException(EPositionError.UNAVAILABLE));
  AppState.currentState = 'background';
  returnToApp();
  await advance(300);
  AppState.currentState = 'active';
  expect(events).toEqual([]);

  returnToApp();
  await advance(0);
  expect(events).toEqual(['in']);
});
