import { storage } from '@/platform/storage';
import type { ELocalStorageKeys } from './keys';

const PREFIX = 'localStorage_';

/** Values that survive a restart. A cleared value reads as absent. */
export const localStorageManager = {
  getValue: (key: ELocalStorageKeys | string) => storage.get(PREFIX + key),

  /** The phone's storage can't be read synchronously: this returns the key itself. */
  getValueSync: (key: ELocalStorageKeys | string): string => key,

  setValue: (key: ELocalStorageKeys | string, value: string) => storage.set(PREFIX + key, value),

  clearValue: (key: ELocalStorageKeys | string) => storage.remove(PREFIX + key),
};
