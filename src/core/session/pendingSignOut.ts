import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';

const KEY = ELocalStorageKeys.PENDING_SIGN_OUT;

/** Keeps `isPending` from reading the storage for every request. */
let mayBePending = true;

let endedSid = '';

/**
 * A sign-out that may not have reached the server. It is repeated before any other request, because the old session
 * could sign the player in again.
 */
export const pendingSignOut = {
  get sid() {
    return endedSid;
  },

  async isPending() {
    if (mayBePending) mayBePending = Boolean(await localStorageManager.getValue(KEY));
    return mayBePending;
  },

  async save(sid: string) {
    mayBePending = true;
    endedSid = sid;
    await localStorageManager.setValue(KEY, 'true');
  },

  async clear() {
    endedSid = '';
    await localStorageManager.clearValue(KEY);
  },
};
