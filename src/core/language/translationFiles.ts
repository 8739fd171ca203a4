import type { BackendModule } from 'i18next';
import { createBackoff } from '@/core/backoff';
import { G } from '@/core/global/G';
import { byKey, text } from '@/core/http/readers';

/** Returns the timeout of the next request, in ms: short at first, because the app's start waits for the texts. */
const nextTimeout = createBackoff(10_000);

/** Leaves out what isn't a text, such as a key that an export has split at its full stops. */
const readTexts = byKey(text());

export const translationFiles: BackendModule = {
  type: 'backend',
  callbackApi: true,
  init() {},
  read(language, namespace, callback) {
    const signal = AbortSignal.timeout(nextTimeout());
    let canRetry = true;
    const load = async () => {
      const file = `${encodeURIComponent(language)}/${namespace}.json`;
      const response = await fetch(`${G.STATIC_ROOT}translations/${file}`, { signal });
      canRetry = response.status >= 500;
      if (!response.ok) throw new Error(`Status ${response.status}`);
      return readTexts(await response.json());
    };
    load().then(
      (texts) => callback(null, texts),
      // `true` makes i18next retry soon. After a timeout, that would delay the app's start.
      (error) => callback(error, canRetry && !signal.aborted),
    );
  },
};
