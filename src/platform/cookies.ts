import CookieManager from '@preeternal/react-native-cookie-manager';

/** The cookies that go with requests to an address, those of the server's session included. */
export const cookies = {
  get: async (address: string, name: string): Promise<string | undefined> =>
    (await CookieManager.get(address))[name]?.value,

  /** The phone's store can't be read at once. */
  getSync: (_name: string): string | undefined => undefined,

  set: async (address: string, name: string, value: string, expires: Date) => {
    await CookieManager.set(address, { name, value, path: '/', expires: expires.toISOString() });
  },

  names: async (address: string) => Object.keys(await CookieManager.get(address)),

  /** On iOS web views keep copies of their own, and would bring it back. */
  remove: async (address: string, name: string) => {
    await CookieManager.clearByName(address, name, { iosCookieStore: 'webKit' });
    await CookieManager.clearByName(address, name);
  },
};
