import { type Id, isSameId } from '@/core/http/readers';
import { storage } from '@/platform/storage';

/** Storage key of the sportsbook's session, which contains the selected bets. */
const KEY = 'sessionData';
/** Storage key for the id of the player who selected the bets. Missing if only visitors have selected any. */
const OWNER_KEY = 'sessionDataOwner';

export const betSlipStorage = {
  /**
   * Returns null if no session is stored, or if it belongs to another player. That player's sign-in may have expired
   * while the app was closed, so no sign-out has cleared the bets.
   */
  async read(player?: Id) {
    const owner = await storage.get(OWNER_KEY);
    return player && owner && !isSameId(owner, player) ? null : ((await storage.get(KEY)) ?? null);
  },
  async write(session: unknown, player?: Id) {
    if (player) await storage.set(OWNER_KEY, String(player));
    await storage.set(KEY, JSON.stringify(session ?? null));
  },
  async clear() {
    await storage.remove(OWNER_KEY);
    await storage.remove(KEY);
  },
};
