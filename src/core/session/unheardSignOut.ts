import { logFailure } from '@/core/log';
import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';

const KEY = ELocalStorageKeys.UNHEARD_SIGN_OUT;

/**
 * Stands, also after a restart, while the server may not have heard of a sign-out. Its session could still bring the
 * player back: not every cookie can be dropped from here.
 */
export const unheardSignOut = {
  stands: async () => Boolean(await localStorageManager.getValue(KEY).catch(logFailure)),
  note: () => localStorageManager.setValue(KEY, 'true').catch(logFailure),
  clear: () => localStorageManager.clearValue(KEY).catch(logFailure),
};
