import { logFailure } from '@/core/log';
import { storage } from '@/platform/storage';

/** Storage key of the sportsbook's session, which contains the selected bets. */
const KEY = 'sessionData';

export const betSlipStorage = {
  /** Returns null if there is none, or after a read error. */
  async read() {
    try {
      return (await storage.get(KEY)) ?? null;
    } catch (error) {
      logFailure(error);
      return null;
    }
  },
  write: (session: unknown) => storage.set(KEY, JSON.stringify(session ?? null)),
  clear: () => storage.remove(KEY),
};
