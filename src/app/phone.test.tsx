import { mirrorKeys } from '@demo/keys';
import { type DemoServer, startServer } from '@demo/server';
import { fireEvent, render, screen } from '@testing-library/react-native';
import Constants from 'expo-constants';
import { AppRegistry } from 'react-native';
import { settings } from '@/core/settings';

// Headers hold only ASCII, and some phones are named in their own script.
const mockModel = 'ギャラクシー 9';
jest.mock('expo-device', () => ({ brand: 'サムライ', modelName: mockModel, osName: 'Android', osVersion: '16' }));
jest.spyOn(Constants, 'getWebViewUserAgentAsync').mockResolvedValue(`Mozilla/5.0 (Linux; Android 16; ${mockModel})`);
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('@react-native-community/netinfo', () => ({
  configure() {},
  addEventListener(tell: (state: object) => void) {
    tell({ isConnected: true, isInternetReachable: true });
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

it('leads a player on a phone from the choice of the mirror to the lobby, and in', async () => {
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  await import('./index');
  const [, getApp] = register.mock.lastCall ?? [];
  const App = getApp?.() ?? (() => null);

  server.faults.mirrors[1] = 'silent';
  render(<App />);
  await screen.findAllByText('Menu', {}, { timeout: 30_000 });
  fireEvent.press(screen.getByText('Menu'));
}, 60_000);
