import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';

/** Whether the page runs as an installed web app. */
export function pwaActive() {
  return (
    Boolean(localStorageManager.getValueSync(ELocalStorageKeys.IS_PWA)) ||
    Boolean(globalThis.location?.search.includes('utm_medium=pwa'))
  );
}
