import { type Id, isSameId } from '@/core/http/readers';
import { storage } from '@/platform/storage';

/** Storage key of the sportsbook's session, which contains the selected bets. */
const KEY = 'sessionData';
/** Storage key for the id of the player who selected the bets. */
const OWNER_KEY = 'sessionDataOwner';

export const betSlipStorage = {
  /** Returns null if the session belongs to another player, whose sign-in has expired without clearing it. */
  async read(player?: Id) {
    const owner = await storage.get(OWNER_KEY);
    // Visitors always get the session, because they may be its owner.
    return player && owner && !isSameId(owner, player) ? null : ((await storage.get(KEY)) ?? null);
  },
  // `write` and `clear` start both of their steps at once. Otherwise one could run between the steps of the other, and
  // leave a player's bets without their owner, to the next player.
  async write(session: unknown, player?: Id) {
    const storingOwner = player && storage.set(OWNER_KEY, String(player));
    await Promise.all([storingOwner, storage.set(KEY, JSON.stringify(session ?? null))]);
  },
  /** Removes the owner last: if the app ends in between, the bets must not be left to the next player. */
  async clear() {
    await Promise.all([storage.remove(KEY), storage.remove(OWNER_KEY)]);
  },
};
