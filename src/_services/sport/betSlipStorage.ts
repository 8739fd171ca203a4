import { storage } from '@/platform/storage';

/** Storage key of the sportsbook's session, which contains the selected bets. */
const KEY = 'sessionData';
/** Storage key of the player's id who selected the bets. Missing for bets that only visitors have selected. */
const OWNER_KEY = 'sessionDataOwner';

export const betSlipStorage = {
  /**
   * Returns null if no session is stored, or one of another player. That player's own session may have ended without a
   * sign-out, while the app was closed.
   */
  async read(player?: string) {
    const owner = await storage.get(OWNER_KEY);
    return player && owner && owner !== player ? null : ((await storage.get(KEY)) ?? null);
  },
  async write(session: unknown, player?: string) {
    if (player) await storage.set(OWNER_KEY, player);
    await storage.set(KEY, JSON.stringify(session ?? null));
  },
  async clear() {
    await storage.remove(OWNER_KEY);
    await storage.remove(KEY);
  },
};
