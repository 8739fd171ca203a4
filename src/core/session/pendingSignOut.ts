import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';

const KEY = ELocalStorageKeys.PENDING_SIGN_OUT;

/** False once a read has found no stored sign-out, so that not every request reads the storage. */
let mayBePending = true;

/** Id of the session that the sign-out ends. Not stored: after a restart only the cookies can identify that session. */
let endedSid = '';

/**
 * A sign-out that may not have reached the server, stored across restarts. The old session could sign the player in
 * again, since the app can't delete all cookies. So the sign-out is repeated before any other request.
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
