import { storage } from './storage';

const ID_KEY = 'device_id';
const VERSION = '1.0.0';

export const device = {
  brand: 'Browser',
  model: navigator.platform,
  systemName: 'Web',
  systemVersion: '',
  bundleId: 'app.velmora.client',
  version: VERSION,
  buildNumber: '1',
  readableVersion: `${VERSION}.1`,

  getUserAgent: async () => navigator.userAgent,

  getUniqueId: () => {
    uniqueId ??= readOrCreateId();
    return uniqueId;
  },
};

/** Shared by the HTTP services, which ask for it at once. In a new browser, each would create another ID otherwise. */
let uniqueId: Promise<string> | undefined;

/** Returns a random ID stored in the browser, which has none of its own. */
async function readOrCreateId() {
  const storedId = await storage.get(ID_KEY);
  if (storedId) return storedId;
  const id = Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );
  await storage.set(ID_KEY, id);
  return id;
}
