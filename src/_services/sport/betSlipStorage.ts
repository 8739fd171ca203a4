import { storage } from '@/platform/storage';

/** Storage key of the sportsbook's session, which contains the selected bets. */
const KEY = 'sessionData';

export const betSlipStorage = {
  /** Returns null if no session is stored. */
  read: async () => (await storage.get(KEY)) ?? null,
  write: (session: unknown) => storage.set(KEY, JSON.stringify(session ?? null)),
  clear: () => storage.remove(KEY),
};
