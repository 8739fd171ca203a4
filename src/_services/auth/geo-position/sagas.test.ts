import { type Action, combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { setUserLogged } from '@/_services/user/actions';
import { userReducer } from '@/_services/user/reducer';
import { resetOnSessionChange } from '@/core/redux/preserve';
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

/** The dispatched modals and results, in order. */
let noticed: string[];

function start({ signedIn = true } = {}) {
  noticed = [];
  const workflows = createSagaMiddleware({
    context: { API: { GeoPosition: { sendGeoPosition } }, history: { instance: { location } } },
  });
  const notice = () => (next: (action: unknown) => unknown) => (action: unknown) => {
    const seen = describe(action as Action);
    if (seen) noticed.push(seen);
    return next(action);
  };
  const store = configureStore({
    reducer: resetOnSessionChange(combineReducers({ user: userReducer })),
    middleware: () => new Tuple(countSessions, workflows, notice),
  });
  for (const saga of geoPositionSagas) workflows.run(saga);
  if (signedIn) store.dispatch(setUserLogged({ _id: 'player' }));
  return store;
}

function describe(action: Action) {
  if (showModal.match(action)) return `show ${action.modal.id}`;
  if (hideModal.match(action)) return `hide ${action.id}`;
  if (userAuthLogout.match(action)) return `sign out${action.disableNavigate ? ' and stay' : ''}`;
  if (setUserLogout.match(action)) return 'signed out';
  if (showNotification.match(action)) return `tell ${Object.values(action.notification.settings ?? {})}`;
  if (checkGeoPositionResultAction.match(action)) return action.isIn ? 'in' : 'not in';
}

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  location.pathname = '/casino';
  jest.mocked(GeoPositionManager.getPosition).mockResolvedValue({ coords: { longitude: -79.4, latitude: 43.7 } });
  sendGeoPosition.mockResolvedValue({ is_in: true, next_check_after_sec: 3600 });
});
afterEach(() => jest.useRealTimers());

it('looks again every 20 s while the player is in, and ends with the sign-out', async () => {
  const store = start();
  store.dispatch(checkGeoPosition(true));
  await pass(0);
  expect(noticed).toEqual(['show geoPositionInit', 'hide geoPositionInit', 'in']);
  expect(sendGeoPosition).toHaveBeenCalledWith(-79.4, 43.7);

  await pass(19.9);
  expect(sendGeoPosition).toHaveBeenCalledTimes(1);
  await pass(20.2);
  expect(sendGeoPosition).toHaveBeenCalledTimes(3);

  // The newest plan counts.
  store.dispatch(checkGeoPositionTimer(5));
  store.dispatch(checkGeoPositionTimer(60));
  await pass(59);
  expect(sendGeoPosition).toHaveBeenCalledTimes(3);

  store.dispatch(setUserLogout());
  await pass(100);
  store.dispatch(checkGeoPosition());
  await pass(100);
  expect(sendGeoPosition).toHaveBeenCalledTimes(3);
});

it('lets a sign-in that goes on without a player be checked, and looks again once the player is in', async () => {
  const store = start({ signedIn: false });
  store.dispatch(checkGeoPosition(true));
  await pass(0);
  expect(noticed.at(-1)).toBe('in');

  const player = { _id: 'player' };
  store.dispatch(userLoginSuccess(player));
  store.dispatch(setUserLogged(player));
  await pass(20);
  expect(sendGeoPosition).toHaveBeenCalledTimes(2);
});

it.each([
  { is_in: false, next_check_after_sec: 20 },
  { is_in: true, next_check_after_sec: 0 },
])('signs out on %j, and explains it when a slow sign-out has ended', async (answer) => {
  sendGeoPosition.mockResolvedValue(answer);
  const store = start();
  store.dispatch(checkGeoPosition());
  await pass(8);
  store.dispatch(setUserLogout());
  await pass(0.4);
  expect(noticed).toEqual(['sign out', 'signed out']);
  await pass(0.1);
  expect(noticed.slice(2)).toEqual(['show geoPositionNotIn', 'not in']);
});

it.each([
  ['fails', () => Promise.reject(new Error('No network'))],
  ['says nothing', async () => undefined],
])('keeps the player when the server %s, and looks again', async (_, answer) => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  sendGeoPosition.mockImplementationOnce(answer);
  start().dispatch(checkGeoPosition(true));
  await pass(0);
  expect(noticed).toEqual(['show geoPositionInit', 'hide geoPositionInit', 'not in']);
  expect(log).toHaveBeenCalledWith('serverMessage500', expect.anything());
  await pass(20);
  expect(noticed.at(-1)).toBe('in');
});

it('ends a sign-in that cannot be checked, says so, and leads to where it can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  sendGeoPosition.mockRejectedValueOnce(new Error('No answer'));
  const store = start({ signedIn: false });
  store.dispatch(checkGeoPosition(true));
  await pass(1);
  expect(noticed.slice(2)).toEqual(['sign out and stay', 'not in']);
  store.dispatch(setUserLogout());
  await pass(1);
  expect(noticed.slice(4)).toEqual(['signed out', 'tell We could not check your position. Please try again.']);
  expect(history.location.pathname).toMatch(/\/login$/);
});

const { getPosition } = GeoPositionManager;
it.each([
  ['refused', requestLocationPermission, EPositionError.DENIED, 'geoPositionDenied'],
  ['switched off', getPosition, EPositionError.UNAVAILABLE, 'geoPositionGPSDenied'],
  ['never found', getPosition, undefined, 'geoPositionDenied'],
])('signs out when the position is %s', async (_, failing, code, modal) => {
  jest
    .mocked(failing as () => Promise<never>)
    .mockImplementation(() => (code ? Promise.reject(new PositionException(code)) : new Promise(() => {})));
  location.pathname = '/de/login';

  const store = start();
  store.dispatch(checkGeoPosition(true));
  await pass(code ? 0 : 30);
  expect(noticed).toEqual(['show geoPositionInit', 'hide geoPositionInit', 'sign out and stay', 'not in']);
  store.dispatch(setUserLogout());
  await pass(0.5);
  expect(noticed.at(-1)).toBe(`show ${modal}`);
  expect(sendGeoPosition).not.toHaveBeenCalled();
});
