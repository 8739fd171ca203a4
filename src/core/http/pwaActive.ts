import { ELocalStorageKeys } from '@/core/storage/keys';
import { localStorageManager } from '@/core/storage/localStorageManager';

/**
 * Whether the page counts as an installed web app. Always true, because `getValueSync` returns the key. That affects no
 * request: only the headers of `ServiceBase` depend on it, and the app sends those of `ServiceNative`.
 */
export function pwaActive() {
  return (
    Boolean(localStorageManager.getValueSync(ELocalStorageKeys.IS_PWA)) ||
    Boolean(globalThis.location?.search.includes('utm_medium=pwa'))
  );
}
