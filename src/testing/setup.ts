import { removeMissingFeatures } from './phoneEngine';

globalThis.isSpreadOff = true;

const { DisplayNames } = Intl;
removeMissingFeatures(globalThis);
// The local server runs in the same process and needs this for the names of countries.
Object.assign(Intl, { DisplayNames });

// With the preset's streams, responses of more than 16 KB never end.
Object.assign(globalThis, { ReadableStream: require('node:stream/web').ReadableStream });

// The preset replaces `performance`, and undici needs this function of it.
Object.assign(performance, { markResourceTiming: () => {} });
const { fetch, Headers, Request, Response } = require('undici') as typeof import('undici');

// The preset's `fetch` needs native code. With this one the real HTTP service works.
Object.assign(globalThis, { fetch, Headers, Request, Response });

// The phone's storage, in memory.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock.js'));
jest.mock('@preeternal/react-native-cookie-manager', () => {
  const servers: Record<string, Record<string, { name: string; value: string }>> = {};
  const cookiesOf = (address: string) => {
    servers[address] ??= {};
    return servers[address];
  };
  return {
    get: async (address: string) => ({ ...cookiesOf(address) }),
    set: async (address: string, cookie: { name: string; value: string; expires: string }) => {
      if (Date.parse(cookie.expires) > Date.now()) cookiesOf(address)[cookie.name] = cookie;
      else delete cookiesOf(address)[cookie.name];
    },
    clearByName: async (address: string, name: string) => delete cookiesOf(address)[name],
  };
});

// All elements have this position and size, so that drop-downs can open.
const { default: nativeMethods } = jest.requireActual('@react-native/jest-preset/jest/MockNativeMethods');
nativeMethods.measure = (done: (...box: number[]) => void) => done(0, 0, 350, 40, 20, 100);

// Modules that need native code.
require('react-native-gesture-handler/jestSetup');
jest.mock('expo-video', () => ({
  useVideoPlayer: () => ({ addListener: () => ({ remove: () => {} }) }),
  VideoView: () => null,
}));
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('@/platform/biometrics', () => ({ getBiometry: jest.fn() }));

// On phones it provides the same functions as Node.js.
jest.mock('react-native-quick-crypto', () => require('node:crypto'));
