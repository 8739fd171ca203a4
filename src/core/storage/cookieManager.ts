import { getApiUrl } from '@/core/global/apiUrl';
import { logFailure } from '@/core/log';
import { settings } from '@/core/settings';
import { cookies } from '@/platform/cookies';
import { getOrigin } from '@/platform/origins';
import { ECookiesNames } from './keys';

const DAY = 24 * 60 * 60 * 1000;

export const cookieManager = {
  getValue: (name: ECookiesNames | string) => cookies.get(getApiUrl(), name).catch((error) => void logFailure(error)),

  /** Only for browsers. On phones it always returns undefined. */
  getValueSync: (name: ECookiesNames | string) => cookies.getSync(name),

  setValue: (name: ECookiesNames | string, value: string, lifetimeInDays: number) =>
    cookies.set(getApiUrl(), name, value, new Date(Date.now() + lifetimeInDays * DAY)).catch(logFailure),

  clearValue: (name: ECookiesNames | string) => cookies.remove(getApiUrl(), name).catch(logFailure),

  async clearServerValues(mirror = getApiUrl()) {
    const own: string[] = Object.values(ECookiesNames);
    const names = await cookies.names(mirror);
    await Promise.all(names.filter((name) => !own.includes(name)).map((name) => cookies.remove(mirror, name)));
  },

  /** Removes the server's cookies for all other mirrors. Otherwise the player would still be signed in there. */
  async clearOtherMirrors() {
    for (const mirror of settings.mirrors) {
      if (getOrigin(mirror) === getOrigin(getApiUrl())) continue;
      await cookieManager.clearServerValues(mirror).catch(logFailure);
    }
  },
};
