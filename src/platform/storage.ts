import { logFailure } from '@/core/log';
import { deviceStorage } from './deviceStorage';

/** Changes that the device couldn't store. Undefined means removed. */
const unstored = new Map<string, string | undefined>();

/** Never rejects. If the device's storage fails, changes last until the app ends. */
export const storage = {
  get: async (key: string) =>
    unstored.has(key) ? unstored.get(key) : ((await deviceStorage.get(key).catch(logFailure)) ?? undefined),
  set: (key: string, value: string) => change(key, value, deviceStorage.set(key, value)),
  remove: (key: string) => change(key, undefined, deviceStorage.remove(key)),
};

async function change(key: string, value: string | undefined, storing: Promise<void>) {
  try {
    await storing;
    unstored.delete(key);
  } catch (error) {
    unstored.set(key, value);
    logFailure(error);
  }
}
