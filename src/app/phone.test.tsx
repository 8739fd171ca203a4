/*
 * Renders the app's registered root component against the demo server, from its entry file to a
 * signed-in player. Device, network and safe area are mocked and the mirrors are set before the
 * test imports `./index`, so the app sees these values when it starts.
 */
import { mirrorKeys } from '@demo/keys';
import { type DemoServer, startServer } from '@demo/server';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import Constants from 'expo-constants';
import { AppRegistry, DeviceEventEmitter, StyleSheet } from 'react-native';
import { settings } from '@/core/settings';
import { machineLoad } from '@/testing/machineLoad';

// Headers can contain only ASCII, but some phones have names in other scripts.
const mockModel = 'ギャラクシー 9';
// Jest moves the mock above the other code and allows its factory to use only outside variables
// whose names start with "mock".
jest.mock('expo-device', () => ({ brand: 'サムライ', modelName: mockModel, osName: 'Android', osVersion: '16' }));
jest.spyOn(Constants, 'getWebViewUserAgentAsync').mockResolvedValue(`Mozilla/5.0 (Linux; Android 16; ${mockModel})`);
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
// Reports a connection as soon as a listener is added, so the app doesn't start as offline.
jest.mock('@react-native-community/netinfo', () => ({
  configure() {},
  addEventListener(listener: (state: object) => void) {
    listener({ isConnected: true, isInternetReachable: true });
    return () => {};
  },
}));

let server: DemoServer;
beforeAll(async () => {
  server = await startServer();
  settings.mirrors = [`${server.address}/mirror-2`, server.address];
  settings.mirrorCertificate = mirrorKeys().certificate;
});
afterAll(() => server.close());

it('starts on a phone, shows the lobby and signs a player in', async () => {
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  await import('./index');
  // The second argument of `registerComponent` is a function that returns the component. If
  // nothing was registered, an empty component is rendered and the search for the lobby fails.
  const [, getApp] = register.mock.lastCall ?? [];
  const App = getApp?.() ?? (() => null);

  // "mirror-2" is first in the list of mirrors, so the app has to move on to the second address.
  server.faults.mirrors[2] = 'refusing';
  render(<App />);
  // The whole app is compiled in the meantime.
  await screen.findAllByLabelText(/^Cherry Parade/, {}, { timeout: 200_000 * machineLoad() });

  fireEvent.press(screen.getByText('Log in'));
  fireEvent.changeText(await screen.findByPlaceholderText('Email'), 'emma@velmora.example');
  fireEvent.changeText(screen.getByPlaceholderText('Password'), 'Velmora1');

  // The keyboard covers the app, so the page has to end above it.
  const room = () => StyleSheet.flatten(screen.getByTestId('page-area').props.style).marginBottom;
  const before = room();
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } }));
  expect(room()).toBe(300);
  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(room()).toBe(before);

  // A press on a disabled button has no effect, so the test waits until the form accepts the
  // input.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Sign in' })).toBeEnabled());
  fireEvent.press(screen.getByRole('button', { name: 'Sign in' }));
  await screen.findAllByText(/1,284\.50/);
  // Removes the app before `afterAll` closes the server that it talks to.
  screen.unmount();
});
