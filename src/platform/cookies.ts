import CookieManager from '@preeternal/react-native-cookie-manager';

/** Cookies that are sent with requests to an address, including the server's session cookie. */
export const cookies = {
  get: async (address: string, name: string): Promise<string | undefined> =>
    (await CookieManager.get(address))[name]?.value,

  /** Always undefined: native cookies can't be read synchronously. */
  getSync: (_name: string): string | undefined => undefined,

  set: async (address: string, name: string, value: string, expires: Date) => {
    await CookieManager.set(address, { name, value, path: '/', expires: expires.toISOString() });
  },

  names: async (address: string) => Object.keys(await CookieManager.get(address)),

  remove: async (address: string, name: string) => {
    try {
      // On iOS web views have a cookie store of their own, which would restore the cookie.
      await CookieManager.clearByName(address, name, { iosCookieStore: 'webKit' });
      await CookieManager.clearByName(address, name);
    } catch {
      // Android's older web views can't delete a single cookie, but they drop an expired one.
      await cookies.set(address, name, '', new Date(0));
    }
  },
};
