import { decodeValue } from './decodeValue';
import { getOrigin } from './origins';

function getSync(name: string) {
  const prefix = `${encodeURIComponent(name)}=`;
  const cookie = document.cookie.split('; ').find((entry) => entry.startsWith(prefix));
  return cookie === undefined ? undefined : decodeValue(cookie.slice(prefix.length));
}

function write(name: string, value: string, expires: Date) {
  // biome-ignore lint/suspicious/noDocumentCookie: the newer cookie store is missing in some browsers
  document.cookie = `${encodeURIComponent(name)}=${encodeURIComponent(value)}; path=/; SameSite=Lax; expires=${expires.toUTCString()}`;
}

/** A browser page can only access the cookies of its own server. Only `names` is also called for other servers. */
export const cookies = {
  get: async (_address: string, name: string) => getSync(name),
  getSync,
  names: async (address: string) =>
    getOrigin(address) === location.origin
      ? document.cookie.split('; ').map((entry) => decodeValue(entry.split('=')[0] ?? ''))
      : [],
  set: async (_address: string, name: string, value: string, expires: Date) => write(name, value, expires),
  remove: async (_address: string, name: string) => write(name, '', new Date(0)),
};
