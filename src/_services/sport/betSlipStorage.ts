import { type Id, isSameId } from '@/core/http/readers';
import { storage } from '@/platform/storage';

/** Storage key of the sportsbook's session, which contains the selected bets. */
const KEY = 'sessionData';
/** Storage key for the id of the player who selected the bets. Missing if only visitors have selected any. */
const OWNER_KEY = 'sessionDataOwner';

export const betSlipStorage = {
  /**
   * Returns the stored session. Null if there is none, or if it belongs to another player. That happens if a sign-in
   * has expired while the app was closed, since only a sign-out clears the session. Visitors always get it, because
   * they may be its owner.
   */
  async read(player?: Id) {
    const owner = await storage.get(OWNER_KEY);
    return player && owner && !isSameId(owner, player) ? null : ((await storage.get(KEY)) ?? null);
  },
  // `write` and `clear` may run at the same time. They start both of their steps at once, so that no step of the other
  // comes in between: it could leave a player's bets without their owner, to the next player.
  async write(session: unknown, player?: Id) {
    const storingOwner = player && storage.set(OWNER_KEY, String(player));
    await Promise.all([storingOwner, storage.set(KEY, JSON.stringify(session ?? null))]);
  },
  /** Removes the owner last: if the app ends in between, the bets must not be left to the next player. */
  async clear() {
    await Promise.all([storage.remove(KEY), storage.remove(OWNER_KEY)]);
  },
};
