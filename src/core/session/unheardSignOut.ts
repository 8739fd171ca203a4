import { logFailure } from '@/core/log';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';

const KEY = ELocalStorageKeys.UNHEARD_SIGN_OUT;

/** Spares every request a look into the phone's storage. */
let mayStand = true;

/** The session that is to end. Nothing keeps it for the next start: then only a cookie may still name it. */
let ended = '';

/**
 * Stands, also after a restart, while the server may not have heard of a sign-out. Its session could still bring the
 * player back: not every cookie can be dropped from here. So the server hears of it before it is asked for anything else.
 */
export const unheardSignOut = {
  get sid() {
    return ended;
  },

  async stands() {
    if (mayStand) mayStand = Boolean(await localStorageManager.getValue(KEY).catch(logFailure));
    return mayStand;
  },

  async note(sid: string) {
    mayStand = true;
    ended = sid;
    await localStorageManager.setValue(KEY, 'true').catch(logFailure);
  },

  async clear() {
    ended = '';
    await localStorageManager.clearValue(KEY).catch(logFailure);
  },
};
