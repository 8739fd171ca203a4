/*
 * Checks that a late response to a request of one player doesn't change anything for the next one.
 * Each row delays one request, starts it as "emma", signs her out and signs "noah" in while the
 * response is still outstanding. Once all requests have finished, player, page, modals and token
 * must be those of "noah".
 */
import { waitFor } from '@testing-library/react-native';
import { postAuthLogin } from '@/_services/auth/authentication/actions';
import { setUserEmailChangeAction } from '@/_services/auth/email-confirmation/actions';
import { checkGeoPosition } from '@/_services/auth/geo-position/actions';
import { getUserField } from '@/_services/user/selectors';
import { getInitDataAction } from '@/core/init-data/actions';
import { history } from '@/core/routing/history';
import { userAuthLogout } from '@/core/session/actions';
import { GeoPositionManager } from '@/platform/geolocation';
import { getModals } from '@/system/modals/selectors';
import { type StartedApp, startApp } from '@/testing/startApp';

// Jest moves this call above the imports, so the app gets the mock, too. `getPosition` has no
// result until the row for the location check sets one.
jest.mock('@/platform/geolocation', () => ({
  requestLocationPermission: async () => {},
  GeoPositionManager: { getPosition: jest.fn() },
}));

/** Delay of the slow response, in ms. */
const DELAY = 1500;
const TRACKING = '/jsapi/geo/on_ca_tracking';

let app: StartedApp;
beforeAll(async () => {
  app = await startApp({
    extra: [
      ({ http }) => {
        // Replaces the answer to each tracking request. `startsWith` also matches an address with
        // a query, and other answers pass unchanged.
        http.addHook('preSerialization', async ({ url }, _, answer) =>
          url.startsWith(TRACKING) ? { data: { is_in: false } } : answer,
        );
      },
    ],
  });
  app.store.dispatch(getInitDataAction());
  await waitFor(() => expect(app.API.InitData.service.sid).not.toBe(''));
});
afterAll(() => app.server.close());

const player = () => getUserField('email')(app.store.getState());
const signOut = () => void app.store.dispatch(userAuthLogout());

async function signIn(name: string, path: string) {
  const login = `${name}@velmora.example`;
  app.store.dispatch(postAuthLogin({ login, password: 'Velmora1' }, undefined, path));
  // Waits for player and page together, so that the navigation after the sign-in is over before a
  // test goes on.
  await waitFor(() => expect([player(), history.location.pathname]).toEqual([login, path]));
}

it.each([
  ['a second press on "Log out"', '/jsapi/user/logout', signOut],
  ['the change of language on sign-out', '/jsapi/user/change/lang', () => {}],
  [
    'the location check',
    TRACKING,
    () => {
      jest.mocked(GeoPositionManager.getPosition).mockResolvedValue({ coords: { longitude: 0, latitude: 0 } });
      app.store.dispatch(checkGeoPosition());
    },
  ],
  [
    'a change of the e-mail address',
    '/jsapi/user/save_and_resend_confirmation_email',
    () => void app.store.dispatch(setUserEmailChangeAction('player-emma', 'emma.new@velmora.example')),
  ],
])('does not affect the next player if the response to %s arrives late', async (_, path, start) => {
  await signIn('emma', '/casino');
  app.server.faults.add({ path, delay: DELAY, times: 1 });
  start();
  // Gives the request time to leave before the sign-out. The response takes 1500 ms, so it is
  // still outstanding then. `times: 1` delays a single request: in the first row that is the first
  // logout, while the second one is answered normally. The language row starts nothing, because
  // the sign-out itself sends that request.
  await new Promise((resolve) => setTimeout(resolve, 100));
  signOut();
  await waitFor(() => expect(player()).toBeUndefined());

  await signIn('noah', '/live-casino');
  const { service } = app.API.InitData;
  const token = service.xsrfToken;
  // The delayed response arrives here at the latest. The token was read before, so a late response
  // that replaces it is noticed.
  await app.requests.finished();
  expect({
    player: player(),
    path: history.location.pathname,
    modals: getModals(app.store.getState()),
    token: service.xsrfToken,
  }).toEqual({ player: 'noah@velmora.example', path: '/live-casino', modals: [], token });
  // The next row signs "emma" in again and needs a signed-out app for that.
  signOut();
  await waitFor(() => expect(player()).toBeUndefined());
});
