import { logFailure } from '@/core/log';
import { storage } from '@/platform/storage';

/** The renderer's session, which holds the bets that were picked but not placed. */
const KEY = 'sessionData';

export const betSlipStorage = {
  /** Null when there is none, or when it can't be read. */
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
