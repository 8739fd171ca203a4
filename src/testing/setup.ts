import { removeWhatPhonesLack } from './phoneEngine';

const { DisplayNames } = Intl;
removeWhatPhonesLack(globalThis);
// The local server, which runs beside the app in a test, names the countries by it.
Object.assign(Intl, { DisplayNames });

// With the preset's own streams an answer of more than 16 KB never ends.
Object.assign(globalThis, { ReadableStream: require('node:stream/web').ReadableStream });

// The preset puts a clock in the place of `performance`, and undici looks for the rest of it when it loads.
Object.assign(performance, { markResourceTiming: () => {} });
const { fetch, Headers, Request, Response } = require('undici') as typeof import('undici');

// The preset's own `fetch` has no native side in a test; with this one the real HTTP service runs.
Object.assign(globalThis, { fetch, Headers, Request, Response });

// The phone's own stores, kept in memory.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock.js'));
jest.mock('@preeternal/react-native-cookie-manager', () => {
  const cookies: Record<string, { name: string; value: string }> = {};
  return {
    get: async () => ({ ...cookies }),
    set: async (_address: string, cookie: { name: string; value: string }) => {
      cookies[cookie.name] = cookie;
    },
    clearByName: async (_address: string, name: string) => delete cookies[name],
  };
});

// Elements measure as a row near the top of the screen, so that what opens beside one does open.
const { default: nativeMethods } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods');
nativeMethods.measure = (done: (...box: number[]) => void) => done(0, 0, 350, 40, 20, 100);

// These have no native side in a test.
require('react-native-gesture-handler/jestSetup');
jest.mock('expo-video', () => ({
  useVideoPlayer: () => ({ addListener: () => ({ remove: () => {} }) }),
  VideoView: () => null,
}));
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('@/platform/biometrics', () => ({ getBiometry: jest.fn() }));

// It does on the phone what Node.js does here.
jest.mock('react-native-quick-crypto', () => require('node:crypto'));
