import type { Id } from '@/core/http/readers';
import { sessionValues } from '@/platform/sessionValues';
import type { ESessionStorageKeys } from './keys';

/** Values that last until the app ends. */
export const sessionStorageManager = {
  getValue: async (key: ESessionStorageKeys) => sessionValues.get(key),

  setValue: async (key: ESessionStorageKeys, value: Id) => {
    sessionValues.set(key, value);
  },

  clearValue: async (key: ESessionStorageKeys) => {
    sessionValues.delete(key);
  },
};
